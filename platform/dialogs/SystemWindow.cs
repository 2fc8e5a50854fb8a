using Engine;

namespace Platform;

/// <summary>A window of the system above the whole game. The game gets neither touches nor keys while it is open.</summary>
public abstract class SystemWindow : Component
{
    const int AboveTheGame = int.MaxValue;

    readonly CanvasGroup group = new() { Alpha = 0 };

    // Blocks touches while the window opens or closes, so that the second half of a double click does not answer what comes next.
    readonly SceneObject shield = Flat.New("Shield", new Picture(Color.Clear)).Filling();

    Tween? moving;

    protected static void Open(SystemWindow window, SceneObject content)
    {
        var canvas = new Canvas { Order = AboveTheGame };
        var made = Flat.New(window.GetType().Name, canvas, new CanvasScaler(), new TouchReceiver(), window.group, window);
        RunningGame.Current.Scenes.First.Add(made.With(content, window.shield));
    }

    protected void Come() => Fade(1, Game.Style.PopupFadesIn, () => shield.Active = false);

    protected void Leave(Action then)
    {
        shield.Active = true;
        Fade(0, Game.Style.PopupGoes, then);
    }

    /// <summary>The player pressed the back key.</summary>
    protected abstract void Back();

    protected override void OnCreated()
    {
        Game.Input.HoldKeys(this);
        Game.Canvases.Select(null);
    }

    protected override void OnUpdate()
    {
        if (Game.Input.WasPressed("Escape", by: this) && !shield.Active) Back();
    }

    protected override void OnDestroyed() => Game.Input.LetKeysGo(this);

    void Fade(float alpha, float seconds, Action then)
    {
        moving?.Stop();
        moving = group.Fade(alpha, seconds).Then(then);
    }
}
