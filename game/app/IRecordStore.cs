namespace Blackjack;

/// <summary>Keeps the player's records between two runs of the game.</summary>
public interface IRecordStore
{
    /// <summary>Null when there is no such record, or it cannot be read.</summary>
    T? Load<T>(string key)
        where T : class;

    void Save<T>(string key, T record)
        where T : class;

    void Delete(string key);

    /// <summary>False while the last change of that record has not reached the disk.</summary>
    bool IsSaved(string key);
}
