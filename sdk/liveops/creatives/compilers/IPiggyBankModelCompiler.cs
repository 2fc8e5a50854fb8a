namespace KestRune.LiveOps;

/// <summary>Copies a value that the server gives once for a piggy bank to both of its creatives.</summary>
public interface IPiggyBankModelCompiler
{
    void CompilePiggyBankModel(PiggyBankModel model);
}
