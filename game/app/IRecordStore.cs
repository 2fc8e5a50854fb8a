namespace Blackjack;

/// <summary>Keeps the player's records between two runs of the game.</summary>
public interface IRecordStore
{
    /// <summary>Null when there is no such record, or it cannot be read.</summary>
    T? Load<T>(string key)
        where T : class;

    /// <param name="after">The key of a record that this one must not get ahead of on the disk.</param>
    void Save<T>(string key, T record, string? after = null)
        where T : class;

    /// <inheritdoc cref="Save"/>
    void Delete(string key, string? after = null);

    /// <summary>False while the last change of that record has not reached the disk.</summary>
    bool IsSaved(string key);
}
