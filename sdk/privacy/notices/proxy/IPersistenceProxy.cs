namespace Kestrune.Notices;

/// <summary>Where it is kept which notices were handled.</summary>
public interface IPersistenceProxy
{
    NoticesHandledState Load();

    void Save(NoticesHandledState state);
}
