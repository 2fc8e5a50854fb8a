namespace Engine;

/// <summary>One line of a script, parsed and ready to be played.</summary>
/// <param name="Line">Where it stands in the script, from 1.</param>
/// <param name="Text">The step as written.</param>
/// <param name="Play">Plays the step, and yields once for each frame that it waits.</param>
sealed record ScriptStep(int Line, string Text, Func<ScriptHand, IEnumerable<object?>> Play);
