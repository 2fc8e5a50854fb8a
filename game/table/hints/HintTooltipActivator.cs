using Engine;

namespace Blackjack;

/// <summary>Points an idle player to the hint button, at the few occasions that the configuration names.</summary>
public sealed class HintTooltipActivator(params SceneObject[] tooltips) : Component
{
    const string EventNumberSetting = "HintSurfacingEventNumber";

    readonly SceneObject[] tooltips = tooltips;
    float timeCounter;
    bool timerActivated;

    /// <summary>Seconds without a touch after which the player counts as idle.</summary>
    public static float ShowIdle => BlackjackConfig.HintTooltipIdle;

    /// <summary>How often this player has been idle so far.</summary>
    static int EventNumber
    {
        get => Game.Settings.GetInt(EventNumberSetting);
        set
        {
            Game.Settings.SetInt(EventNumberSetting, value);
            Game.Settings.Save();
        }
    }

    public void SetTimerActive(bool active)
    {
        timerActivated = active;
        if (!active) timeCounter = ShowIdle;
    }

    public void SetTooltipsActive(bool active)
    {
        foreach (var tooltip in tooltips) tooltip.Active = active;
    }

    protected override void OnStart()
    {
        SetTimerActive(false);
        SetTooltipsActive(false);
    }

    protected override void OnUpdate()
    {
        if (!timerActivated || !BlackjackApplication.TableIsUncovered) return;
        timeCounter -= Game.Clock.FrameSeconds;
        if (Game.Input.PointerPressed)
        {
            SetTooltipsActive(false);
            timeCounter = ShowIdle;
        }

        if (timeCounter <= 0) OnIdle();
    }

    void OnIdle()
    {
        var number = ++EventNumber;
        timeCounter = float.MaxValue;
        if (BlackjackConfig.HintTooltipEventNums?.Contains(number) != true) return;
        BlackjackAnalytics.Instance.LogHintSurfacingShow(number);
        SetTooltipsActive(true);
    }
}
