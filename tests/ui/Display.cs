using System.Numerics;

namespace Engine.Tests;

/// <summary>A game without a window, with an empty canvas of 1000 by 1000 pixels and a pointer.</summary>
sealed class Display : IDisposable
{
    public Display()
    {
        Headless = HeadlessGame.Start(setup => setup with { WindowSize = new(1000) });
        Canvas = Game.Scenes.First.Add(Flat.New("Canvas", new TouchReceiver()));
    }

    public HeadlessGame Headless { get; }

    public RunningGame Game => Headless.Game;

    public SceneObject Canvas { get; }

    /// <summary>Shows an element on the canvas, in front of what is there.</summary>
    public T Show<T>(T component, float x, float y, float width, float height, string name = "Shown") where T : Component
    {
        Canvas.Add(Flat.New(name, new Picture(), component).At(Flat.BottomLeft, x, y, width, height));
        Headless.Frame();
        return component;
    }

    public void Press(float x, float y)
    {
        Game.Input.MovePointer(new Vector2(x, y));
        Game.Input.PressPointer();
        Headless.Frame();
    }

    public void Move(float x, float y)
    {
        Game.Input.MovePointer(new Vector2(x, y));
        Headless.Frame();
    }

    public void Release()
    {
        Game.Input.ReleasePointer();
        Headless.Frame();
    }

    public void Click(float x, float y)
    {
        Press(x, y);
        Release();
    }

    public void Dispose() => Headless.Dispose();
}
