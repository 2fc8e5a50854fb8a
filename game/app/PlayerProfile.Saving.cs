namespace Blackjack;

/// <content>Saving: after each change, or once for changes that belong together.</content>
public sealed partial class PlayerProfile
{
    int openSaves;
    bool saveIsDue;

    /// <summary>What changes until the result is disposed of reaches the disk together, or not at all.</summary>
    public OpenSave InOneSave()
    {
        openSaves++;
        return new(this);
    }

    void Save()
    {
        saveIsDue = openSaves > 0;
        if (!saveIsDue) host.Records.Save(ProfileKey, data);
    }

    public readonly struct OpenSave(PlayerProfile profile) : IDisposable
    {
        public void Dispose()
        {
            profile.openSaves--;
            if (profile.saveIsDue) profile.Save();
        }
    }
}
