using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>The help page. The view that opened it also handles the way back.</summary>
public sealed class DailyChallengeOnBoardingView : Component
{
    DailyChallengeNotebook notebook = null!;

    public event Action? Closed;

    /// <summary>The page is open.</summary>
    public bool ViewEnabled { get; set; }

    public void Initialize(DailyChallengeNotebook notebook) => this.notebook = notebook;

    public void OnClickShowHelp()
    {
        ViewEnabled = true;
        notebook.FlipPage(NotebookPage.Next);
        notebook.PlayAnimation(DailyChallengeNotebook.Animation.OnBoarding).Forget();
    }

    public void OnClickClose() => CloseView();

    public void CloseView()
    {
        ViewEnabled = false;
        Closed?.Invoke();
    }
}
