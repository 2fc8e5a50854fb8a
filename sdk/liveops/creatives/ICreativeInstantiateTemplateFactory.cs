using Engine;

namespace KestRune.LiveOps;

/// <summary>Makes a running popup from a template.</summary>
public interface ICreativeInstantiateTemplateFactory
{
    LiveOpsPopupComponent? InstantiateTemplate(SceneObject template);
}
