using Engine;

namespace Kestrune.Notices;

/// <summary>The notices of a game that brings none of its own.</summary>
public static class Module
{
    static readonly PerGame<INotices> notices = new(() => new Notices(new PlatformProxy()));

    public static INotices Notices => notices.Value;
}
