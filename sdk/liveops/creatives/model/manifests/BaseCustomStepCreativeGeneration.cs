using Engine;

namespace KestRune.LiveOps;

/// <summary>A game's own step in a tool that generates creatives. The client never runs one.</summary>
[Documentation(DocumentationSection.CreativeGeneration)]
public abstract class BaseCustomStepCreativeGeneration
{
    public abstract void ApplyStep(SceneObject creative);
}
