using Engine;

namespace KestRune.UI;

/// <summary>Gives the control on the same object looks of its own, each a clip.</summary>
public abstract class BaseControlAnimation : Component
{
    /// <summary>Pressed, or switched on.</summary>
    public required Clip activeStateAnimation;

    /// <summary>At rest, or switched off.</summary>
    public required Clip normalStateAnimation;

    public required Clip disabledAnimation;
    public required Clip enabledAnimation;

    protected ClipPlayer animationComponent = null!;

    bool initialized;

    public void PlayClip(Clip clip)
    {
        // The clips change different things: one that was just cut off would leave a knob half-way.
        if (animationComponent.Clips.GetValueOrDefault(clip.Name) is { Enabled: false }) animationComponent.Finish();
        animationComponent.Play(clip.Name);
    }

    /// <summary>Poses the object without playing anything.</summary>
    public void SampleAnimation(Clip? clip, float normalizedTime)
    {
        if (clip != null) SampleAnimation(clip.Name, normalizedTime);
    }

    public void SampleAnimation(string clipName, float normalizedTime)
    {
        var state = animationComponent.Clips[clipName];
        state.Weight = 1;
        state.NormalisedTime = normalizedTime;
        state.Enabled = true;
        animationComponent.Pose();
        state.Enabled = false;
    }

    protected override void OnCreated()
    {
        animationComponent = Get<ClipPlayer>() ?? Object.Add(new ClipPlayer());
        foreach (var clip in new[] { activeStateAnimation, normalStateAnimation, disabledAnimation, enabledAnimation }) animationComponent.Add(clip);
    }

    protected override void OnEnabled()
    {
        if (initialized) SetupInitialState();
    }

    protected override void OnStart()
    {
        SetupInitialState();
        initialized = true;
    }

    /// <summary>Looks like the state that the control is in, at once.</summary>
    protected abstract void SetupInitialState();

    /// <summary>Waits for the clip that plays, then shows whether the control can be used by then.</summary>
    protected void ShowInteractableAfter(float seconds, Selectable control)
    {
        // A control that is not there needs no routine: it is posed when it comes back.
        if (Object.ActiveInTree) StartRoutine(ShowInteractable(seconds, control));
    }

    protected void SampleInteractable(Selectable control) =>
        SampleAnimation(control.Interactable ? enabledAnimation : disabledAnimation, 1);

    IEnumerator<Wait?> ShowInteractable(float seconds, Selectable control)
    {
        yield return Wait.Seconds(seconds);
        PlayClip(control.Interactable ? enabledAnimation : disabledAnimation);
    }
}
