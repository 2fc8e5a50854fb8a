/*
 * Passes one model through the compilers in the order given; an exception in one skips the rest.
 */
namespace KestRune.LiveOps;

/// <summary>Runs several compilers in order.</summary>
public class CompositePiggyBankModelCompiler(params IPiggyBankModelCompiler[] compilers) : IPiggyBankModelCompiler
{
    public void CompilePiggyBankModel(PiggyBankModel model)
    {
        foreach (var compiler in compilers) compiler.CompilePiggyBankModel(model);
    }
}
