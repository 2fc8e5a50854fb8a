namespace Kestrune.Platform.Extra;

/// <summary>Marks spots for a performance trace. There is no tracer for them on this system, so they cost nothing.</summary>
public static class Signpost
{
    const int NotTraced = -1;

    public static int Put(uint code, uint first, uint second, uint third, uint fourth) => NotTraced;

    public static int Start(uint code, uint first, uint second, uint third, uint fourth) => NotTraced;

    public static int End(uint code, uint first, uint second, uint third, uint fourth) => NotTraced;
}
