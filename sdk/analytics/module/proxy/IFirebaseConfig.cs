namespace Kestrune.Analytics;

/// <summary>What the server has decided about Firebase.</summary>
public interface IFirebaseConfig
{
    /// <summary>The events that may go there; without a list all may.</summary>
    HashSet<string>? EventAllowlist { get; }
}
