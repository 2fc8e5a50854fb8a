/*
 * Keeps one service for each type argument: registering again replaces the earlier one, and asking
 * for a type that was not registered throws KeyNotFoundException.
 */
namespace KestRune.LiveOps;

/// <inheritdoc/>
public sealed class ServiceLocator : IServiceLocator
{
    readonly Dictionary<Type, object> services = [];

    public void RegisterService<T>(T service)
        where T : notnull => services[typeof(T)] = service;

    public T GetService<T>() => (T)services[typeof(T)];
}
