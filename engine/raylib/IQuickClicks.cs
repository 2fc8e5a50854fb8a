namespace Engine;

/// <summary>
/// Finds clicks so short that the press and the release arrive together, as those of touch pads and of other programs do. Raylib keeps
/// only the last of the two.
/// </summary>
interface IQuickClicks : IDisposable
{
    /// <summary>Call it after each poll of the input. True when Raylib has missed a whole click.</summary>
    /// <param name="seen">Whether Raylib has just seen the button go down.</param>
    bool Missed(bool seen);
}
