namespace Tests.Play;

/// <summary>What a player has in mind for a while: the controls that lead there, the most wanted first.</summary>
/// <param name="Wishes">
/// A list of wishes, each with control names that are equally good. A name that ends in "_" stands for all that begin like it.
/// </param>
sealed record Errand(string Name, params string[][] Wishes)
{
    static readonly string[] Rewards = ["AdContinue", "Collect", "Claim", "DoubleChips", "DoubleReward"];
    static readonly string[] Decisions = ["Hit", "Stand", "Double", "InsureYes", "InsureNo"];
    static readonly string[] RoundToItsEnd = ["StopAutoDeal", "Stand", "InsureNo"];

    public static readonly Errand Rounds = new("rounds", Rewards, ["Split"], Decisions, ["Deal"], ["Chip_"], ["Watch"], ["Table_"]);

    public static readonly Errand Challenge =
        new("challenge", Rewards, ["GotIt", "Play", "Replay"], RoundToItsEnd, ["DailyChallenge", "DailyChallengeTile"]);

    public static readonly Errand Shop = new("shop", Rewards, ["StoreBuy"], ["Watch", "Buy2", "Buy3"], RoundToItsEnd, ["AddCoins"]);

    public static readonly Errand Quests = new("quests", Rewards, ["QuestItem_"], RoundToItsEnd, ["Quests"]);

    public static readonly Errand Lobby = new("lobby", Rewards, ["Table_", "Next", "Previous"], RoundToItsEnd, ["Lobby"]);

    public static readonly Errand Settings = new("settings", Rewards, RoundToItsEnd, ["Settings"]);

    /// <summary>Back to a table that waits for a bet.</summary>
    public static readonly Errand WayOut = new("way out", Rewards, RoundToItsEnd, ["Table_"]);

    public static bool Fits(string[] wish, string control) =>
        Array.Exists(wish, name => name.EndsWith('_') ? control.StartsWith(name, StringComparison.Ordinal) : control == name);
}
