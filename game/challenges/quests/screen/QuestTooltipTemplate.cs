/*
 * Builds the toast that QuestTooltip animates: a body with a tick at its left end and the message
 * behind a mask. The outer object pins it at the top right in the wide layout and at the top left
 * in the tall one.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>The toast of the quests. It keeps clear of the dealer's score, the table's banners and the no-ads button.</summary>
static class QuestTooltipTemplate
{
    const float Height = 50;
    const float TickSize = 30;

    public static SceneObject Build(Style style)
    {
        var message = new Label(new TextFormat(style.Body) { Size = 22, Flow = TextFlow.Label, Place = TextPlace.Middle, Leading = 1.05f });
        // The message starts without width and gets one from QuestTooltip, which replaces the
        // width of the body as well.
        var body = Controls.New("QuestToast", QuestArt.Toast, behaviour: new CanvasGroup()).At(Flat.Left, 0, 0, 380, Height).With(
            Controls.New("Tick", QuestArt.Tick).At(Flat.Left, (Height - TickSize) / 2, 0, TickSize, TickSize),
            Flat.New("Inside", new Mask()).Filling(right: Height / 4)
                .With(Flat.New("QuestMessage", message).At(Flat.Left, Height + 2, 0, 0, Height)));
        var toast = Flat.New("QuestTooltip").InWide(Flat.TopRight, -28, -104, 600, Height).InTall(Flat.TopLeft, 28, -208, 738, 68);
        // The start size is a square of the toast's height, so at first there is room for little
        // more than the tick.
        toast.Add(new QuestTooltip
        {
            rect = body.Place(),
            canvasGroup = body.Get<CanvasGroup>()!,
            messageText = message,
            sfxAppear = toast.Add(GameSounds.Player("toast")),
            startStretch = new(Height),
        });
        return toast.With(Flat.New("Zoomed", new Zoomed()).With(body));
    }
}
