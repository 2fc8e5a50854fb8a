using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>A number on a small plate that grows out of the cloth, and goes back into it. Without a text there is no plate.</summary>
public sealed class ValueLabel : Component
{
    const float Grows = 0.16f;
    const float Shrinks = 0.1f;

    readonly TableArt art;
    readonly MeshRenderer face;
    readonly MeshRenderer shadow;
    readonly bool small;
    string text = "";
    bool selected;
    float mostWidth = float.PositiveInfinity;

    // A copy of the label makes a plate of its own.
    [StartsFresh]
    Plate? plate;

    // Not known at first: it may have been copied on its way.
    [StartsFresh]
    bool? stands;
    Tween? motion;

    public ValueLabel(TableArt art, MeshRenderer face, MeshRenderer shadow, bool small)
    {
        this.art = art;
        this.face = face;
        this.shadow = shadow;
        this.small = small;
    }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            Refresh();
        }
    }

    /// <summary>The hand that is being played has a gold rim.</summary>
    public bool Selected
    {
        get => selected;
        set
        {
            if (selected == value) return;
            selected = value;
            Refresh();
        }
    }

    public bool Shown
    {
        get;
        set
        {
            field = value;
            Stand();
        }
    } = true;

    /// <summary>Keeps the text within this width, counted in heights of the plate, by writing it smaller.</summary>
    public void FitTo(float width)
    {
        mostWidth = width;
        Refresh();
    }

    protected override void OnCreated() => Refresh();

    void Refresh()
    {
        Stand();
        if (text.Length == 0) return;
        plate ??= art.Plate(small);
        plate.Show(text, selected, mostWidth);
        Put(plate.Face, face);
        Put(plate.Shadow, shadow);
    }

    void Stand()
    {
        var wanted = Shown && text.Length > 0;
        if (stands == wanted) return;
        stands = wanted;
        motion?.Stop();
        Object.Active = true;
        motion = wanted ? this.ScaleTo(1, Grows) : this.ScaleTo(0, Shrinks, Ease.In).Then(() => Object.Active = false);
    }

    static void Put(Piece piece, MeshRenderer on)
    {
        on.Parts = [piece.Mesh];
        on.SharedMaterials = [piece.Material];
    }
}
