using Engine;

namespace KestRune;

/// <summary>Raises an event so that one subscriber that throws does not keep it from the others, nor stops whoever raises it.</summary>
public static class ActionExtensions
{
    public static void SafeInvoke(this Action action) => Raise(action, 0, static (subscriber, _) => subscriber());

    public static void SafeInvoke<T>(this Action<T> action, T argument) =>
        Raise(action, argument, static (subscriber, argument) => subscriber(argument));

    public static void SafeInvoke<T1, T2>(this Action<T1, T2> action, T1 first, T2 second) =>
        Raise(action, (first, second), static (subscriber, arguments) => subscriber(arguments.first, arguments.second));

    public static void SafeInvoke<T1, T2, T3>(this Action<T1, T2, T3> action, T1 first, T2 second, T3 third) =>
        Raise(action, (first, second, third), static (subscriber, arguments) => subscriber(arguments.first, arguments.second, arguments.third));

    // Some events are raised many times in a frame: nothing is allocated here.
    static void Raise<TAction, TArguments>(TAction action, TArguments arguments, Action<TAction, TArguments> call)
        where TAction : Delegate
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(action))
        {
            try
            {
                call(subscriber, arguments);
            }
            catch (Exception error)
            {
                RunningGame.Current.Journal.Exception(error);
            }
        }
    }
}
