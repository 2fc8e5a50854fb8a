/// <summary>What "--help" prints.</summary>
static class Help
{
    public static string ForPlayers => $"""
        blackjack [ADDRESS] [ARGUMENTS]

        {Line("ADDRESS", "an address of the game's own, such as blackjack://open")}
        {Lines(LaunchOptions.All.Where(static option => option.Group == LaunchOptions.Players))}
        """;

    public static string ForTesters => $"""
        After each semicolon stands what holds without the argument. [BOOL] is true or false; left out, it is true.

        {string.Join("\n\n", Groups.Select(static group => $"{group.Key}\n{Lines(group)}"))}
        """;

    static IEnumerable<IGrouping<string, LaunchOption>> Groups =>
        LaunchOptions.All.Where(static option => option.Group != LaunchOptions.Players).GroupBy(static option => option.Group);

    static string Lines(IEnumerable<LaunchOption> options) =>
        string.Join('\n', options.Select(static option => Line(option.Usage, option.Meaning)));

    /// <summary>
    /// Pads the usage to 34 columns: "--adlogs 1" gets 24 more spaces. A longer usage is not cut
    /// but pushes its meaning right.
    /// </summary>
    static string Line(string usage, string meaning) => $"  {usage,-34} {meaning}";
}
