/*
 * Keeps the player's switches in one stored record and combines them with the rules of the current
 * table. The constructor loads or creates the record and passes the sound switches to the host.
 * Later each setter changes the record and calls Announce, which saves, reports, applies and then
 * raises Changed. The host's record store must therefore be in place before this object is made.
 */
using Blackjack;
using KestRune;
using KestRune.Analytics;

/// <summary>The player's switches, and the rules of the table where the player sits.</summary>
public sealed class GameSettings
{
    public const string GameSettingsKey = "GameSettingsKey";

    GameSettingsData gameSettingsData;

    public GameSettings()
    {
        // Load also gives null for a record that cannot be read; NewRecord then overwrites it with
        // defaults.
        gameSettingsData = GameHost.Current.Records.Load<GameSettingsData>(GameSettingsKey) ?? NewRecord();
        OnSettingsLoaded();
    }

    public event Action? Changed;

    public bool SoundEnabled
    {
        get => gameSettingsData.SoundEnabled;
        set
        {
            gameSettingsData.SoundEnabled = value;
            Announce("Settings_Sound", value, GameHost.Current.SwitchSound);
        }
    }

    public bool MusicEnabled
    {
        get => gameSettingsData.MusicEnabled;
        set
        {
            gameSettingsData.MusicEnabled = value;
            Announce("Settings_Music", value, GameHost.Current.SwitchMusic);
        }
    }

    public bool AmbientNoiseEnabled
    {
        get => gameSettingsData.AmbienceEnabled;
        set
        {
            gameSettingsData.AmbienceEnabled = value;
            Announce("Settings_AmbientNoise", value, GameHost.Current.SwitchAmbience);
        }
    }

    public bool DealerHitSoft17
    {
        get => gameSettingsData.DealerHitSoft17;
        set
        {
            gameSettingsData.DealerHitSoft17 = value;
            Announce("Settings_HitSoft17_", value);
        }
    }

    /// <summary>Offered only where the table offers it too; setting it changes the player's own switch.</summary>
    public bool Insurance
    {
        // With the player's switch on, a table without insurance gives false, but the stored
        // switch stays on and counts again at the next table that offers it.
        get => gameSettingsData.Insurance && GameHost.Current.TableConfig is { InsuranceAvailable: true };
        set
        {
            gameSettingsData.Insurance = value;
            Announce("Settings_Insurance_", value);
        }
    }

    public bool AutoHintEnabled
    {
        get => gameSettingsData.AutoHintsEnabled;
        set
        {
            gameSettingsData.AutoHintsEnabled = value;
            Announce("Settings_AutoHints_", value);
        }
    }

    public bool HapticEnabled
    {
        get => gameSettingsData.HapticEnabled;
        set
        {
            gameSettingsData.HapticEnabled = value;
            Announce("Settings_Haptics_", value);
        }
    }

    public bool CardCountEnabled
    {
        get => gameSettingsData.CardCountEnabled;
        set
        {
            gameSettingsData.CardCountEnabled = value;
            Announce("Settings_CardCount_", value);
        }
    }

    /// <summary>
    /// Depends on the table alone, not on AutoHintEnabled; false while the player sits at no table.
    /// </summary>
    public bool HintsEnabled => GameHost.Current.TableConfig is { HintsAvailable: true };

    /// <summary>
    /// 0 means that there is no current table, so check before dividing by it.
    /// </summary>
    public int DeckCount => GameHost.Current.TableConfig?.NumberOfDecks ?? 0;

    /// <summary>
    /// Resets all settings without raising events or reporting them, since the player asked for a new game and changed no switch.
    /// </summary>
    public void ResetGameSettingsToDefault()
    {
        GameHost.Current.Records.Delete(GameSettingsKey);
        // The new record is saved at once under the same key, so the defaults are on disk before
        // the sounds change.
        gameSettingsData = NewRecord();
        OnSettingsLoaded();
    }

    static GameSettingsData NewRecord()
    {
        var record = new GameSettingsData();
        GameHost.Current.Records.Save(GameSettingsKey, record);
        return record;
    }

    /// <summary>
    /// Only these three switches are pushed to the host; the others take effect where their
    /// properties are read.
    /// </summary>
    void OnSettingsLoaded()
    {
        var host = GameHost.Current;
        host.SwitchSound(gameSettingsData.SoundEnabled);
        host.SwitchAmbience(gameSettingsData.AmbienceEnabled);
        host.SwitchMusic(gameSettingsData.MusicEnabled);
    }

    /// <summary>
    /// Saving comes first, so the change is stored even if a later step throws; Changed comes last,
    /// so listeners find the switch already applied. Setting a switch to the value it has still
    /// saves, reports and raises the event.
    /// </summary>
    void Announce(string eventName, bool on, Action<bool>? apply = null)
    {
        GameHost.Current.Records.Save(GameSettingsKey, gameSettingsData);
        // The state's text is joined directly to the name, so a trailing underscore in a caller's
        // name is part of the event's key.
        SDK.Analytics.LogEvent(eventName + AnalyticEvents.BoolToString(on));
        apply?.Invoke(on);
        Changed?.Invoke();
    }

    /// <summary>The stored record. A new one starts with the configured defaults.</summary>
    public sealed class GameSettingsData
    {
        public GameSettingsData()
        {
            // Without configured defaults, those of SettingsDefaults apply.
            var defaults = BlackjackConfig.SettingDefaults ?? new SettingsDefaults();
            SoundEnabled = defaults.Sound;
            MusicEnabled = defaults.Music;
            AmbienceEnabled = defaults.Ambience;
            DealerHitSoft17 = defaults.DealerHitsOnSoft17;
            Insurance = defaults.Insurance;
            AutoHintsEnabled = defaults.AutoHints;
        }

        public bool SoundEnabled { get; set; }

        public bool MusicEnabled { get; set; }

        public bool AmbienceEnabled { get; set; }

        public bool DealerHitSoft17 { get; set; }

        public bool Insurance { get; set; }

        public bool AutoHintsEnabled { get; set; }

        /// <summary>
        /// Card counting and haptics have no configured default here and start switched on.
        /// </summary>
        public bool CardCountEnabled { get; set; } = true;

        public bool HapticEnabled { get; set; } = true;
    }
}
