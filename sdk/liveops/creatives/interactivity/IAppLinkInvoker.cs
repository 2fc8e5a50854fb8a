namespace KestRune.LiveOps;

/// <summary>Carries the links of popups to the game.</summary>
public interface IAppLinkInvoker
{
    event EventHandler<string>? AppLinkInvoked;

    void Invoke(string appLink);
}
