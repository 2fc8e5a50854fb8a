namespace KestRune.LiveOps;

/// <summary>Where the pieces of the client find what they share, by its type.</summary>
public interface IServiceLocator
{
    /// <summary>Replaces whatever was registered as a <typeparamref name="T"/>.</summary>
    void RegisterService<T>(T service)
        where T : notnull;

    /// <exception cref="KeyNotFoundException">Nothing is registered as a <typeparamref name="T"/>.</exception>
    T GetService<T>();
}
