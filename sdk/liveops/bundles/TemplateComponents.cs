/*
 * Turns one written component into a live one for an object that is already made. Make asks
 * Element, OfferPart and PiggyPart in turn; each gives null for a type it does not list, and the
 * type is refused when all three do. Own, Words and Below fetch the parts that a component drives.
 * Below finds only what exists already, so the caller must take children before parents and, on
 * one object, follow Rank.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>The fixed list of components that a bundle can name. Each works on its own object, and on the parts that lie below it.</summary>
static class TemplateComponents
{
    const int MostOffersShown = 5;
    const int LongestSuffix = 16;

    public static Component Make(BundleComponent written, SceneObject on)
    {
        var made = Element(written, on) ?? OfferPart(written, on) ?? PiggyPart(written, on)
            ?? throw new InvalidDataException($"there is no component \"{written.Type}\"");
        // On a component that is no INamedElement, a written internal_name or description has no
        // effect.
        if (made is INamedElement element) (element.InternalName, element.Description) = (written.InternalName, written.Description);
        return made;
    }

    /// <summary>Parts are made before whatever gathers them, also when they stand on the same object.</summary>
    public static int Rank(BundleComponent written) => written.Type switch
    {
        "rewards" or "previous_rewards" => 1,
        "offer_container" or "piggy_bank_container" or "piggy_offer_container" => 2,
        _ => 0,
    };

    /// <summary>
    /// Null means only that the type is not in this list; a listed type whose needs are not met
    /// throws instead. For "text_term", Words runs before the new Translated is added, so an
    /// earlier one with a term has been destroyed by then.
    /// </summary>
    static Component? Element(BundleComponent written, SceneObject on) => written.Type switch
    {
        "container" => new LiveOpsContainerHidden.LiveOpsContainerPopupComponent(),
        "button" => new LiveOpsButtonHidden.LiveOpsButtonPopupComponent(),
        "creative_close" => new CreativeCloseComponent(),
#pragma warning disable CS0618 // Bundles that are out there name it.
        "close_button" => new LiveOpsCloseCreativeButtonComponent(),
#pragma warning restore CS0618
        "app_link_button" => new AppLinkButtonPopupComponent(),
        "creative_icon_button" => new LiveOpsCreativeIconButtonComponent(),
        "text" => new RichTextPopupComponent { Text = Words(on) },
        "text_localised" => new RichTextLocalisedPopupComponent { Text = Words(on) },
        "text_term" => new LocalisedTextPopupComponent { Localize = ((Component)Words(on)).Object.Add(new Translated("")) },
        "picture" => new PictureComponent { Image = Own<Picture>(on, "a picture") },
        "timer" => new TimerPopupElementComponent { Text = Words(on), TimerModificator = Suffixes(written, on) },
        "offer_container" => new LiveOpsOfferContainerPopupComponent { OfferContainerComponents = Below<BaseOfferContainerComponent>(on) },
        "piggy_bank_container" => new PiggyBankContainerComponent { PiggyBankContainerComponents = Below<BasePiggyBankContainerComponent>(on) },
        "piggy_offer_container" => new PiggyOfferContainerComponent { PiggyOfferContainerComponents = Below<BasePiggyOfferContainerComponent>(on) },
        "offer_container_group" => new SequentialOffersComponent { SequentialOffersDisplay = Sequence(written, on) },
        _ => null,
    };

    /// <summary>
    /// "rewards" and "previous_rewards" gather the "reward_item" components made so far. Those have
    /// rank 0 and the gatherers rank 1, so items on the same object are ready in time.
    /// </summary>
    static Component? OfferPart(BundleComponent written, SceneObject on) => written.Type switch
    {
        "price" => new PriceOfferContainerComponent { PriceText = Words(on) },
        "previous_price" => new PreviousPriceOfferContainerComponent { PriceText = Words(on) },
        "badge" => new BadgeOfferContainerComponent { PercentText = Words(on) },
        "rewards" => new RewardOfferContainerComponent { RewardsItemComponents = Below<RewardsItemComponent>(on) },
        "previous_rewards" => new PreviousRewardOfferContainerComponent { RewardsItemComponents = Below<RewardsItemComponent>(on) },
        "reward_item" => new RewardsItemComponent { RewardText = Words(on) },
        "buy_button" => new ButtonOfferContainerComponent { Button = Own<Button>(on, "a button") },
        _ => null,
    };

    /// <summary>
    /// "piggy_fill" and "piggy_progress" take their range on a scale from 0 to 1, "piggy_stage" on
    /// one from 0 to 100.
    /// </summary>
    static Component? PiggyPart(BundleComponent written, SceneObject on) => written.Type switch
    {
        "piggy_amount" => new AccumulatedAmountPiggyComponent { Text = Words(on) },
        "piggy_max_amount" => new MaxAmountPiggyComponent { Text = Words(on) },
        "piggy_min_amount" => new MinBreakAmountPiggyComponent { Text = Words(on) },
        "piggy_break_button" => new ButtonPiggyBankComponent { Selectable = Own<Selectable>(on, "a button") },
        "piggy_opt_in_button" => new OptInButtonPiggyComponent(),
        "piggy_fill" => new ImageProgressPiggyComponent { Image = Own<Picture>(on, "a picture"), Interpolation = Range(written, 1) },
        "piggy_progress" => new SliderProgressPiggyComponent { Slider = Own<Slider>(on, "a progress bar"), Interpolation = Range(written, 1) },
        "piggy_stage" => new ProgressionPiggyComponent { PercentRange = Range(written, 100) },
        "piggy_price" => new PricePiggyComponent { Text = Words(on) },
        "piggy_reward" => new CurrentRewardPiggyComponent { Text = Words(on) },
        _ => null,
    };

    /// <summary>
    /// Refuses the bundle when the object lacks the part, so that the component made for it never
    /// starts with null there.
    /// </summary>
    static T Own<T>(SceneObject on, string what)
        where T : class => on.Get<T>() ?? throw new InvalidDataException($"\"{on.Name}\" has a component that belongs on {what}");

    /// <summary>
    /// No match gives an empty array and no error, so a container without parts is accepted.
    /// </summary>
    static T[] Below<T>(SceneObject on)
        where T : class => [.. on.GetBelow<T>()];

    // A component that hides its object can stand on an empty child, and leave the button that it writes on in place.
    static IShowsText Words(SceneObject on)
    {
        var words = on.GetAbove<IShowsText>() ?? throw new InvalidDataException($"\"{on.Name}\" has a component that needs words to write on");

        // A change of language must not turn a price back into the template's "Free".
        if (((Component)words).Get<Translated>() is { Term: not "" } usual)
        {
            // The current translation becomes plain text before the Translated goes, so the words
            // still read properly until a component writes on them.
            words.Text = RunningGame.Current.Translations.Get(usual.Term);
            usual.Destroy();
        }

        return words;
    }

    /// <summary>
    /// A missing end becomes 0 or the largest value: with only "to": 50, "piggy_stage" gets (0,
    /// 50), while "piggy_fill" is refused because 50 is more than 1. The range may run downwards,
    /// so 0.8 to 0.2 passes. NaN fails the comparison with 0 and is refused.
    /// </summary>
    static (float, float) Range(BundleComponent written, float most) =>
        (written.From ?? 0, written.To ?? most) is ( >= 0 and var from, >= 0 and var to) && Math.Max(from, to) <= most
            ? (from, to)
            : throw new InvalidDataException($"the range of \"{written.Type}\" is not between 0 and {most}");

    /// <summary>
    /// Without suffixes the timer gets null. Otherwise there must be exactly four, in the order
    /// days, hours, minutes, seconds. A null entry is refused too, since a comparison with a null
    /// length is false; an empty string passes.
    /// </summary>
    static TimerSuffixes? Suffixes(BundleComponent written, SceneObject on) => written.Suffixes switch
    {
        null => null,
        [var days, var hours, var minutes, var seconds] when written.Suffixes.All(suffix => suffix?.Length <= LongestSuffix) =>
            on.Add(new TimerSuffixes(days, hours, minutes, seconds)),
        _ => throw new InvalidDataException($"a timer has four suffixes of at most {LongestSuffix} characters"),
    };

    /// <summary>
    /// Makes the single offer container below the object into the pattern of the row. That
    /// container exists by now because the builder goes through children before their parents.
    /// </summary>
    static SequentialOffersRow Sequence(BundleComponent written, SceneObject on)
    {
        if (written.Shown is < 1 or > MostOffersShown) throw new InvalidDataException($"a sequence shows 1 to {MostOffersShown} offers");
        // The offer needs an object of its own: it is switched off below, and on the same object
        // that would switch off the row as well. Two containers are refused because either could
        // be the pattern.
        if (on.GetBelow<LiveOpsOfferContainerPopupComponent>() is not [var offer] || offer.Object == on)
        {
            throw new InvalidDataException($"the sequence \"{on.Name}\" needs exactly one \"offer_container\" below it");
        }

        // Switched off, the pattern is not taken for an element that the layout fills.
        offer.Object.Active = false;
        var pattern = offer.Object.Add(new SequentialOfferTile { LiveOpsOfferContainerPopupComponent = offer });
        return on.Add(new SequentialOffersRow(pattern, written.Shown));
    }
}
