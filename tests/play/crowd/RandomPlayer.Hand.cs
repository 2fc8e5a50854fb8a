/*
 * Turns an errand into taps on the controls that the scene holds at that moment. Pursue first
 * gives ads and moving cards time to finish, then tries the errand's wishes in order, and may fall
 * back to Escape or a random control. The choice of a control ends in the TapOneOf that takes
 * candidates, which presses a visible one and throws a Fault when a listening table does not
 * react.
 */
using System.Numerics;
using Blackjack;
using Blackjack.DailyChallenges;
using Engine;
using Tests.Challenges;

namespace Tests.Play;

/// <content>Finding controls and pressing them.</content>
sealed partial class RandomPlayer
{
    /// <summary>Controls at the table that may have nothing to do, do it later, or, as the invisible blocker does, only go away.</summary>
    static readonly string[] MayRefuse =
        ["Hint", "LockedQuests", "Lobby", "NextTableBanner", "DailyChallenge", "AdsRemoval", "Notification", "DismissNotification", "AdBlocker"];

    static bool IsAtChallenge => GameMode.Instance.Exists() && GameMode.Instance.Type != GameType.RegularGame;

    void Pursue(Errand errand)
    {
        // An ad is not to be skipped before its end.
        if (Game.Input.KeysAreHeld && Game.Canvases.FindControl("AdClose") != null) Wait(1.2);
        // Gives cards and chips up to five game seconds to settle; after that the errand goes on
        // even if the table is still busy.
        for (var end = Game.Clock.GameSeconds + 5; watch.IsBusy && Game.Clock.GameSeconds < end;) Frame();
        if (errand == Errand.Challenge && IsAtChallenge && DailyChallengeTableController.Instance.GameInProgress && watch.IsUncovered)
        {
            // The right answer is asked for only once Stand is found; eight seconds without it end
            // this step with no tap.
            for (var end = Game.Clock.GameSeconds + 8; Game.Clock.GameSeconds < end && Game.Canvases.FindControl("Stand") == null;) Wait(0.5);
            if (Game.Canvases.FindControl("Stand") != null) TapOneOf([ChallengePlayer.RightAnswer(Game).ToString()]);
            return;
        }

        var controls = Controls();
        if (errand.Wishes.Any(wish => TapOneOf(wish, controls))) return;
        if (watch.IsUncovered)
        {
            // Another errand that finds none of its wishes at an uncovered challenge leaves
            // through Lobby; at a regular table it presses nothing and waits for the next step.
            if (IsAtChallenge && errand != Errand.Challenge) TapOneOf(["Lobby"], controls);
        }
        else if (errand != Errand.Settings && chance.Next(2) == 0)
        {
            GoBack();
        }
        else
        {
            TapAnything();
        }
    }

    void GoBack()
    {
        Note("back");
        Game.Input.PressKey("Escape");
        Frame();
    }

    void TapAnything()
    {
        // Starting over and changing the language should be rare.
        var daring = chance.Next(8) == 0;
        TapOneOf(Controls().Where(control => daring || (control.Name != "Reset" && control.Get<LanguageButton>() == null)));
    }

    List<SceneObject> Controls() => Game.Scenes.All<IPointerClick>().ConvertAll(static control => ((Component)control).Object);

    bool TapOneOf(string[] wish, List<SceneObject>? controls = null) =>
        TapOneOf((controls ?? Controls()).Where(control => Errand.Fits(wish, control.Name)));

    /// <summary>
    /// True means that a control was pressed, not that it did anything; false means that none was
    /// visible, so Pursue tries its next wish.
    /// </summary>
    bool TapOneOf(IEnumerable<SceneObject> candidates)
    {
        var controls = candidates.ToArray();
        chance.Shuffle(controls);
        foreach (var control in controls)
        {
            if (Game.Canvases.VisibleMiddle(control) is not { } place) continue;
            Note(control.Name);
            var mayRefuse = MayRefuse.Contains(control.Name) || (control.Name == "Quests" && !watch.HasShownAll);
            // Tap runs two frames, and each refreshes the watch, so an equal State afterwards
            // means that the tap changed nothing a player could tell.
            var before = (watch.Listens, watch.State);
            Tap(place);

            // A tap may miss a control that moves, or that is covered between press and release.
            if (!mayRefuse && watch.Listens && before == (true, watch.State) && Game.Canvases.VisibleMiddle(control) == place)
            {
                throw new Fault($"{control.Name} does nothing");
            }

            return true;
        }

        return false;
    }

    void Tap(Vector2 place)
    {
        Game.Input.MovePointer(place, touch: chance.Next(2) == 0);
        Game.Input.PressPointer();
        Frame();
        Game.Input.ReleasePointer();
        Frame();
    }
}
