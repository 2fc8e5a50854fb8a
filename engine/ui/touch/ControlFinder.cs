/*
 * Looks up controls by object name and answers with those that a press would reach at this moment.
 * Find and VisibleMiddle refresh the canvases and then ask MiddleOf, which looks for a pixel from
 * which Reaches climbs to the control. VisibleArea reads the canvas elements as they stand, so
 * whoever calls MiddleOf refreshes first. ScrollTo only moves lists; where the control then lies
 * has to be asked anew.
 */
using System.Numerics;

namespace Engine;

/// <summary>Finds controls by the names of their objects, for whoever plays by a script.</summary>
sealed class ControlFinder
{
    /// <summary>The points at which a control is tried, the middle first. A smaller control may cover the middle.</summary>
    static readonly Vector2[] Places = [new(0.5f), new(0.25f, 0.5f), new(0.75f, 0.5f), new(0.5f, 0.25f), new(0.5f, 0.75f)];

    readonly RunningGame game;
    readonly Canvases canvases;

    public ControlFinder(RunningGame game, Canvases canvases)
    {
        this.game = game;
        this.canvases = canvases;
    }

    /// <summary>
    /// Goes from the last canvas element to the first, then through the mesh touches. A namesake
    /// that is hidden, covered or switched off is passed over, so null does not mean that no object
    /// has the name.
    /// </summary>
    public SceneObject? Find(string name)
    {
        canvases.Refresh();
        var elements = canvases.Elements;
        for (var i = elements.Length - 1; i >= 0; i--)
        {
            if (ControlOf(elements[i].Graphic.Object, name) is { } control && MiddleOf(control) != null) return control;
        }

        foreach (var touch in game.Scenes.All<MeshTouch>())
        {
            if (ControlOf(touch.Object, name) is { } control && MiddleOf(control) != null) return control;
        }

        return null;
    }

    public Vector2? VisibleMiddle(SceneObject control)
    {
        canvases.Refresh();
        return MiddleOf(control);
    }

    /// <summary>
    /// True only when a list moved. False also comes when the control was found but no list around
    /// it had to move.
    /// </summary>
    public bool ScrollTo(string name)
    {
        foreach (var control in game.Scenes.All<IPointerClick>().Cast<Component>().Concat(game.Scenes.All<TextInput>()))
        {
            var found = control.Object;
            if (found.Name != name || found.Transform is not FlatTransform place || found.Get<Selectable>() is { Interactable: false }) continue;
            if (Show(place)) return true;
        }

        return false;
    }

    /// <summary>
    /// Needs no control and no free pixel: any object above a canvas element may bear the name.
    /// Failing that, an active object of the scenes is taken.
    /// </summary>
    public string? TextOf(string name)
    {
        canvases.Refresh();
        var elements = canvases.Elements;
        for (var i = elements.Length - 1; i >= 0; i--)
        {
            for (var at = elements[i].Graphic.Object; at != null; at = at.Transform.Parent?.Object)
            {
                if (at.Name == name) return WordsOf(at);
            }
        }

        return game.Scenes.Find(name) is { ActiveInTree: true } thing ? WordsOf(thing) : null;
    }

    Vector2? MiddleOf(SceneObject control)
    {
        if (!control.Exists() || !control.ActiveInTree) return null;
        if (control.Get<Selectable>() is { } selectable && !selectable.IsInteractable()) return null;
        if (control.Transform is not FlatTransform)
        {
            return MeshTouches.MiddleOf(control, game.Screen.Size) is { } middle && Reaches(middle, control) ? middle : null;
        }

        var shown = VisibleArea(control);
        if (shown.Width < 1 || shown.Height < 1) return null;
        foreach (var place in Places)
        {
            // An area at 100, 40 of 200 by 80 pixels is tried at 200, 80 first, then at 150, 80
            // and 250, 80.
            var pixel = new Vector2(shown.X + (shown.Width * place.X), shown.Y + (shown.Height * place.Y));
            if (Reaches(pixel, control)) return pixel;
        }

        return null;
    }

    static string WordsOf(SceneObject shown)
    {
        var words = shown.GetBelow<IShowsText>(alsoInactive: false).Select(static text => TextTags.Read(text.Text, 1).Letters);
        // Empty texts are left out, so "Play", "" and "3" give "Play 3".
        return string.Join(' ', words.Where(static text => text != ""));
    }

    /// <summary>Scrolls every list around an element. True when one of them moved.</summary>
    static bool Show(FlatTransform element)
    {
        var moved = false;
        for (var above = element.Parent; above != null; above = above.Parent)
        {
            if (above.Object.Get<ScrollView>() is not { Enabled: true } list) continue;
            var before = list.Distance;
            list.Show(element);
            // Lists further out are still scrolled after one has moved. A shift of 0.5 or less
            // counts as none.
            moved |= Vector2.Distance(list.Distance, before) > 0.5f;
        }

        return moved;
    }

    /// <summary>The control that a graphic belongs to, if it has that name.</summary>
    static SceneObject? ControlOf(SceneObject shown, string name)
    {
        for (var at = shown; at != null; at = at.Transform.Parent?.Object)
        {
            // The nearest receiver ends the climb, so a button's graphic never answers to the name
            // of a panel around it.
            if (at.Get<IPointerClick>() == null && at.Get<IPointerDown>() == null) continue;
            return at.Name == name ? at : null;
        }

        return null;
    }

    /// <summary>What the masks and the window leave of it.</summary>
    Box VisibleArea(SceneObject control)
    {
        var area = FlatElement.Bounds(control.Place().Rect, control.Place().ToWindow).Shared(new(0, 0, game.Screen.Size.X, game.Screen.Size.Y));
        foreach (ref readonly var element in canvases.Elements)
        {
            // Only a graphic on the control itself brings its clip; without one, the window alone
            // limits the area.
            if (element.Clip is { } clip && element.Graphic.Object == control) return area.Shared(clip);
        }

        return area;
    }

    bool Reaches(Vector2 pixel, SceneObject control)
    {
        for (var at = canvases.Touched(pixel); at != null; at = at.Transform.Parent?.Object)
        {
            // The hand may refuse a control for a moment after a tap at the same place, and then
            // it counts as out of reach.
            if (at == control) return canvases.Hand.Means(control, pixel);
            if (at.Get<IPointerClick>() != null) return false;
        }

        return false;
    }
}
