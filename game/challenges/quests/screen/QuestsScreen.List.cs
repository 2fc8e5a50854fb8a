/*
 * Keeps two parallel lists: targets, which the layout arranges, and rows, which are moved to them
 * at once or in a glide. InitialiseQuests rebuilds both, waits for the opening, fills the bars and
 * hands the quests that are due to Pay. It can be overtaken at its waits by a newer call, by the
 * end of the countdown or by closing, and so compares its number with showing after them. The
 * payout moves finished quests to the end, and HierarchyChangeAnimation lets the rows follow.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <content>The rows, and the places that they follow.</content>
public sealed partial class QuestsScreen
{
    const int ListComesAfterMilliseconds = 250;
    const float ListFadesIn = 0.25f;
    const float ScrollDuration = 0.5f;

    /// <summary>
    /// Both dictionaries have the same keys: AddRow fills them together and RemoveRows clears them
    /// together.
    /// </summary>
    readonly Dictionary<Quest, QuestTarget> questsTargets = [];
    readonly Dictionary<Quest, QuestView> questsItems = [];
    Vector2 listSize;

    /// <summary>Grows whenever the rows are discarded, so that a task which started with an older number knows to stop.</summary>
    int showing;

    /// <summary>Builds the list, shows what has happened since it was last seen, and pays.</summary>
    public async void InitialiseQuests()
    {
        // This raises showing, so the number must be read after it.
        RemoveRows();
        var mine = showing;
        Intent.QuestManager.MarkNotificationAsSeen();
        questsCanvasGroup.Alpha = 0;
        loadingPrompt.Active = Intent.Quests.Count == 0;
        // A copy, so that the steps after the waits work on the same quests for which rows were
        // made.
        Quest[] quests = [.. Intent.Quests];
        foreach (var (number, quest) in quests.Index()) AddRow(quest, number);
        // Each goes to the end in turn, which keeps their order: with A and C collected, A B C
        // becomes B A C.
        foreach (var quest in quests.Where(static quest => quest.IsComplete && quest.State.Collected)) CompleteQuestImmediately(quest);
        OnQuestsScrolled();

        // When the quests are updated on an open screen, the opening is long complete and only the
        // delay remains.
        await Waits.All([Game.Clock.Delay(ListComesAfterMilliseconds), tcsOpenAnimation.Task]);
        if (IsGivenUp()) return;
        OnQuestsScrolled();
        questsCanvasGroup.Fade(1, ListFadesIn, Ease.InCubic);
        UpdateTimer();
        // UpdateTimer may have found the time to be over and removed the rows, so the check is
        // needed again although nothing was awaited.
        if (IsGivenUp()) return;
        foreach (var quest in quests) ShowProgress(quest);

        if (Array.Find(quests, static quest => quest.IsRewardDue) is not { } first) return;
        await CenterScrollAround(questsTargets[first].RectTransform, ScrollDuration);
        // Chosen again after the scrolling, so a quest that was collected meanwhile is not paid
        // here.
        if (!IsGivenUp()) Pay([.. quests.Where(static quest => quest.IsRewardDue)]);

        bool IsGivenUp() => showing != mine || !this.Exists();
    }

    public void OnQuestsScrolled() => MoveRowsToTheirPlaces(part: 1);

    public void CompleteQuestImmediately(Quest quest)
    {
        MoveToEnd(quest);
        questsItems[quest].SetCompletedInstant();
        questsItems[quest].SetTick();
    }

    /// <summary>Scrolls until the rectangle has its own height to spare above and below, as far as the list allows.</summary>
    public Task CenterScrollAround(FlatTransform rect, float duration)
    {
        // Y grows upwards. In a view from 0 to 400, a row from 350 to 450 gives 400 - 450 - 100 =
        // -150, so the list scrolls back by 150 and leaves 100 above the row. The lower edge is
        // looked at only if there is room enough above.
        var (view, row) = (InList(scrollRect.Object.Place()), InList(rect));
        var way = view.Top - row.Top - row.Height;
        if (way >= 0)
        {
            way = view.Y + row.Height - row.Y;
            if (way <= 0) return Task.CompletedTask;
        }

        return scrollRect.Scroll(new(0, Math.Clamp(scrollRect.Distance.Y + way, 0, scrollRect.Hidden.Y)), duration).Ended;
    }

    public bool IsRectInsideScrollView(FlatTransform rect)
    {
        // Half a unit of tolerance keeps rounding from hiding a row at the edge. A row that is
        // partly cut off counts as outside.
        var (view, row) = (InList(scrollRect.Object.Place()).Grown(0.5f), InList(rect));
        return row.Y >= view.Y && row.Top <= view.Top;
    }

    /// <summary>
    /// At 60 frames a second and a speed of 10 a row covers a sixth of the remaining way per frame.
    /// The clamp keeps a long frame from carrying it past its place.
    /// </summary>
    public void HierarchyChangeAnimation() =>
        new Sequence(this).Wait(Config.HierarchyChangeMovementRoutineDuration)
            .EachStep(() => MoveRowsToTheirPlaces(Math.Clamp(Game.Clock.FrameSeconds * Config.HierarchyChangeMovementSpeed, 0, 1)));

    /// <summary>Follows the places when the window turns and gives them another size.</summary>
    protected override void OnLateUpdate()
    {
        if (listSize == questsTargetsRoot.Size) return;
        listSize = questsTargetsRoot.Size;
        OnQuestsScrolled();
    }

    void AddRow(Quest quest, int number)
    {
        var target = questsTargets[quest] = questTargetTemplate.Copy(questsTargetsRoot).Get<QuestTarget>()!;
        var row = questsItems[quest] = questViewTemplate.Copy(questsItemsRoot).Get<QuestView>()!;
        (target.Object.Name, row.Object.Name) = ($"QuestTarget_{number}", $"QuestItem_{number}");
        // Starts from the value last seen, so that ShowProgress has something to fill.
        row.Initialize(quest.TitleKey, quest.Target, quest.SubTarget, quest.State.SeenValue, quest.Config.CoinsReward);
    }

    void RemoveRows()
    {
        // Payouts have to stop before the rows that they animate are destroyed.
        StopShowing();
        foreach (var part in questsTargets.Values.Concat<Component>(questsItems.Values)) part.Object.Destroy();
        questsTargets.Clear();
        questsItems.Clear();
    }

    void ShowProgress(Quest quest)
    {
        // Compared before MarkAsSeen, which ends the difference between the two values.
        if (quest.State.CurrentValue != quest.State.SeenValue) questsItems[quest].SetProgress(quest.State.CurrentValue, quest.Target);
        quest.MarkAsSeen();
    }

    void MoveToEnd(Quest quest)
    {
        // Both orders change together; the target's decides the place, and the row itself stays
        // where it is until it is moved.
        questsItems[quest].Transform.SiblingIndex = questsItemsRoot.Children.Count - 1;
        questsTargets[quest].Transform.SiblingIndex = questsTargetsRoot.Children.Count - 1;
    }

    void MoveRowsToTheirPlaces(float part)
    {
        foreach (var (quest, row) in questsItems)
        {
            var place = questsTargets[quest].RectTransform;
            // Places and rows have different parents, so the offset between the two roots is
            // added. The size is taken over at once, even while the position glides.
            var position = place.LocalPosition + questsTargetsRoot.LocalPosition - questsItemsRoot.LocalPosition;
            row.RectTransform.Size = place.Size;
            row.RectTransform.LocalPosition = Vector3.Lerp(row.RectTransform.LocalPosition, position, part);
        }
    }

    /// <summary>Measured in the scroll view's own units, which hold while the page around it grows or shrinks.</summary>
    Box InList(FlatTransform element)
    {
        var area = element.Rect;
        // Adds up the positions from the element to the scroll view, which must be one of its
        // ancestors or the element itself.
        for (Transform inner = element; inner != scrollRect.Transform; inner = inner.Parent!)
        {
            area = area with { X = area.X + inner.LocalPosition.X, Y = area.Y + inner.LocalPosition.Y };
        }

        return area;
    }
}
