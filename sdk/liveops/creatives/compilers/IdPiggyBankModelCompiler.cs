namespace KestRune.LiveOps;

/// <summary>Gives both creatives the id of the piggy bank, which their triggers then name.</summary>
public sealed class IdPiggyBankModelCompiler : IPiggyBankModelCompiler
{
    public void CompilePiggyBankModel(PiggyBankModel model)
    {
        foreach (var creative in model.Creatives) creative.Id = model.Id;
    }
}
