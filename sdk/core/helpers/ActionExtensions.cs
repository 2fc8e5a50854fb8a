using Engine;

namespace KestRune;

/// <summary>Raises an event so that one subscriber that throws does not keep it from the others.</summary>
public static class ActionExtensions
{
    public static void SafeInvoke(this Action action)
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(action)) Isolate(subscriber);
    }

    public static void SafeInvoke<T>(this Action<T> action, T argument)
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(action)) Isolate(() => subscriber(argument));
    }

    static void Isolate(Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }
}
