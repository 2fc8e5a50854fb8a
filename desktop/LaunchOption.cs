/// <summary>Something that can be written behind the name of the program.</summary>
/// <param name="Usage">Its name, and what follows that.</param>
/// <param name="Meaning">What it does and, after a semicolon, what holds without it.</param>
sealed record LaunchOption(string Group, string Usage, string Meaning)
{
    public string Name => Usage.Split(' ')[0];
}
