namespace Engine;

/// <summary>Small values that outlive the game, by name.</summary>
public sealed class StoredSettings
{
    readonly RunningGame game;

    internal StoredSettings(RunningGame game) => this.game = game;

    public void Save()
    {
    }

    internal void SaveWhenDue()
    {
    }
}
