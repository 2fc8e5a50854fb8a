/*
 * Closes screens and wakes the one that is then on top. The public methods go through PopInternal,
 * which takes the screen off the stack before its first wait, and then call ResumeLastScreen. Pop
 * waits for the closing animation before it resumes, while PopTo and PopToRoot start the closings
 * side by side and resume at once.
 */
using Engine;

namespace KestRune.UI;

public partial class NavigationScreen
{
    /// <summary>
    /// Makes each key unique, so that of two overlapping closings the first to end does not release
    /// the input block of the other.
    /// </summary>
    int inputBlockKeyCounter;

    public virtual async Task Pop(bool animated = true)
    {
        await PopInternal(animated);
        ResumeLastScreen();
    }

    /// <summary>
    /// The loop can run without awaiting because each PopInternal has shortened the stack by the
    /// time it returns its task.
    /// </summary>
    public virtual void PopTo<TScreen>(bool animated = true)
        where TScreen : UIScreenWithoutIntent
    {
        while (navigationStack.Count > 1 && navigationStack[^1] is not TScreen) PopInternal(animated).Forget();
        ResumeLastScreen();
    }

    public virtual void PopToRoot(bool animated = true)
    {
        while (navigationStack.Count > 1) PopInternal(animated).Forget();
        ResumeLastScreen();
    }

    public virtual void PopEverything(bool animated = true)
    {
        PopToRoot(animated);
        Pop().Forget();
    }

    /// <summary>Jumps everything below an object to the end of its animation.</summary>
    public static void FinishAnimations(SceneObject sceneObject)
    {
        foreach (var animator in sceneObject.GetBelow<Animator>())
        {
            var state = animator.Current();
            // A state of length 2 at 0.25 is advanced by 1.5. Looping states have no end to jump
            // to and are left alone.
            if (!state.Loops && state.NormalisedTime < 1) animator.Advance(state.Length * (1 - state.NormalisedTime));
        }

        foreach (var player in sceneObject.GetBelow<ClipPlayer>())
        {
            foreach (var clip in player.Clips.Values)
            {
                if (clip.Enabled && clip.Length > 0) clip.NormalisedTime = 1;
            }

            player.Pose();
        }
    }

    /// <summary>
    /// Takes the top screen off the stack at once and plays its closing. Whatever goes wrong, the screen is removed, its close task ends
    /// and input comes back.
    /// </summary>
    protected async Task PopInternal(bool animated)
    {
        if (navigationStack.Count == 0) return;
        if (DisableHiddenScreens)
        {
            // Done before the animation, so that the screens behind are there while the top one
            // leaves. With A and B opaque and C transparent under the top screen, C and B are
            // switched on and A stays off.
            foreach (var uncovered in ScreensSeenBehind(navigationStack.Count - 1)) uncovered.Object.Active = true;
        }

        var screen = navigationStack[^1];
        navigationStack.RemoveAt(navigationStack.Count - 1);
        new Action(screen.OnClose).SafeInvoke();
        if (animated) await SeeOut(screen);
        screen.CompleteCloseTask();
        // The screen may have been destroyed while its animation ran.
        if (screen.Exists()) screen.Object.Destroy();
    }

    protected void ResumeLastScreen()
    {
        if (navigationStack.Count == 0) return;
        var top = navigationStack[^1];
        new Action(top.OnResume).SafeInvoke();
        ScreenResumed?.SafeInvoke(top);
    }

    async Task SeeOut(UIScreenWithoutIntent screen)
    {
        var key = $"ui-{inputBlockKeyCounter++}-{screen.GetType().FullName}";
        DisableInput(key);
        try
        {
            if (screen.Exists() && screen.Get<TouchReceiver>() is { } receiver) receiver.Enabled = false;
            await screen.StartCloseAnimation();
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
        }
        finally
        {
            EnableInput(key);
        }
    }
}
