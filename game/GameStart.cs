using Blackjack.DailyChallenges;
using Blackjack.Look;
using Engine;
using KestRune;
using Kestrune.UserDataSnapshot;

namespace Blackjack;

/// <summary>Starts the game, the same way for the window, the tests and the benchmarks.</summary>
public static class GameStart
{
    /// <summary>Call it once, before the first frame.</summary>
    public static void Begin(RunningGame game)
    {
        using var _ = game.Enter();

        // The game's own server answers without any network.
        if (Platform.OwnServer.Address != "") game.Device.Network = NetworkReach.Local;
        Theme.Fill(game.Style);
        Platform.AdSubject.All.AddRange(OwnAds.Subjects(game.Style));
        foreach (var room in TableRoom.All) game.Scenes.Plan(room.Name, () => TableScene.Build(game.Style, room));
        game.Scenes.Plan(ChallengeScene.Name, () => ChallengeScene.Build(game.Style));
        OpenFirstScene(game).Forget();
        PaintAhead(game).Forget();
    }

    // Not before the splash is there, which would have to share the processors with it.
    static async Task PaintAhead(RunningGame game)
    {
        await game.Clock.NextFrame();
        await game.Clock.NextFrame();
        game.Graphics.Expect(SharedArt.Current.FirstPictures);
    }

    // Wait for a tester's snapshot first: whatever had read the player's data before would later overwrite it.
    static async Task OpenFirstScene(RunningGame game)
    {
        await UserDataSnapshot.Init();
        SDK.PrewarmAgeVerification();
        SDK.StartAgeVerificationEarly();
        FirstScene.Build(game);
    }
}
