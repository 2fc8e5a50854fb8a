namespace Blackjack;

/// <summary>Counts the insurances that the player takes.</summary>
public sealed class InsureQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.InsuranceUsed += CountOne;

    protected override void Leave(BlackjackGame game) => game.InsuranceUsed -= CountOne;
}
