namespace KestRune.Analytics;

/// <summary>Where a pipeline keeps the id of the round that is being played.</summary>
interface IGameRound
{
    /// <summary>Empty between rounds.</summary>
    string GameRoundId { get; set; }
}
