namespace Platform;

/// <summary>A named value of one of the three kinds that the event service knows.</summary>
public readonly record struct FirebaseParameter
{
    public FirebaseParameter(string name, string? text) => (Name, Value) = (name, text);

    public FirebaseParameter(string name, long whole) => (Name, Value) = (name, whole);

    public FirebaseParameter(string name, double fraction) => (Name, Value) = (name, fraction);

    public string Name { get; }

    public object? Value { get; }
}
