namespace KestRune.LiveOps;

/// <summary>Gives each creative the variant of the lasting one.</summary>
public sealed class VariantIdLastingCreativeModelCompiler : ILastingCreativeModelCompiler
{
    public void CompileLastingCreativeModel(LastingCreativeModel model)
    {
        foreach (var creative in model.Creatives) creative.VariantId = model.VariantId;
    }
}
