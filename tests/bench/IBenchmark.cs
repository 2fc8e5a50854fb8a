namespace Tests.Bench;

/// <summary>Measures what should stay fast or true. It prints figures to compare, and neither passes nor fails.</summary>
public interface IBenchmark
{
    IEnumerable<Figure> Measure();
}
