namespace KestRune.LiveOps;

/// <summary>Copies a value that the server gives once for a lasting creative to each of its parts.</summary>
public interface ILastingCreativeModelCompiler
{
    void CompileLastingCreativeModel(LastingCreativeModel model);
}
