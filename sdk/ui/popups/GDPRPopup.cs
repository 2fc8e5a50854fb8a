using KestRune;
using KestRune.GameServer;
using Kestrune.Logging;

namespace Kestrune.Popups;

/// <summary>Decides when the player is asked for consent. A game derives its own from it and shows the question.</summary>
public class GDPRPopup : Popup
{
    const string AppliesSetting = "KRN_PopupManager_AppliesForGDPR";

    public GDPRPopup() => SDKCore.GameServer.RegisterInitCallHandler(InitCallHandler);

    public override string Name => "GDPR";

    /// <summary>Counts every start while the law asks for consent, whatever the configuration says.</summary>
    public override bool IncrementAppStartCount() => AppliesForGDPR();

    public override bool ShouldShow(PopupsTriggerConfigHelper.TriggerCondition condition)
    {
        if (!base.ShouldShow(condition)) return false;
        var (applies, answered) = (AppliesForGDPR(), SDK.DataRegulations.HasGDPRConsentStatus);
        Log.Info($"[RORIDU][Popups] > AppliesForGDPR: {applies} HasGDPRConsentStatus: {answered}");
        return applies && !answered;
    }

    public bool AppliesForGDPR() => StoredSettingsEx.GetBool(AppliesSetting, defaultValue: false);

    public void InitCallHandler(InitCallResponse response) => StoredSettingsEx.SetBool(AppliesSetting, response.DataRegulations is { GDPR: true });
}
