/*
 * Builds the two kinds of lobby tile as object trees: the regular table, which serves the list
 * view as cell template, and the daily challenge. Both start from Tile, which stacks picture,
 * lock, words and Play inside a Body and joins them to a TileLock; each then places the parts,
 * adds facts and its own cell, and sends clicks to it. Parts are found by name, here, in the
 * Unlocking clip and in Carousel, so a new name has to be carried through all of these.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using KestRune.UI;
using Kestrune.Sound;
using Shape = Blackjack.SetActiveOrientationTweaks.Mode;

namespace Blackjack.Lobby;

/// <summary>The lobby's tiles. From the top: picture, name, three facts, and one place for either Play or the lock's level.</summary>
static class TileTemplate
{
    public const float Height = 714;
    public const float Width = 392;
    /// <summary>
    /// Taken by Carousel in a tall window; Width is only the upper limit in a wide one, where tiles
    /// may shrink to let another fit.
    /// </summary>
    public const float TallWidth = 447;

    /// <summary>Holds all that is seen of a tile.</summary>
    public const string Body = "Body";

    /// <summary>The parts that only the chosen tile shows.</summary>
    public const string Gold = "Gold";

    /// <summary>
    /// The three facts start at 428, 475 and 522, so the last ends at 566, above Play, whose top is
    /// at 714 - 24 - 80 = 610.
    /// </summary>
    const float FactStep = 47;
    const float TallFactStep = 43;

    public static SceneObject Table(Style style)
    {
        var picture = Tiles.Of(TableRoom.GardenRoom);
        var name = (style.Heading with { Size = 38 }).Label("", TextAlign.Middle, TextFlow.Label)
            .InWide(Flat.Top, 0, -368, 344, 54).InTall(Flat.Top, 0, -408, 399, 54);
        // The third name is empty because the cell writes it, by the aids that the table offers.
        var facts = new[] { "Text/LobbyScreen_MinimumBet", "Text/LobbyScreen_Decks", "" }
            .Select((text, i) => Fact(style, text)
                .InWide(Flat.Top, 0, -428 - (i * FactStep), 336, 44).InTall(Flat.Top, 0, -464 - (i * TallFactStep), 391, 44)).ToArray();
        // Lies inside the quiet Play and fills it, so the lock hides both. By the name Gold,
        // Carousel finds its CanvasGroup and fades it in when the tile is chosen.
        var goldPlay = Play(style.Looks.PrimaryButton, Gold).Filling();
        goldPlay.Add(new CanvasGroup { Alpha = 0 });
        var tile = Tile(style, "Table", picture, Flat.New("Words").With(name).With(facts)).Sized(Width, Height);
        tile.Find("Play")!.InWide(Flat.Bottom, 0, 24, 344, 80).InTall(Flat.Bottom, 0, 24, 399, 80).With(goldPlay);
        tile.Find("Seal")!.InWide(Flat.Top, 0, -112, 84, 84).InTall(Flat.Top, 0, -134, 84, 84);
        tile.Find("UnlockLevel")!.At(Flat.Bottom, 0, 24, 352, 80);
        tile.Get<Button>()!.Ground = goldPlay.Get<ControlSkin>();

        var here = style.Tag("Text/LobbyScreen_Here", "pin").At(Flat.TopLeft, 20, -20, 0, 38);
        here.Add(new FitToContent { Width = Fit.Preferred });
        here.Active = false;
        var shine = Controls.New("Shine", style.Looks.Halo, behaviour: new CanvasGroup { Alpha = 0 }).Filling();
        var body = tile.Find(Body)!.With(here, Controls.New(Gold, Tiles.Chosen, behaviour: new CanvasGroup { Alpha = 0 }).Filling(), shine);
        // Sits on the body beside the ClipPlayer added below, whose clip calls OnUnlocked by name.
        body.Add(new UnlockSound(tile.Add(GameSounds.Player("glow"))));
        // Carousel requires a group on the tile itself: it fades tiles at the edge with it, while
        // an arriving tile fades through the Body's group.
        tile.Add(new CanvasGroup());
        // A skin is matched by comparing the room's name with TableId. The clip does not start by
        // itself; the cell plays it for a table that is being unlocked.
        var cell = tile.Add(new LobbyTileCell
        {
            tileSkins = [.. TableRoom.All.Select(static room => new TileSkin(room.Name, Tiles.Of(room)))],
            previewImages = [tile.Find("Picture")!.Get<ControlSkin>()!, tile.Find("LockedPicture")!.Get<ControlSkin>()!],
            nameLabel = name.Get<Label>()!,
            button = tile.Get<Button>()!,
            tileLock = tile.Get<TileLock>()!,
            hereContainer = here,
            minBetLabel = ValueOf(facts[0]),
            numberOfDecksLabel = ValueOf(facts[1]),
            hintsAndInsuranceLabel = facts[2].GetBelow<Label>()[0],
            availableLabel = ValueOf(facts[2]),
            unlockAnimation = body.Add(new ClipPlayer(Unlocking()) { PlayAutomatically = false }),
        });
        return tile.OnClick(cell.OnButtonClicked);
    }

    /// <summary>Upright beside the tables in a wide window; in a tall one it lies below them, with an arrow in the place of Play.</summary>
    public static SceneObject DailyChallenge(Style style)
    {
        // The name exists twice, here for landscape and below for portrait, since size and
        // alignment differ as well as the place.
        var name = (style.Heading with { Size = 36 }).Label("Text/DailyChallenge", TextAlign.Middle, TextFlow.Label)
            .At(Flat.Top, 0, -312, 204, 100).OnlyIn(Shape.Landscape);
        var nameInRow = (style.Heading with { Size = 34 }).Label("Text/DailyChallenge", flow: TextFlow.Label)
            .At(Flat.TopRight, -64, -12, 320, 54).OnlyIn(Shape.Portrait);
        var onward = Controls.New("Onward", style.Looks.InfoButton, new() { Icon = "next" })
            .At(Flat.TopRight, -6, -10, 60, 60).OnlyIn(Shape.Portrait);
        name.Get<Label>()!.Format = name.Get<Label>()!.Format with { Leading = 1.15f };
        // In a tall window the rows start at 66, 106 and 146 and end at 186, within the tile's
        // height of 204. Their order must match the ValueOf calls below.
        var facts = new[] { "Text/LobbyScreen_Date", "Text/LobbyScreen_Reward", "Text/LobbyScreen_DaysPassed" }
            .Select((text, i) => Fact(style, text)
                .InWide(Flat.Top, 0, -428 - (i * FactStep), 244, 44).InTall(Flat.TopRight, -24, -66 - (i * 40), 360, 40)).ToArray();
        var tile = Tile(style, "DailyChallengeTile", Tiles.DailyChallenge, Flat.New("Words").With(name, nameInRow).With(facts));
        tile.Find("Play")!.At(Flat.Bottom, 0, 24, 240, 80).OnlyIn(Shape.Landscape);
        // As a child of the picture the arrow vanishes with it when TileLock clears the colours.
        tile.Find("Picture")!.With(onward);
        tile.Find("Seal")!.InWide(Flat.Top, 0, -112, 84, 84).InTall(Flat.TopLeft, 74, -28, 72, 72);
        tile.Find("UnlockLevel")!.InWide(Flat.Bottom, 0, 24, 244, 80).InTall(Flat.BottomLeft, 26, 16, 168, 76);

        // Where the tile lies, its seal stands right above these words.
        tile.Find("UnlockLevel")!.Find("Icon")!.OnlyIn(Shape.Landscape);
        var cell = tile.Add(new DailyChallengeTileCell
        {
            tileLock = tile.Get<TileLock>()!,
            button = tile.Get<Button>()!,
            dateLabel = ValueOf(facts[0]),
            rewardLabel = ValueOf(facts[1]),
            completedDaysLabel = ValueOf(facts[2]),
        });
        return tile.OnClick(cell.OnButtonClicked);
    }

    /// <summary>What both kinds have; the whole tile can be pressed.</summary>
    static SceneObject Tile(Style style, string name, ControlLook picture, SceneObject words)
    {
        var play = Play(style.Looks.QuietButton, "Play");
        var opensAt = style.Body.Label("", TextAlign.Middle, TextFlow.Label);
        var level = Flat.Row(10, style.Icon("lock", 26), opensAt);
        level.Get<HorizontalLayout>()!.Alignment = Flat.Middle;
        level.Name = "UnlockLevel";
        level.Add(new CanvasGroup());
        var locked = Flat.New("Lock").Filling().With(
            Controls.New("LockedPicture", picture, new() { On = true }, new CanvasGroup()).Filling(),
            Controls.New("Seal", Tiles.Seal, behaviour: new CanvasGroup()),
            level);
        var colours = Flat.New("Picture", new ControlSkin(picture)).Filling();
        var tileLock = new TileLock
        {
            lockContainer = locked,
            unlockLevelLabel = opensAt.Get<Label>()!,
            colours = colours.Add(new CanvasGroup()),
            words = words.Add(new CanvasGroup()),
            play = play.Add(new CanvasGroup()),
        };
        // The row's layout places the outer object, so Carousel can slide and fade the Body
        // without disturbing the row. Within the Body order matters: the lock follows the picture
        // to cover it, and words and Play follow the lock to stay above it.
        return style.Kit.Animate(Flat.New(name, new KestruneButton { Skin = play.Get<ControlSkin>() }, tileLock)).With(
            Flat.New(Body, new CanvasGroup()).Filling().With(colours, locked, words.Filling(), play));
    }

    static SceneObject OnlyIn(this SceneObject part, Shape shape)
    {
        part.Add(new SetActiveOrientationTweaks(shape));
        return part;
    }

    static SceneObject Play(ControlLook look, string name) => Controls.New(name, look, new() { Text = "Text/Common_Play", TextSize = 34 });

    static SceneObject Fact(Style style, string text)
    {
        var name = (style.Quiet with { Size = 22 }).Label(text, flow: TextFlow.Label);
        name.Get<Label>()!.Format = name.Get<Label>()!.Format with { Leading = 1.05f };
        // Asking for almost no width but free to grow, the name takes what the value leaves, so
        // the value keeps its full width at the right.
        name.Add(new LayoutElement { PreferredWidth = 1, FlexibleWidth = 1 });
        var value = (style.Heading with { Size = 23 }).Label("", TextAlign.Right, TextFlow.Line);
        return Flat.New("Fact", new HorizontalLayout { Spacing = 10, ControlsWidth = true, Alignment = Flat.Left })
            .With(name.At(Flat.Left, 0, 0, 0, 44), value.At(Flat.Left, 0, 0, 0, 44));
    }

    /// <summary>
    /// Relies on Fact adding the name first and the value second.
    /// </summary>
    static Label ValueOf(SceneObject fact) => fact.GetBelow<Label>()[1];

    /// <summary>The lock springs away, the colours return, and the frame shines while Play appears.</summary>
    static Clip Unlocking()
    {
        // The clip starts from what TileLock.Show sets for a locked tile and ends as for an open
        // one. The picture is there at once but stays covered until LockedPicture fades, from 0.3
        // to 0.9, when the whole Lock is switched off. Only the shine needs the full length of 2.
        var alpha = ScreenMotions.Alpha;
        return new Clip("Unlock", 2)
            .Scale(Keys.From(Vector3.One).To(0.2f, new(1.25f)).To(0.4f, new(1.5f), Ease.In), on: "Seal")
            .Change(alpha, Keys.From(1f).HoldTo(0.2f).To(0.4f, 0), on: "Seal")
            .Change(alpha, Keys.From(1f).HoldTo(0.2f).To(0.4f, 0), on: "UnlockLevel")
            .Change(alpha, Keys.From(1f), on: "Picture")
            .Change(alpha, Keys.From(1f).HoldTo(0.3f).To(0.9f, 0, Ease.InOut), on: "LockedPicture")
            .Change(alpha, Keys.From(TileLock.Dimmed).HoldTo(0.3f).To(0.9f, 1), on: "Words")
            .Change(alpha, Keys.From(0f).HoldTo(0.3f).To(0.7f, 1).HoldTo(1.1f).To(2, 0, Ease.InOut), on: "Shine")
            .Change(alpha, Keys.From(0f).HoldTo(0.7f).To(0.9f, 1), on: "Play")
            .Show(Keys.From(true).To(0.9f, false), on: "Lock")
            .Call(0.3f, nameof(UnlockSound.OnUnlocked));
    }

    /// <summary>
    /// Lets the clip start the sound, at 0.3, just as the locked picture begins to fade.
    /// </summary>
    sealed class UnlockSound(SoundEffectPlayer sound) : Component
    {
        readonly SoundEffectPlayer sound = sound;

        public void OnUnlocked() => sound.Play();
    }
}
