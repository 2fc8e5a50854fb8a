/// <summary>One launch argument, as "--help" describes it.</summary>
/// <param name="Usage">Its name, and what follows that.</param>
/// <param name="Meaning">What it does and, after a semicolon, its default.</param>
sealed record LaunchOption(string Group, string Usage, string Meaning)
{
    public string Name => Usage.Split(' ')[0];
}
