using System.Collections;

namespace Platform;

/// <summary>The latest calls that a stand-in got, oldest first, for tests and testers to look at.</summary>
public sealed class RecentCalls<T> : IReadOnlyCollection<T>
{
    const int Most = 500;

    readonly Queue<T> calls = [];

    public int Count => calls.Count;

    public IEnumerator<T> GetEnumerator() => calls.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(T call)
    {
        if (calls.Count == Most) calls.Dequeue();
        calls.Enqueue(call);
    }
}
