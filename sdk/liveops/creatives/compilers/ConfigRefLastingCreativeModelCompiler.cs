namespace KestRune.LiveOps;

/// <summary>Gives each creative the configuration of the lasting one.</summary>
public sealed class ConfigRefLastingCreativeModelCompiler : ILastingCreativeModelCompiler
{
    public void CompileLastingCreativeModel(LastingCreativeModel model)
    {
        foreach (var creative in model.Creatives) creative.ConfigRef = model.ConfigRef;
    }
}
