namespace KestRune.LiveOps;

/// <summary>Hands something that the server says once down to both creatives of a piggy bank.</summary>
public interface IPiggyBankModelCompiler
{
    void CompilePiggyBankModel(PiggyBankModel model);
}
