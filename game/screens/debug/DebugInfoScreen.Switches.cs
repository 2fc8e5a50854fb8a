using Engine;
using KestRune;

namespace Blackjack;

/// <content>The developers' switches. Most take effect only while the server allows debug mode.</content>
public sealed partial class DebugInfoScreen
{
    static readonly PerGame<MercyMechanic.DebugMode> mercyDebugMode = new(MercyMechanic.DebugMode.None);

    public static bool DebugDeckEnabled
    {
        get => IsOn("DebugDeckEnabled");
        set => Set("DebugDeckEnabled", value);
    }

    public static bool DebugDCToolsEnabled
    {
        get => IsOn("DebugDCEnabled");
        set => Set("DebugDCEnabled", value);
    }

    public static bool DebugMercyMechanicEnabled
    {
        get => IsOn("MercyDebugEnabled");
        set => Set("MercyDebugEnabled", value);
    }

    /// <summary>Takes effect even outside debug mode.</summary>
    public static bool OverrideDebugDeckModifierScreen
    {
        get => StoredSettingsEx.GetBool("OverrideDebugDeckModifier", defaultValue: false);
        set => StoredSettingsEx.SetBool("OverrideDebugDeckModifier", value);
    }

    /// <summary>Forces the help for losing players on or off, until the game ends.</summary>
    public static MercyMechanic.DebugMode MercyDebugMode
    {
        get => mercyDebugMode.Value;
        set
        {
            if (mercyDebugMode.Value == value) return;
            mercyDebugMode.Value = value;
            if (DebugController.Instance.Exists()) DebugController.Instance.ForceMercyMechanic(value);
        }
    }

    static bool IsOn(string name) => SDK.GameServer.DebugMode && StoredSettingsEx.GetBool(name, defaultValue: false);

    static void Set(string name, bool value) => StoredSettingsEx.SetBool(name, value);
}
