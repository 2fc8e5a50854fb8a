namespace KestRune.TechArt;

/// <summary>Which stretch of its path a <see cref="UIFollowPath"/> covers.</summary>
public enum FollowMode
{
    /// <summary>The time runs over the whole path.</summary>
    FullLenght = 0,

    /// <summary>The time runs from one control point to another.</summary>
    ClampedIndex = 1,
}
