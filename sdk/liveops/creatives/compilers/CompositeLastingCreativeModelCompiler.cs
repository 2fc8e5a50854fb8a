/*
 * Calls the compilers one after another on the same model, so a later one sees what earlier ones
 * changed.
 */
namespace KestRune.LiveOps;

/// <summary>Runs several compilers in order.</summary>
public class CompositeLastingCreativeModelCompiler(params ILastingCreativeModelCompiler[] compilers) : ILastingCreativeModelCompiler
{
    public void CompileLastingCreativeModel(LastingCreativeModel model)
    {
        foreach (var compiler in compilers) compiler.CompileLastingCreativeModel(model);
    }
}
