using Engine;

namespace KestRune.UI.Internal;

/// <summary>What is seen in one state, and the clips that lead into it and out of it.</summary>
public sealed class UIStateState
{
    public Transform[] Objects = [];
    public Clip? InAnimation;
    public Clip? OutAnimation;
}
