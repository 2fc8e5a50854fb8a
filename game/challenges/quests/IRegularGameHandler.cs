namespace Blackjack;

/// <summary>A quest that is played at the regular tables.</summary>
public interface IRegularGameHandler
{
    void HandleRegularGameStart(BlackjackGame game);
}
