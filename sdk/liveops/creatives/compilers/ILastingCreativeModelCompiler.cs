namespace KestRune.LiveOps;

/// <summary>Hands something that the server says once down to each creative of a lasting one.</summary>
public interface ILastingCreativeModelCompiler
{
    void CompileLastingCreativeModel(LastingCreativeModel model);
}
