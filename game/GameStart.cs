using Blackjack.DailyChallenges;
using Blackjack.Look;
using Engine;
using KestRune;
using Kestrune.UserDataSnapshot;

namespace Blackjack;

/// <summary>Where the game begins: in a window, in a test, in a measurement.</summary>
public static class GameStart
{
    /// <summary>Call it once, before the first frame.</summary>
    public static void Begin(RunningGame game)
    {
        using var _ = game.Enter();
        Theme.Fill(game.Style);
        game.Graphics.Expect(SharedArt.Current.FirstPictures);
        Platform.AdSubject.All.AddRange(OwnAds.Subjects(game.Style));
        foreach (var room in TableRoom.All) game.Scenes.Plan(room.Name, () => TableScene.Build(game.Style, room));
        game.Scenes.Plan(ChallengeScene.Name, () => ChallengeScene.Build(game.Style));
        OpenFirstScene(game).Forget();
    }

    // Whatever read the player's data before a tester's snapshot has come would later write over it. Without one nothing waits.
    static async Task OpenFirstScene(RunningGame game)
    {
        await UserDataSnapshot.Init();
        SDK.PrewarmAgeVerification();
        SDK.StartAgeVerificationEarly();
        FirstScene.Build(game);
    }
}
