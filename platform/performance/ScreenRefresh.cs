using Engine;

namespace Platform;

/// <summary>How many pictures a second the screen shows; 0 when it does not say.</summary>
public static class ScreenRefresh
{
    public static readonly Answer<double> Rate =
        new("refresh_rate", "pictures a second of the screen; this one's", () => Nominal(RunningGame.Current.Screen.RefreshRate));

    /// <summary>Screens run a little below the rate that they are sold with, and some systems cut 143.9 down to 143.</summary>
    public static int Nominal(int told) => (told + 1) % 5 == 0 || (told + 1) % 12 == 0 ? told + 1 : told;
}
