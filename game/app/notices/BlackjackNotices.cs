/*
 * Goes through the pending notices one at a time, builds a popup for each and waits until it is
 * closed. The reactions table decides which types can be shown. A notice is marked as handled only
 * by a button of its popup, so one that is skipped stays pending.
 */
using Engine;
using KestRune.UI;
using Kestrune.Logging;
using Kestrune.Notices;

namespace Blackjack;

/// <summary>Shows what every player has to be told once. A notice that this version cannot show waits for one that can.</summary>
public sealed class BlackjackNotices(INavigation navigation)
{
    readonly Dictionary<string, Func<INotices, NoticeEntry, NoticeReaction>> reactions = new()
    {
        [NoticeType.PrivacyPolicy] = BuildPrivacyPolicyReaction,
    };

    /// <summary>Ends when the player has read everything.</summary>
    public Task ShowNotices() => ShowNotices(Module.Notices);

    /// <inheritdoc cref="ShowNotices()"/>
    public async Task ShowNotices(INotices notices)
    {
        // The copy keeps the loop independent of the pending notices, which change as notices are
        // marked handled.
        foreach (var notice in notices.GetPendingNotices().ToList())
        {
            if (notice.Type == null || !reactions.TryGetValue(notice.Type, out var build)) continue;
            // The title is read as privacy policy data whatever the type, so a new type in the
            // table needs the same title key in its data.
            if (Translation(new PrivacyPolicyNoticeData(notice.Data).TitleTranslationKey) == "")
            {
                Log.Info($"[Blackjack][Notice] Missing notice localization for {notice.Type} {notice.Type}");
                continue;
            }

            var reaction = build(notices, notice);
            // Set after the build, so this replaces any button action that a builder has put into
            // the intent.
            reaction.Intent.YesButtonAction = reaction.Intent.NoButtonAction = () => notices.MarkNoticeHandled(notice.Id);
            await BlackjackApplication.Instance.WaitForEndOfMove();
            await navigation.Push<SimplePopup, SimplePopupIntent>(reaction.Intent).CloseTask;
            reaction.HandleResult(true);
        }
    }

    static NoticeReaction BuildPrivacyPolicyReaction(INotices notices, NoticeEntry notice)
    {
        var data = new PrivacyPolicyNoticeData(notice.Data);
        var intent = new SimplePopupIntent
        {
            Title = Translation(data.TitleTranslationKey),
            Message = Translation(data.BodyTranslationKey),
            YesButtonText = Translation(data.ButtonOkTranslationKey),
            HasNoButton = false,
        };
        return new(intent, static _ => { });
    }

    /// <summary>
    /// A missing key and a missing translation both give an empty text, which ShowNotices takes as
    /// the sign to skip.
    /// </summary>
    static string Translation(string? key) => key == null ? "" : RunningGame.Current.Translations.Find(key) ?? "";

    readonly record struct NoticeReaction(SimplePopupIntent Intent, Action<bool> HandleResult);
}
