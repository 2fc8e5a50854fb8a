namespace Engine;

/// <param name="Line">Where it stands in the script, from 1.</param>
/// <param name="Text">The step as written.</param>
/// <param name="Play">Each item that it gives is a frame that passes.</param>
sealed record ScriptStep(int Line, string Text, Func<ScriptHand, IEnumerable<object?>> Play);
