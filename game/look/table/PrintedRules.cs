namespace Blackjack.Look;

/// <summary>The rules that are printed on the cloth. What is left out is not printed.</summary>
public readonly record struct PrintedRules
{
    public (int Chips, int For)? BlackjackPays { get; init; }

    public bool DealerStandsOnAll17s { get; init; }

    public bool DealerHitsSoft17 { get; init; }

    public (int Chips, int For)? InsurancePays { get; init; }
}
