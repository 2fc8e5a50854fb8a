using KestRune;
using Kestrune.Logging;

namespace Kestrune.Popups;

/// <summary>Asks whether the player may be tracked across apps, on systems that require it.</summary>
public sealed class IDFAPopup : Popup
{
    public override string Name => "IDFA";

    public override bool ResetAppStartCount() => true;

    public override bool ShouldShow(PopupsTriggerConfigHelper.TriggerCondition condition)
    {
        if (!base.ShouldShow(condition)) return false;
        var status = IDFAPlugin.AuthorizationStatus;
        Log.Info($"[RORIDU][Popups] > AuthorizationStatus: {status} == NotDetermined");
        return status == IDFAPlugin.Status.NotDetermined;
    }

    public override Task Show(string source) => IDFAPopupsHelper.ShowSequence(source);
}
