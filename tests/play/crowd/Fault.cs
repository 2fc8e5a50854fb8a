namespace Tests.Play;

/// <summary>Something that a random player has met and no player should.</summary>
sealed class Fault(string message, Exception? cause = null) : Exception(message, cause);
