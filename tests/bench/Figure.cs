using System.Globalization;

namespace Tests.Bench;

/// <summary>One result of a benchmark, printed as one line.</summary>
/// <param name="Name">In lower case with underscores, like "frame_rate_table".</param>
/// <param name="Value">Printed with four significant digits, or all of a whole number.</param>
/// <param name="Unit">Such as "ms" or "frames/s".</param>
public sealed record Figure(string Name, double Value, string Unit)
{
    public override string ToString()
    {
        var decimals = Value == Math.Round(Value) ? 0 : Math.Clamp(3 - (int)Math.Floor(Math.Log10(Math.Abs(Value))), 0, 9);
        return $"{Name}: {Value.ToString($"F{decimals}", CultureInfo.InvariantCulture)} {Unit}";
    }
}
