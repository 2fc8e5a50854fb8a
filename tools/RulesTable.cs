using Blackjack;
using Engine;

/// <summary>
/// A seat at a table with nothing around it: the real rules, purse and settings, no window and no files. Rounds are played as
/// fast as the machine allows.
/// </summary>
public sealed class RulesTable : IDisposable
{
    readonly RunningGame running;
    readonly RunningGame.Entry entry;

    public RulesTable(string resourceFolder, int seed)
    {
        running = new RunningGame(new GameSetup
        {
            ResourceFolder = resourceFolder,
            DataFolder = "",
            SettingsFile = "",
            Stepped = true,
            Seed = seed,
        });
        entry = running.Enter();
        Host = GameHost.Current;
        Strategy = new BlackjackBasicStrategy();
    }

    public GameHost Host { get; }

    public BlackjackBasicStrategy Strategy { get; }

    public void Dispose()
    {
        entry.Dispose();
        running.Dispose();
    }
}
