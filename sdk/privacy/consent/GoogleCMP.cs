using Engine;
using Kestrune.Logging;
using Platform;

namespace KestRune.GoogleCMP;

/// <summary>The consent platform's form, and what the player has answered in this run.</summary>
public static class GoogleCMP
{
    static readonly PerGame<IGoogleCMP> wrapper = new(CreateInstance);
    static readonly PerGame<string?> tcString = new(() => null);
    static readonly PerGame<GoogleCMPCallback?> callback = new(() => null);

    /// <summary>What the player has agreed to, as advertisers write it. It is never stored.</summary>
    public static string? TCString
    {
        get => tcString.Value;
        set => tcString.Value = value;
    }

    /// <summary>A string that cannot be read consents to nothing.</summary>
    public static int TCStringPurposesConsentsCount
    {
        get
        {
            try
            {
                return ConsentString.PurposeConsents(TCString).Count;
            }
            catch (FormatException error)
            {
                Log.Warning($"[RORIDU][GoogleCMP] Exception during TCString parsing {error}");
                return 0;
            }
        }
    }

    public static bool TCStringHasConsent => TCStringPurposesConsentsCount > 0;

    public static bool ValidateIntegration() => wrapper.Value.ValidateIntegration();

    /// <summary>The first call also begins to listen to the platform.</summary>
    public static bool ConsentRequired()
    {
        if (!callback.Value.Exists())
        {
            var listener = callback.Value = new GoogleCMPCallback();
            RunningGame.Current.Scenes.First.Add(new SceneObject(nameof(GoogleCMPCallback), listener));
            if (wrapper.Value.RequestConsentInfoUpdateFinished()) listener.InfoUpdated.Complete(true);
        }

        return wrapper.Value.ConsentRequired();
    }

    /// <summary>Ends when the player has answered.</summary>
    public static async Task ShowPopup()
    {
        var listener = callback.Value;
        if (!listener.Exists()) throw new InvalidOperationException("Ask ConsentRequired before showing the consent form.");
        await listener.InfoUpdated.Task;
        var answer = listener.ExpectAnswer();
        wrapper.Value.ShowPopup();
        TCString = await answer;
    }

    static IGoogleCMP CreateInstance() => RunningGame.Current.Device.InsideEditor ? new EditorGoogleCMP() : new AndroidGoogleCMP();
}
