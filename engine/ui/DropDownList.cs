/*
 * Stacks one button per option in a masked, scrolling content and sets that on a ground beside the
 * owner. A clear canvas around it has a button of its own that closes the list when a press misses
 * the ground. The tree is returned without a parent; its positions are measured from root, so it
 * has to fill root.
 */
using System.Numerics;

namespace Engine;

/// <summary>Builds the open list of a drop-down: below it, or above it where there is more room.</summary>
static class DropDownList
{
    const float Inset = 8;

    public static SceneObject Build(DropDown owner, FlatTransform root, Action<int> choose, Action close)
    {
        var style = RunningGame.Current.Style;
        var zoom = owner.Skin?.Face.Unit ?? 1;
        var (row, inset) = (style.EntryHeight * zoom, Inset * zoom);

        var entries = new SceneObject[owner.Options.Count];
        for (var i = 0; i < entries.Length; i++)
        {
            // A copy for each pass: the lambdas would otherwise share i, and every entry would
            // choose entries.Length.
            var number = i;
            var button = new Button();
            button.Clicked += () => choose(number);
            var face = new ControlFace { Text = owner.Options[i], On = i == owner.Value, Zoom = zoom, First = i == 0, Last = i == entries.Length - 1 };
            entries[i] = Flat.New(owner.Options[i], new ControlSkin(style.DropDownEntry, face), button);
            entries[i].Filling();
            // Pinned to the top edge only after Filling, which resets the anchors. With rows of
            // 40, entry 1 reaches from -80 to -40.
            entries[i].Place().AnchorMin = new(0, 1);
            entries[i].Place().OffsetMin = new(0, -row * (i + 1));
            entries[i].Place().OffsetMax = new(0, -row * i);
        }

        var content = Flat.New("Content").With(entries);
        content.Filling();
        content.Place().Pivot = new(0.5f, 1);
        content.Place().AnchorMin = new(0, 1);
        content.Place().OffsetMin = new(0, -row * entries.Length);

        var rows = Flat.New("Entries", new Picture(Color.Clear), new Mask(), new ScrollView(content)).With(content).Filling(inset, inset, inset, inset);
        var ground = Flat.New("Ground", new ControlSkin(style.DropDownList, new() { Zoom = zoom })).With(rows);
        PutBeside(owner.Object.Place(), root, ground, (row * entries.Length) + (2 * inset), style.Gap / 2);

        var elsewhere = new Button();
        elsewhere.Clicked += close;
        return Flat.New("DropDownList", new Canvas { OverridesOrder = true }, new TouchReceiver(), new Picture(Color.Clear), elsewhere)
            .With(ground).Filling();
    }

    static void PutBeside(FlatTransform owner, FlatTransform root, SceneObject ground, float wanted, float gap)
    {
        Matrix4x4.Invert(root.World, out var toRoot);
        var place = FlatElement.Bounds(owner.Rect, owner.World * toRoot);
        // Leaves one gap at the owner and one at the edge of root. With root from -500 to 500, the
        // owner from -300 to -240 and a gap of 10, there is 180 below and 720 above: a list of 136
        // opens down, one of 400 up.
        var (below, above) = (place.Y - root.Rect.Y - (2 * gap), root.Rect.Top - place.Top - (2 * gap));
        var opensDown = below >= wanted || below >= above;
        // Rows beyond this height are reached by scrolling.
        var height = Math.Min(wanted, opensDown ? below : above);
        var bottom = opensDown ? place.Y - gap - height : place.Top + gap;
        ground.At(Flat.BottomLeft, place.X - root.Rect.X, bottom - root.Rect.Y, place.Width, height);
    }
}
