/*
 * Offers the notebook's sounds as ready actions; each player is added to the notebook's scene
 * object once, at construction, so playing a sound later only calls its Play method.
 */
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>What paper, pencil and stamp sound like.</summary>
public sealed class NotebookSounds(SceneObject notebook)
{
    public Action Turn { get; } = Sound(notebook, "page-turn");

    public Action Letter { get; } = Sound(notebook, "pencil-letter");

    public Action Tick { get; } = Sound(notebook, "pencil-tick");

    public Action Cross { get; } = Sound(notebook, "pencil-cross");

    public Action Stamp { get; } = Sound(notebook, "stamp");

    static Action Sound(SceneObject notebook, string name) => notebook.Add(GameSounds.Player(name)).Play;
}
