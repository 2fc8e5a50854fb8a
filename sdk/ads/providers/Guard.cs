using Engine;

namespace Kestrune.Ads;

/// <summary>Keeps what a listener throws away from the source that called.</summary>
static class Guard
{
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }
}
