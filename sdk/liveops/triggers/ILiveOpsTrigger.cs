namespace KestRune.LiveOps;

/// <summary>Something that has happened, to which the server may answer with an offer.</summary>
[Documentation(DocumentationSection.Triggers)]
public interface ILiveOpsTrigger
{
    string Name { get; }

    Dictionary<string, object?>? Arguments { get; }
}
