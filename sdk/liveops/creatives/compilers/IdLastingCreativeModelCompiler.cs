namespace KestRune.LiveOps;

/// <summary>Gives each creative the id of the lasting one, which its triggers then name.</summary>
public sealed class IdLastingCreativeModelCompiler : ILastingCreativeModelCompiler
{
    public void CompileLastingCreativeModel(LastingCreativeModel model)
    {
        foreach (var creative in model.Creatives) creative.Id = (int)model.Id;
    }
}
