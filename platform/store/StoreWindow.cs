/*
 * Shows the product with its price and turns one of four buttons, or leaving, into a StoreChoice
 * for the caller. All of these go through Answer, which closes the window first and reports
 * afterwards.
 */
using Engine;

namespace Platform;

/// <summary>Asks the player how a purchase is to end, and says that no money is charged.</summary>
sealed class StoreWindow(Action<StoreChoice> answer) : SystemWindow
{
    bool answered;

    public static void Open(ProductMetadata product, Action<StoreChoice> answer)
    {
        var style = RunningGame.Current.Style;
        // The window is made before its buttons, because their handlers capture it.
        var window = new StoreWindow(answer);
        var offer = Flat.Column(0,
            style.Heading.Label(product.Title, TextAlign.Middle),
            style.Number.Label(product.LocalizedPriceString, TextAlign.Middle));
        var others = Flat.Row(style.Gap,
            Other("StoreDecline", "Text/Store_Decline", StoreChoice.Decline),
            Other("StorePending", "Text/Store_Pending", StoreChoice.Pending));
        var buy = style.PrimaryButton("StoreBuy", "Text/Store_Buy").OnPriceClick(() => window.Answer(StoreChoice.Buy));
        var cancel = style.QuietButton("StoreCancel", "Text/Common_Cancel").OnClick(() => window.Answer(StoreChoice.Cancel));
        Open(window, style.Popup("Text/Store_Title", "Text/Store_NoMoney", others, buy, cancel).WithPicture(offer));

        // The two buttons share what the gap and both insets leave: a width of 800 with gap 20 and
        // insets of 40 gives 350 each.
        SceneObject Other(string name, string text, StoreChoice choice) => style.QuietButton(name, text)
            .Sized((style.PopupWidth - style.Gap - (2 * style.PopupInset)) / 2, style.SmallestTouch)
            .OnPriceClick(() => window.Answer(choice));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Come();
    }

    protected override void Back() => Answer(StoreChoice.Cancel);

    void Answer(StoreChoice choice)
    {
        // Only the first choice counts, so a second press while the window leaves cannot end the
        // purchase twice.
        if (answered) return;
        answered = true;
        Leave(then: () =>
        {
            Object.Destroy();
            answer(choice);
        });
    }
}
