using KestRune;

namespace Kestrune.Ads;

/// <summary>Keeps a listener's exception from reaching the ad source that called it.</summary>
static class Guard
{
    public static void Run(Action action) => action.SafeInvoke();
}
