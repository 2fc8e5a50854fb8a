/*
 * Builds the scene tree of the quests popup and returns its root, wrapped in the popup motion.
 * Build first makes the list sheet with its loading prompt, countdown and help button, then lets
 * Tutorial hang a hidden second sheet into the same body. Only when these parts exist can they be
 * handed to the fields of QuestsScreen, and only then can the clicks and the scrolling be wired to
 * its methods. Many parts are found by name, so the names given by the style's sheets must stay as
 * they are looked up here.
 */
using Engine;

namespace Blackjack;

/// <summary>The sheet with the quests, and the page that explains them.</summary>
static class QuestsScreenTemplate
{
    const float Width = 900;
    const float HelpWidth = 620;

    public static SceneObject Build(Style style)
    {
        // One instance goes to both the row template and the screen, so that the two work with the
        // same settings.
        var config = new QuestsAnimationConfig();
        var places = Flat.Column(12);
        places.Get<VerticalLayout>()!.Padding = new(0, 0, 0, 10);
        // The rows ignore the layout and fill their parent, so they take no room in the sheet;
        // only what stands in places adds to its height.
        var rows = Flat.New("QuestItems", new CanvasGroup(), new LayoutElement { IgnoreLayout = true }).Filling();
        var loading = Loading(style);
        var body = style.Sheet(Width, "Text/Quests_Title", places, loading, rows);

        var sheet = body.Find("Sheet")!;
        LeaveRoomForTopBar(sheet);
        var time = new Label(new TextFormat(style.Number) { Size = 28, Place = TextPlace.Middle });
        var countdown = sheet.Add(Centred(Flat.Row(12, style.Icon("clock", 28), Flat.New("QuestsTimeLeft", time))).Sized(0, 32));
        // Added last, the countdown would come below the list; index 1 puts it right after the
        // sheet's first child.
        countdown.Transform.SiblingIndex = 1;
        var help = sheet.Add(style.CloseButton("QuestsHelp", "question").At(Flat.TopLeft, 28, -24, style.IconButtonSize, style.IconButtonSize));
        // Without this the column would give the button a line of its own instead of leaving it in
        // the corner.
        help.Get<LayoutElement>()!.IgnoreLayout = true;
        var tutorial = Tutorial(style, body);

        var glass = Flat.New("Glass", new Canvas { OverridesOrder = true }, new GlassPane()).Filling();
        var background = Flat.New("QuestsBackground", new Picture(style.Backdrop), new Button()).Filling();
        // QuestsBackground brings its own picture and takes the clicks beside the sheet, so the
        // veil that came with the sheet has to go.
        body.Find("Veil")!.Destroy();

        var root = Flat.New("QuestsScreen").Filling().With(glass, background, body);
        var screen = root.Add(new QuestsScreen
        {
            Transparent = true,
            questTargetTemplate = QuestRowTemplate.Placeholder(),
            questViewTemplate = QuestRowTemplate.Build(style, config),
            questsTargetsRoot = places.Place(),
            questsItemsRoot = rows.Place(),
            questsCanvasGroup = rows.Get<CanvasGroup>()!,
            scrollRect = sheet.GetBelow<ScrollView>()[0],
            endTimeLabel = time,
            endTimeContainer = countdown,
            timerMonospaceValue = 0.7f,
            loadingPrompt = loading,
            popupContent = sheet,
            popupContentCanvasGroup = sheet.Add(new CanvasGroup()),
            questsTutorial = tutorial,
            questsTutorialCanvasGroup = tutorial.Add(new CanvasGroup()),
            sfxTick = root.Add(GameSounds.Player("quest-tick")),
            questsAnimationConfig = config,
            glassCanvas = glass.Get<Canvas>()!,
        });
        screen.scrollRect.Changed += _ => screen.OnQuestsScrolled();
        background.OnClick(screen.BackgroundClicked);
        help.OnClick(screen.ShowQuestsTutorial);
        sheet.Find("Close")!.OnClick(screen.Close);
        tutorial.Find("Back")!.OnClick(screen.HideQuestsTutorial);
        // The method is handed over by name; nameof makes the compiler catch a rename.
        return root.MovingAsPopup(style, whenOpen: nameof(QuestsScreen.MarkCompletedOpenAnimation));
    }

    /// <summary>However long the list is, the balance has to be seen.</summary>
    static void LeaveRoomForTopBar(SceneObject sheet) =>
        sheet.Transform.Parent!.Object.Add(Flat.New("TopBarRoom").Sized(0, 88).TallHeight(140)).Transform.SiblingIndex = 0;

    static SceneObject Loading(Style style)
    {
        var loading = Flat.Column(24, Centred(Flat.Row(0, style.WaitingRing())), style.Quiet.Label("Text/Quests_Loading", TextAlign.Middle));
        loading.Name = "QuestsLoading";
        loading.Get<VerticalLayout>()!.Padding = new(0, 0, 110, 130);
        return loading;
    }

    /// <summary>A second sheet, which stands before the same backdrop as the list.</summary>
    static SceneObject Tutorial(Style style, SceneObject list)
    {
        var lines = Flat.Column(
            28,
            Line(style, "quest", "Text/Quests_HelpPlay"),
            Line(style, "tick", "Text/Quests_HelpCollect"),
            Line(style, "clock", "Text/Quests_HelpTime"));
        lines.Get<VerticalLayout>()!.Padding = new(16, 16, 16, 28);
        var page = list.Add(style.Page(HelpWidth, "Text/Quests_HelpTitle", lines).Find("Middle")!).Find("Sheet")!;
        // Under its old name it would be a second Sheet inside the body, and a search by name
        // could take it for the list.
        page.Name = "QuestsTutorial";
        page.Active = false;
        return page;
    }

    static SceneObject Line(Style style, string icon, string text) => Flat.Row(24, style.Icon(icon, 44), style.Body.Label(text));

    /// <summary>
    /// Changes the row it is given and returns that same row, so that it can wrap an expression;
    /// the row must have a HorizontalLayout.
    /// </summary>
    static SceneObject Centred(SceneObject row)
    {
        row.Get<HorizontalLayout>()!.Alignment = Flat.Middle;
        return row;
    }
}
