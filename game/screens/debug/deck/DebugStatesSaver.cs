using Engine;
using KestRune;
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>Keeps the deals that a tester has composed, and turns them into text and back to be passed on.</summary>
public sealed class DebugStatesSaver
{
    public const string SaveKey = "DebugStates";

    /// <summary>Several hundred states; each of them gets a row on the screen.</summary>
    const int LongestText = 64 * 1024;

    static readonly PerGame<DebugStatesSaver> instance = new(() => new DebugStatesSaver());

    List<DebugState> debugStates = [];

    DebugStatesSaver() => Load();

    public static DebugStatesSaver Instance => instance.Value;

    public IReadOnlyList<DebugState> DebugStates => debugStates;

    public void Load() => debugStates = GameHost.Current.Records.Load<List<DebugState>>(SaveKey)?.FindAll(CanBeDealt) ?? [];

    public void Save() => GameHost.Current.Records.Save(SaveKey, debugStates);

    public void AddState(DebugState state)
    {
        debugStates.Add(state);
        Save();
    }

    public void RemoveState(int index)
    {
        debugStates.RemoveAt(index);
        Save();
    }

    public string SaveStateToString() => JSON.Serialize(debugStates);

    /// <exception cref="JsonException">The text is no list of states; those that are kept stay as they are.</exception>
    public void LoadStatesFromString(string str)
    {
        if (str.Length > LongestText) throw new JsonSerializationException("The text is too long.");
        var states = JSON.Deserialize<List<DebugState>>(str) ?? throw new JsonSerializationException("The text holds no list.");
        if (!states.TrueForAll(CanBeDealt)) throw new JsonSerializationException("Every state needs ranks from 0 to 12.");
        debugStates = states;
        Save();
    }

    static bool CanBeDealt(DebugState? state) => state != null && state.InDealingOrder().TrueForAll(Enum.IsDefined);
}
