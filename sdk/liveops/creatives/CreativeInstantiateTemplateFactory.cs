using Engine;

namespace KestRune.LiveOps;

/// <summary>Copies a template into the active scene.</summary>
public sealed class CreativeInstantiateTemplateFactory : ICreativeInstantiateTemplateFactory
{
    public LiveOpsPopupComponent? InstantiateTemplate(SceneObject template) => template.Copy().Get<LiveOpsPopupComponent>();
}
