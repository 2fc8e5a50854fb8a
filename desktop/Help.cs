using Platform;

/// <summary>What can be written behind the name of the program. Whatever is not named here is taken for a slip.</summary>
static class Help
{
    public static readonly string Text = $"""
        blackjack [ADDRESS] [ARGUMENTS]

        ADDRESS             an address of the game's own, such as blackjack://open
        --data FOLDER       keeps another player's progress
        --script FILE       lets the game play itself, one step a line
        --cards A,10,K,9    decides which cards come first
        --gsurl ADDRESS     asks this game server
        --server_env NAME   asks the servers for "production" or "staging"
        --idfa ID           tells servers this advertising id
        --idfv ID           tells servers this id of the device

        These choose what the system tells the game; "true" can be left out:
        {string.Join(' ', Answers.Arguments)}
        """;

    /// <exception cref="ArgumentException">One of them means nothing to the game.</exception>
    public static void Check(string[] arguments)
    {
        for (var i = 0; i < arguments.Length; i++)
        {
            var known = arguments[i].StartsWith("--", StringComparison.Ordinal)
                ? Text.Split([' ', '\n', '\r']).Contains(arguments[i])
                : i > 0 || arguments[i].Contains("://", StringComparison.Ordinal);
            if (!known) throw new ArgumentException($"\"{arguments[i]}\" means nothing to the game: --help shows what does.");
        }
    }
}
