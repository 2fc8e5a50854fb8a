namespace Engine;

/// <summary>How much room something takes along one axis. A value below 0 means unspecified.</summary>
public readonly record struct Room(float Min, float Preferred, float Flexible)
{
    public static readonly Room Unsaid = new(-1, -1, -1);
}

/// <summary>Tells layouts how large its element wants to be.</summary>
public interface ISized
{
    /// <summary>Asked first, and before the width is settled.</summary>
    Room Width { get; }

    /// <summary>Asked once the element has its width.</summary>
    Room Height { get; }
}
