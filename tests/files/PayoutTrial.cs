using Blackjack;
using Engine;
using Tests.House;
using Tests.Screens;

namespace Tests.Files;

/// <summary>One payout during which the disk goes wrong, up to the next start.</summary>
/// <param name="killBeforeSave">Counted from 1.</param>
/// <param name="refusing">The name of a file that takes no writes.</param>
sealed class PayoutTrial(int killBeforeSave = int.MaxValue, string? refusing = null) : IDisposable
{
    long before;
    bool killed;

    public PlayedGame Game { get; set; } = null!;

    /// <summary>The names of the files that were saved, in order.</summary>
    public List<string> Saves { get; } = [];

    public long Gained => Chips - before;

    static long Chips => GameHost.Current.PlayerProfile is { } profile ? profile.Credit + profile.UnclaimedReward : new PlayerData().Credit;

    public void Begin()
    {
        Count();
        Disturb();
    }

    /// <summary>What the player gets from here on counts as gained.</summary>
    public void Count() => before = Chips;

    /// <summary>From here on the disk goes wrong.</summary>
    public void Disturb()
    {
        Game.Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        var troubled = Game.Headless;
        Game.DiskTrouble = path =>
        {
            if (RunningGame.Current == troubled.Game) Touch(path);
        };
    }

    /// <summary>Taps each control when it comes, and lets things come to rest. Nothing of this happens after the kill.</summary>
    public void Tap(params string[] controls)
    {
        foreach (var control in controls)
        {
            RunUntil(() => Game.CanTap(control));
            if (!killed) Game.Play($"tap {control}");
        }

        RunUntil(static () => false);
    }

    public void StartAgain(bool quit = false)
    {
        if (quit) Game.QuitAndRestart();
        else Game.KillAndRestart();
    }

    public void Dispose() => Game.Dispose();

    void RunUntil(Func<bool> done)
    {
        for (var frames = 0; frames < 60 && !killed && !done(); frames++) Game.Headless.Frame();
    }

    void Touch(string path)
    {
        // A save counts when its new content is about to take the old one's place.
        var (name, saving) = (Path.GetFileName(path), File.Exists(path + ".temp"));
        killed |= saving && Saves.Count + 1 == killBeforeSave;
        if (killed || (saving && name == refusing)) throw new IOException("The disk does not answer.");
        if (saving) Saves.Add(name);
    }
}
