namespace KestRune.LiveOps;

/// <summary>Gives both creatives the configuration of the piggy bank.</summary>
public sealed class ConfigRefPiggyBankModelCompiler : IPiggyBankModelCompiler
{
    public void CompilePiggyBankModel(PiggyBankModel model)
    {
        foreach (var creative in model.Creatives) creative.ConfigRef = model.ConfigRef;
    }
}
