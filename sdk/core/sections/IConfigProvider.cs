namespace Kestrune.Configs;

/// <summary>Has a record of settings for a part of the SDK, and tells when there is another one.</summary>
public interface IConfigProvider<T>
    where T : class
{
    event Action? ConfigUpdated;

    T? Config { get; }
}
