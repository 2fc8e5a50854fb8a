using Engine;

namespace Platform;

/// <summary>Something of the game itself that an ad can be about; the texts are terms.</summary>
public sealed record AdSubject(string Title, string Text, ControlLook Picture)
{
    static readonly PerGame<List<AdSubject>> all = new(() => []);
    static readonly PerGame<int> turn = new(static () => RunningGame.Current.Chance.Int(All.Count));

    /// <summary>The game fills it at its start.</summary>
    public static List<AdSubject> All => all.Value;

    /// <summary>The next subject in turn; null when the game has named none.</summary>
    internal static AdSubject? Next() => All.Count == 0 ? null : All[turn.Value++ % All.Count];
}
