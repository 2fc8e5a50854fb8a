using Engine;

namespace KestRune.UI;

/// <summary>
/// The stack of open screens, the last one on top. It makes them, hides what an opaque one covers, and hands the back key to
/// the top one. How they close is in NavigationScreen.Pops.cs, how input is held off in NavigationScreen.Input.cs.
/// </summary>
public partial class NavigationScreen : UIScreenWithoutIntent, INavigation
{
    readonly List<UIScreenWithoutIntent> navigationStack = [];
    IUIScreenTemplateProvider? screenTemplateProvider;
    IUIScreenFactory? screenFactory;

    /// <summary>Screens are made below this.</summary>
    public Transform? Content;

    /// <summary>Switches screens off while an opaque one covers them.</summary>
    public bool DisableHiddenScreens;

    public bool FinishAnimationsOnDisabledScreens;

    /// <summary>Gives every screen a canvas of its own, drawn over those below it.</summary>
    public bool UseSortingOverrides;

    public int StartingSortingOrder;

    public int SortingOrderIncrement = 100;

    public virtual event Action<UIScreenWithoutIntent>? ScreenSuspended;

    public virtual event Action<UIScreenWithoutIntent>? ScreenResumed;

    public virtual event Action<UIScreenWithoutIntent>? ScreenPushed;

    public virtual IReadOnlyList<UIScreenWithoutIntent> Stack => navigationStack;

    public IUIScreenTemplateProvider ScreenTemplateProvider
    {
        get => screenTemplateProvider ?? TheFactory;
        set => screenTemplateProvider = value;
    }

    public IUIScreenFactory ScreenFactory
    {
        get => screenFactory ?? TheFactory;
        set => screenFactory = value;
    }

    static UIScreenFactory TheFactory =>
        UIScreenFactory.Instance ?? throw new InvalidOperationException("No screen can be opened: the first scene needs a UIScreenFactory.");

    public virtual TScreen Push<TScreen, TIntent>(TIntent? intent = null, bool animated = true)
        where TScreen : UIScreen<TIntent>
        where TIntent : class
    {
        var screen = PushWithoutSettingIntent<TScreen, TIntent>(intent);
        var opened = animated ? screen.StartOpenAnimation() : screen.SkipOpenAnimation();
        HideScreensBehind(screen, opened);
        screen.SetIntent(intent);
        new Action(() => LogScreenShown(screen.ScreenShownEvent())).SafeInvoke();
        return screen;
    }

    public virtual TScreen Push<TScreen>(bool animated = true)
        where TScreen : UIScreen<EmptyIntent> => Push<TScreen, EmptyIntent>(null, animated);

    public virtual TScreen Replace<TScreen, TIntent>(TIntent? intent = null)
        where TScreen : UIScreen<TIntent>
        where TIntent : class
    {
        PopInternal(animated: false).Forget();
        return Push<TScreen, TIntent>(intent);
    }

    public virtual TScreen Replace<TScreen>()
        where TScreen : UIScreen<EmptyIntent> => Replace<TScreen, EmptyIntent>();

    public virtual async Task<TScreen> NavigateTo<TScreen, TIntent>(
        TIntent? intent = null, bool pushWithOpenAnimation = true, bool popWithCloseAnimation = true)
        where TScreen : UIScreen<TIntent>
        where TIntent : class
    {
        await PopInternal(popWithCloseAnimation);
        return Push<TScreen, TIntent>(intent, pushWithOpenAnimation);
    }

    public virtual Task<TScreen> NavigateTo<TScreen>(bool pushWithOpenAnimation = true, bool popWithCloseAnimation = true)
        where TScreen : UIScreen<EmptyIntent> => NavigateTo<TScreen, EmptyIntent>(null, pushWithOpenAnimation, popWithCloseAnimation);

    /// <summary>Puts a screen on the stack and leaves the rest to the caller: it neither opens nor knows its intent yet.</summary>
    public TScreen PushWithoutSettingIntent<TScreen, TIntent>(TIntent? intent)
        where TScreen : UIScreen<TIntent>
        where TIntent : class
    {
        var template = ScreenTemplateProvider.GetTemplateFor<TScreen, TIntent>(intent)
            ?? throw new InvalidOperationException($"{typeof(TScreen).Name} cannot be opened: give the screen factory a template for it.");
        template = template.Get<TScreen>()!.ScreenTemplateOverride(intent) ?? template;

        if (navigationStack.Count > 0 && navigationStack[^1] is var below && below.Exists())
        {
            new Action(below.OnSuspend).SafeInvoke();
            ScreenSuspended?.SafeInvoke(below);
        }

        var screen = InstantiateScreen(template, Content ?? Transform);
        if (UseSortingOverrides) DrawOverOthers(screen.Object);
        navigationStack.Add(screen);
        return (TScreen)screen;
    }

    protected virtual UIScreenWithoutIntent InstantiateScreen(SceneObject template, Transform parent)
    {
        var screen = ScreenFactory.Create(template, parent)
            ?? throw new InvalidOperationException($"The template \"{template.Name}\" has no screen on its root object.");
        screen.Navigation = this;
        screen.Parent = this;
        ScreenPushed?.SafeInvoke(screen);
        return screen;
    }

    protected override void OnCreated() => graphicRaycaster = Object.GetAbove<TouchReceiver>();

    protected override void OnUpdate()
    {
        if (HandleAndroidBackButton && Game.Input.WasPressed("Escape")) OnAndroidBackPressed();
    }

    void DrawOverOthers(SceneObject screen)
    {
        if (screen.Get<TouchReceiver>() == null) screen.Add<TouchReceiver>();
        var canvas = screen.Get<Canvas>()!;
        canvas.OverridesOrder = true;
        canvas.Order = (SortingOrderIncrement * (navigationStack.Count + 1)) + StartingSortingOrder;
    }

    async void HideScreensBehind(UIScreenWithoutIntent screen, Task opened)
    {
        var place = navigationStack.Count - 1;
        if (!DisableHiddenScreens || screen.Transparent || place < 1) return;
        await opened;

        // Meanwhile it may have closed again, and another one may stand in its place.
        if (place >= navigationStack.Count || navigationStack[place] != screen) return;
        foreach (var covered in ScreensSeenBehind(place))
        {
            if (FinishAnimationsOnDisabledScreens)
            {
                covered.FinishAnimationsTriggered = true;
                FinishAnimations(covered.Object);
            }

            covered.Object.Active = false;
        }
    }

    /// <summary>From the screen below this place down to the first one that hides the rest.</summary>
    IEnumerable<UIScreenWithoutIntent> ScreensSeenBehind(int place)
    {
        for (var i = place - 1; i >= 0; i--)
        {
            var screen = navigationStack[i];
            if (screen.Exists()) yield return screen;
            if (!screen.Transparent) yield break;
        }
    }
}
