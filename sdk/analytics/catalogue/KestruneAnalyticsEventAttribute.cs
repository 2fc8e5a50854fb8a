namespace Kestrune.Analytics;

/// <summary>Declares a record as an event. Its members are named like the event's keys, and stand in their order.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class KestruneAnalyticsEventAttribute(string name, params string[] categories) : Attribute
{
    public string Name { get; } = name;

    /// <summary>Those that the event has besides "Global".</summary>
    public string[] Categories { get; } = categories;

    /// <summary>The counts at which copies of the event are sent.</summary>
    public int[] Milestones { get; set; } = [];

    public bool SendMilestonesOnly { get; set; }

    /// <summary>The name of a second copy, with one place for the count.</summary>
    public string? MilestoneFormat { get; set; }
}
