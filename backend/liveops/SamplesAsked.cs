namespace Backend;

/// <summary>The samples that one tester has asked for, and what they have done with them.</summary>
sealed class SamplesAsked
{
    /// <summary>When the lasting sample was asked for. Its time runs from then.</summary>
    public DateTimeOffset? LastingSince { get; set; }

    public DateTimeOffset? EventsSince { get; set; }

    public bool PiggyBank { get; set; }

    public bool OptedIn { get; set; }

    public HashSet<int> OpenedChests { get; } = [];
}
