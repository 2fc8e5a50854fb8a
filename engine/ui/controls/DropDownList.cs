/*
 * Turns the options of a drop-down into a scrolling column of buttons on a canvas layer. Build
 * makes the entries, converts the drop-down's rectangle into the layer's units and lets PutBeside
 * choose side and height. No state is kept here: a click on an entry passes its number to choose,
 * one elsewhere calls close, and the caller has to add the returned object to the root.
 */
using System.Numerics;

namespace Engine;

/// <summary>Builds the open list of a drop-down: below it, or above it where there is more room.</summary>
static class DropDownList
{
    const int Inset = 8;

    /// <summary>A layer for the whole canvas, whose free part closes the list. Its units are as large as those of the drop-down.</summary>
    public static SceneObject Build(DropDown owner, FlatTransform root, Action<int> choose, Action close)
    {
        var entries = Flat.Column(0);
        for (var i = 0; i < owner.Options.Count; i++) entries.Add(Entry(owner, i, choose));

        var style = RunningGame.Current.Style;
        var list = Flat.Scrolling("Entries", entries).Filling(Inset, Inset, Inset, Inset);
        var ground = Flat.New("Ground", new ControlSkin(style.Looks.DropDownList)).With(list);

        Matrix4x4.Invert(root.World, out var toRoot);
        var inRoot = owner.Object.Place().World * toRoot;
        // The length of the transformed X axis is the drop-down's scale in root units. Both boxes
        // are divided by it to match the zoomed layer: at 0.5, a root 1000 wide becomes a room
        // 2000 wide.
        var zoom = new Vector2(inRoot.M11, inRoot.M12).Length();
        var place = FlatElement.Bounds(owner.Object.Place().Rect, inRoot * Matrix4x4.CreateScale(1 / zoom));
        var room = new Box(root.Rect.X / zoom, root.Rect.Y / zoom, root.Rect.Width / zoom, root.Rect.Height / zoom);
        PutBeside(place, room, ground, (style.EntryHeight * owner.Options.Count) + (2 * Inset), style.Gap / 2);

        var elsewhere = new Button();
        elsewhere.Clicked += close;
        return Flat.New("DropDownList", new Canvas { OverridesOrder = true }, new TouchReceiver(), new Picture(Color.Clear), elsewhere,
            new Zoomed { Always = zoom })
            .With(ground).Filling();
    }

    static SceneObject Entry(DropDown owner, int number, Action<int> choose)
    {
        var style = RunningGame.Current.Style;
        var text = owner.Options[number];
        var face = new ControlFace { Text = text, On = number == owner.Value, First = number == 0, Last = number == owner.Options.Count - 1 };
        var entry = Flat.New(text, new ControlSkin(style.Looks.DropDownEntry, face), style.Kit.NewButton());
        return style.Kit.Animate(entry).OnClick(() => choose(number)).Sized(0, style.EntryHeight);
    }

    static void PutBeside(Box owner, Box room, SceneObject ground, float wanted, float gap)
    {
        // Y grows upwards. Two gaps come off, one beside the drop-down and one at the far edge.
        // Wanting 300 with 200 below and 150 above, it opens down, 200 high, and the entries
        // scroll.
        var (below, above) = (owner.Y - room.Y - (2 * gap), room.Top - owner.Top - (2 * gap));
        var opensDown = below >= wanted || below >= above;
        var height = Math.Min(wanted, opensDown ? below : above);
        var bottom = opensDown ? owner.Y - gap - height : owner.Top + gap;
        ground.At(Flat.BottomLeft, owner.X - room.X, bottom - room.Y, owner.Width, height);
    }
}
