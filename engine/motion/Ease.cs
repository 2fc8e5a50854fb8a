namespace Engine;

/// <summary>How a motion spreads over its time. Without one, things slow down as they arrive.</summary>
public readonly struct Ease
{
    public static readonly Ease Linear = new(static part => part);
    public static readonly Ease InQuad = Speeding(2);
    public static readonly Ease InCubic = Speeding(3);
    public static readonly Ease OutQuad = Slowing(2);
    public static readonly Ease OutCubic = Slowing(3);
    public static readonly Ease OutQuart = Slowing(4);
    public static readonly Ease OutQuint = Slowing(5);
    public static readonly Ease InOutQuad = Both(2);
    public static readonly Ease InOutCubic = Both(3);
    public static readonly Ease InOutQuart = Both(4);

    /// <summary>Goes a little too far and comes back.</summary>
    public static readonly Ease OutBack = new(static part =>
    {
        const float Beyond = 1.70158f;
        var left = part - 1;
        return 1 + (left * left * (((Beyond + 1) * left) + Beyond));
    });

    /// <summary>For what arrives.</summary>
    public static readonly Ease Out = OutCubic;

    /// <summary>For what leaves.</summary>
    public static readonly Ease In = InCubic;

    /// <summary>For what travels.</summary>
    public static readonly Ease InOut = InOutCubic;

    readonly Func<float, float>? curve;

    /// <param name="curve">Maps the fraction of the time to the fraction of the way; both run from 0 to 1.</param>
    public Ease(Func<float, float> curve) => this.curve = curve;

    /// <summary>The fraction of the way that is covered after this fraction of the time.</summary>
    public float At(float part) => curve?.Invoke(part) ?? 1 - ((1 - part) * (1 - part) * (1 - part));

    static Ease Speeding(int power) => new(part => MathF.Pow(part, power));

    static Ease Slowing(int power) => new(part => 1 - MathF.Pow(1 - part, power));

    static Ease Both(int power) =>
        new(part => part < 0.5f ? MathF.Pow(2 * part, power) / 2 : 1 - (MathF.Pow(2 - (2 * part), power) / 2));
}
