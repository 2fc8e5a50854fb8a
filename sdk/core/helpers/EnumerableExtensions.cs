/*
 * Runs an action on each element in order, if wanted with its index from 0, or picks one element
 * by a random position.
 */
using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>Goes through a sequence, or picks from it at random.</summary>
public static class EnumerableExtensions
{
    public static void ForEach<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        foreach (var element in sequence) action(element);
    }

    public static void ForEach<T>(this IEnumerable<T> sequence, Action<T, int> action)
    {
        var index = 0;
        foreach (var element in sequence) action(element, index++);
    }

    /// <exception cref="InvalidOperationException">The sequence is empty.</exception>
    public static T RandomElement<T>(this IEnumerable<T> sequence)
    {
        // A sequence without a known count is copied first, so that counting and picking see the
        // same elements and a lazy one runs only once.
        var elements = sequence as IReadOnlyCollection<T> ?? [.. sequence];
        if (elements.Count == 0) throw new InvalidOperationException("Nothing can be picked from an empty sequence.");
        return elements.ElementAt(RunningGame.Current.Chance.Int(elements.Count));
    }
}
