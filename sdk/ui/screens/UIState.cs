using Engine;
using KestRune.UI.Internal;

namespace KestRune.UI;

/// <summary>
/// Lets a component show one of several looks, each named by a key. Without a clip player the switch happens at once; with
/// one the clips do it, and a newer switch takes over from one that still runs.
/// </summary>
[PartOfOwner]
public sealed class UIState<TKey>
    where TKey : notnull
{
    readonly List<TKey> keys = [];
    readonly List<UIStateState> values = [];
    TKey currentKey = default!;
    UIStateState? currentState;
    UIStateState? previousState;
    ClipPlayer? animationComponent;
    AnimationProcess animationProcess = new();
    bool isInitialized;

    public UIState(params ReadOnlySpan<(TKey Key, UIStateState State)> states)
    {
        foreach (var (key, state) in states)
        {
            keys.Add(key);
            values.Add(state);
        }
    }

    /// <param name="key">Does nothing when it is the current one.</param>
    /// <param name="animation">Plays the clips.</param>
    /// <param name="callback">Runs when the switch is done.</param>
    public void SetState(TKey key, ClipPlayer? animation = null, Action? callback = null)
    {
        if (isInitialized && EqualityComparer<TKey>.Default.Equals(currentKey, key)) return;
        isInitialized = true;
        var index = keys.IndexOf(key);
        if (index >= 0)
        {
            animationComponent = animation;
            SwitchTo(values[index], callback);
        }

        currentKey = key;
    }

    async void SwitchTo(UIStateState state, Action? callback)
    {
        previousState = currentState;
        currentState = state;
        if (animationComponent.Exists()) await PlayClips(previousState?.OutAnimation, state.InAnimation);
        else ShowObjectsOf(state);
        callback?.Invoke();
    }

    void ShowObjectsOf(UIStateState state)
    {
        foreach (var shown in values.SelectMany(static value => value.Objects).Distinct())
        {
            if (!shown.Object.Destroyed) shown.Object.Active = state.Objects.Contains(shown);
        }
    }

    async Task PlayClips(Clip? leaving, Clip? entering)
    {
        animationProcess.IsActive = false;
        var process = animationProcess = new AnimationProcess { IsActive = true };
        if (leaving != null) await Play(leaving);
        if (entering != null && process.IsActive) await Play(entering);
    }

    async Task Play(Clip clip)
    {
        if (!animationComponent.Exists()) return;
        animationComponent.Add(clip);
        animationComponent.Play(clip.Name);
        var wait = TimeSpan.FromMilliseconds((Math.Ceiling(clip.Length) * 1000) + 10);
        await RunningGame.Current.Clock.Delay(wait);
    }

    sealed class AnimationProcess
    {
        public bool IsActive;
    }
}
