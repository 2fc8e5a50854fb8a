namespace Engine;

/// <summary>A script that cannot be read, or a step of it that failed; the message says which.</summary>
public sealed class ScriptException(string message) : Exception(message);
