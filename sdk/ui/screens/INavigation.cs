using Engine;

namespace KestRune.UI;

/// <summary>The stack of open screens, and the only way to open and close them.</summary>
public interface INavigation
{
    event Action<UIScreenWithoutIntent>? ScreenSuspended;

    event Action<UIScreenWithoutIntent>? ScreenResumed;

    /// <summary>Raised as soon as the screen is made, before it is on the stack and knows its intent.</summary>
    event Action<UIScreenWithoutIntent>? ScreenPushed;

    /// <summary>The live list, the bottom screen first.</summary>
    IReadOnlyList<UIScreenWithoutIntent> Stack { get; }

    TScreen Push<TScreen, TIntent>(TIntent? intent = null, bool animated = true)
        where TScreen : UIScreen<TIntent>
        where TIntent : class;

    TScreen Push<TScreen>(bool animated = true)
        where TScreen : UIScreen<EmptyIntent>;

    /// <summary>Takes the top screen away at once and opens another one.</summary>
    TScreen Replace<TScreen, TIntent>(TIntent? intent = null)
        where TScreen : UIScreen<TIntent>
        where TIntent : class;

    TScreen Replace<TScreen>()
        where TScreen : UIScreen<EmptyIntent>;

    /// <summary>Closes the top screen, waits for its end and opens another one.</summary>
    Task<TScreen> NavigateTo<TScreen, TIntent>(TIntent? intent = null, bool pushWithOpenAnimation = true, bool popWithCloseAnimation = true)
        where TScreen : UIScreen<TIntent>
        where TIntent : class;

    Task<TScreen> NavigateTo<TScreen>(bool pushWithOpenAnimation = true, bool popWithCloseAnimation = true)
        where TScreen : UIScreen<EmptyIntent>;

    Task Pop(bool animated = true);

    /// <summary>Closes screens until this one is on top, or only one is left.</summary>
    void PopTo<TScreen>(bool animated = true)
        where TScreen : UIScreenWithoutIntent;

    void PopToRoot(bool animated = true);

    void PopEverything(bool animated = true);

    /// <summary>Asks the player; true for Yes.</summary>
    Task<bool> ShowPopup<TScreen>(SimplePopupIntent popupIntent, bool forceNativePopup = false)
        where TScreen : UIScreen<SimplePopupIntent>;

    /// <summary>Blocks input until every key has been released again. The same key twice counts once.</summary>
    void DisableInput(string key = "default");

    void EnableInput(string key = "default");
}
