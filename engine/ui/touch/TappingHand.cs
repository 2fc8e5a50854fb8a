using System.Numerics;

namespace Engine;

/// <summary>
/// A hand that goes on tapping at one place presses whatever comes there. Nobody can mean that before it has been there for a moment, and
/// where it is costly, before there was time to read it. A real price waits until the tapping has paused. A press at another place is
/// always meant.
/// </summary>
sealed class TappingHand(RunningGame game)
{
    const double Moment = 0.5;
    const double TimeToRead = 1.5;
    const double Pause = 1;

    Vector2 place;
    double lifted = -Pause;
    SceneObject? tapped;
    SceneObject? there;
    double thereSince;

    // Taps can go unseen in a long frame, such as the one that opens a screen. In the game's own time it counts as a short one.
    double Now => game.Clock.GameSeconds;

    SceneObject? There => PointerInput.ControlOf(game.Canvases.Touched(place));

    /// <summary>Call it each frame.</summary>
    public void Watch()
    {
        // A hand that drags has stopped tapping.
        if (game.Input.PointerDown) lifted = GoesOn(game.Input.Pointer) ? Now : -Pause;
        var control = There;
        if (control != there) (there, thereSince) = (control, Now);
    }

    /// <summary>Whether a press on a control, or on nothing, is to have an effect.</summary>
    public bool Means(SceneObject? control, Vector2 at)
    {
        if (control == null || !GoesOn(at)) return true;
        if (control.Get<Button>() is { IsPrice: true }) return false;
        var stood = control == there ? Now - thereSince : 0;
        if (control.Get<Button>() is { IsCostly: true } costly) return stood >= TimeToRead || (tapped == null && costly.IsExpected);

        // Who began to tap where nothing was awaits what comes there.
        return tapped == null || There == tapped || stood >= Moment;
    }

    /// <summary>Call it for each press. False when it is to have no effect.</summary>
    public bool Press(SceneObject? control, Vector2 at)
    {
        var meant = Means(control, at);
        if (!GoesOn(at) || (meant && control != null)) tapped = control;
        (place, lifted) = (at, Now);
        return meant;
    }

    /// <summary>No hand is quite still, so a quarter of an inch is the same place.</summary>
    bool GoesOn(Vector2 at) => Now - lifted < Pause && Vector2.Distance(at, place) < game.Screen.Density / 4;
}
