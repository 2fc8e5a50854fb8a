namespace Engine;

/// <summary>There is nowhere to open a window. The message is meant for the player.</summary>
public sealed class NoWindowException(string message) : Exception(message);
