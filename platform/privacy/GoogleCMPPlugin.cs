using Engine;

namespace Platform;

/// <summary>The consent platform: it knows whether the law wants consent, asks for it with a form, and remembers the answer.</summary>
public static class GoogleCMPPlugin
{
    public static readonly Answer<bool> LawApplies = new("consent_required", "the player is asked for consent, once; nobody is", () => false);

    public static readonly Answer<double> UpdateDelay =
        new("consent_delay", "seconds from the start until the form is ready, or Infinity; 0", () => 0);

    public static readonly Answer<string?> ChosenAnswer =
        new("consent_string", "answers the consent form at once with this text; the player is asked", () => null);

    const string Receiver = "GoogleCMPCallback";
    const string AnswerSetting = "Platform.ConsentString";

    static RunningGame Game => RunningGame.Current;

    /// <summary>Whether the form can be shown: it needs its texts.</summary>
    public static bool ValidateIntegration() => Game.Translations.Find("Text/Consent_Title") != null;

    /// <summary>A refusal is an answer too: nobody is asked twice.</summary>
    public static bool GetConsentRequired() => LawApplies.Value && !Game.Settings.Has(AnswerSetting);

    /// <summary>When the update is not finished yet, a message follows once it is.</summary>
    public static bool GetRequestConsentInfoUpdateFinished()
    {
        var left = UpdateDelay.Value - Game.Clock.SinceStart.TotalSeconds;
        if (left > 0) LateAnswer.Send(left, Receiver, "OnRequestConsentInfoUpdateFinished", "finished");
        return left <= 0;
    }

    public static void ShowCMPPopup()
    {
        if (ChosenAnswer.Value is { } chosen) Finish(chosen);
        else ConsentForm.Open(purposes => Finish(ConsentString.Write(purposes, Game.Clock.UtcNow)));
    }

    static void Finish(string consent)
    {
        Game.Settings.SetText(AnswerSetting, consent);
        Game.Messages.Send(Receiver, "OnFormPresentationFinished", consent);
    }
}
