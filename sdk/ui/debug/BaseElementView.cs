using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>Shows a model on controls, and passes the player's input back to it.</summary>
public abstract class BaseElementView<T> : Component, IElementView
    where T : class, IElementModel
{
    /// <summary>How much room the controls need.</summary>
    public LayoutElement? layoutElement;

    public LayoutElement? LayoutElement => layoutElement;

    protected T? Model { get; private set; }

    public void SetModel(T model)
    {
        Unbind();
        Model = model;
        Object.Active = true;
        Init(model);
    }

    void IElementView.Hide()
    {
        Unbind();
        Object.Active = false;
    }

    protected abstract void Init(T model);

    /// <summary>Stops following the model.</summary>
    protected abstract void Release(T model);

    protected override void OnDestroyed() => Unbind();

    void Unbind()
    {
        if (Model is { } bound) Release(bound);
        Model = null;
    }
}
