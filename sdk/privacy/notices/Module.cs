using Engine;

namespace Kestrune.Notices;

/// <summary>Makes the default notices module, for a game that does not make its own.</summary>
public static class Module
{
    static readonly PerGame<INotices> notices = new(() => new Notices(new PlatformProxy()));

    public static INotices Notices => notices.Value;
}
