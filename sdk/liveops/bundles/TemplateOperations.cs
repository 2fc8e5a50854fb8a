/*
 * Connects the on_click and on_end of a bundle to actions of components in the finished template.
 * Bind handles one object, and Find turns the name of an operation into an action, searching
 * upwards from the object and then through the whole template. The action is looked up once and
 * kept, so Bind must run after all components have been added. Whatever cannot be connected throws
 * InvalidDataException, which ends the build.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>The fixed list of what a button or a timer of a bundle can set off.</summary>
static class TemplateOperations
{
    public static void Bind(BundleObject written, SceneObject made, SceneObject root)
    {
        if (written.OnClick is { } onClick)
        {
            var button = made.Get<Button>() ?? throw new InvalidDataException($"\"{made.Name}\" is no button");
            // Written for each button bound here, so only "buy" leaves it true.
            button.IsPrice = onClick == "buy";
            button.Clicked += Find(onClick, made, root);
        }

        // OfType drops the nulls, so components without an on_end are passed over.
        foreach (var onEnd in written.Components.Select(component => component!.OnEnd).OfType<string>())
        {
            // A timer may only close its popup: nothing is bought or opened without the player.
            if (onEnd != "close" || made.Get<TimerPopupElementComponent>() is not { } timer)
            {
                throw new InvalidDataException($"only a timer has an end, and it can only close: \"{onEnd}\" on \"{made.Name}\"");
            }

            timer.OnTimerEnd += Find(onEnd, made, root);
        }
    }

    /// <summary>Carried out by the nearest component at or above the object that can, or else by the first in the template.</summary>
    static Action Find(string operation, SceneObject from, SceneObject root)
    {
        // Each operation becomes a function that gives a component's action, or null when the
        // component cannot carry it out. An unknown name throws here, before any search.
        Func<Component, Action?> offeredBy = operation switch
        {
            "buy" => static component => component switch
            {
                LiveOpsOfferContainerPopupComponent offer => offer.OnBuyOfferUI,
                PiggyOfferContainerComponent piggy => piggy.OnBuyOfferUI,
                _ => null,
            },
            "close" => static component => component switch
            {
                CreativeCloseComponent close => close.OnClose,
#pragma warning disable CS0618 // Bundles that are out there name it.
                LiveOpsCloseCreativeButtonComponent close => close.CloseCreativeUI,
#pragma warning restore CS0618
                _ => null,
            },
            "opt_in" => static component => component is PiggyBankContainerComponent piggy ? piggy.OnOptInPiggyBankUI : null,
            "open_link" => static component => component is AppLinkButtonPopupComponent link ? link.Trigger : null,
            "show_creative" => static component => component is LiveOpsCreativeIconButtonComponent icon ? icon.ShowCreative : null,
            "expire" => static component => component is TimerPopupElementComponent timer ? timer.Expire : null,
            _ => throw new InvalidDataException($"there is no operation \"{operation}\""),
        };
        // A "buy" button inside an offer meets that offer's container on the way up, so with
        // several offers each button buys its own. A button with no such container above it gets
        // the first one that GetBelow lists from the root.
        return AtOrAbove(from).Concat(root.GetBelow<Component>()).Select(offeredBy).FirstOrDefault(action => action != null)
            ?? throw new InvalidDataException($"no component can carry out \"{operation}\" for \"{from.Name}\"");
    }

    /// <summary>
    /// Gives the object's own components first, then its parent's, and ends at the object without a
    /// parent; this order is what makes the nearest one win.
    /// </summary>
    static IEnumerable<Component> AtOrAbove(SceneObject at) =>
        at.Transform.Parent is { } parent ? at.Components.Concat(AtOrAbove(parent.Object)) : at.Components;
}
