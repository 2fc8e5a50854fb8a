using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>Short ways to fill a page. A place is the middle of the thing, in millimetres right of and below the corner of its parent.</summary>
static class PageParts
{
    /// <summary>The middle of what the gutter leaves free of a right page.</summary>
    public const float RightMiddle = 88.5f;

    public const float LeftMiddle = 82;

    // The small buttons at the top of a right page.
    public const float LeftButtons = 27.7f;
    public const float RightButtons = 149.5f;
    public const float TopRow = 16.5f;

    /// <summary>A plate also takes taps that miss it by this much.</summary>
    const float Leeway = 2;

    /// <summary>It stays switched off until the notebook is opened at it.</summary>
    public static SceneObject Page(string name, bool right)
    {
        var page = new SceneObject(name, new PaperPage()) { Active = false };
        page.Transform.LocalPosition = new(right ? 0 : -Leaf.Width, Leaf.Cover + (right ? Leaf.RightPile : Leaf.LeftPile), -Leaf.Height / 2);
        page.Transform.LocalRotation = Turn.Degrees(-90, 0, 0);
        page.Transform.LocalScale = new(0.001f);
        return page;
    }

    /// <summary>An object without a look of its own. A positive turn is anticlockwise.</summary>
    public static SceneObject Group(this SceneObject parent, string name, float x = 0, float y = 0, float degrees = 0)
    {
        var group = parent.Add(new SceneObject(name));
        group.Transform.LocalPosition = new(x, -y, 0);
        group.Transform.LocalRotation = Turn.Degrees(0, 0, degrees);
        return group;
    }

    public static T Put<T>(this SceneObject parent, string name, T mark, float x, float y, string? term = null, float degrees = 0)
        where T : PageMark
    {
        var placed = parent.Group(name, x, y, degrees);
        placed.Add(mark);
        if (term != null) placed.Add(new Translated(term));
        return mark;
    }

    public static PagePlate Button(this SceneObject parent, string name, PagePlate plate, float x, float y, string? term = null)
    {
        parent.Put(name, plate, x, y, term);
        plate.Object.Add(new PageButton(plate));
        plate.Object.Add(new MeshTouch { Size = plate.Size + new Vector2(2 * Leeway) });
        return plate;
    }

    public static SceneObject IconButton(this SceneObject parent, PageLetters letters, string name, string icon, float x, float y)
    {
        var plate = parent.Button(name, letters.Plate(17, 15, 8), x, y);
        plate.Icon = icon;
        return plate.Object;
    }
}
