namespace KestRune.LiveOps;

/// <summary>The clock by which offers run out.</summary>
public interface ITime
{
    DateTime GetNowDataTime();
}
