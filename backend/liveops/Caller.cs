namespace Backend;

/// <summary>Who makes a live-ops call, what they have bought, and the address at which they reached the server.</summary>
sealed record Caller(Visitor Visitor, Purchases Purchases, string Host)
{
    public SamplesAsked Asked => Visitor.SamplesAsked;
}
