namespace Engine;

/// <summary>The state that a layer of an animator is in. During a transition it is still the old one.</summary>
/// <param name="Id">The <see cref="AnimatorId"/> of its name; 0 without a state machine.</param>
/// <param name="Loops">Whether its clip starts again at its end.</param>
/// <param name="Length">Seconds that one run takes.</param>
/// <param name="NormalisedTime">0 at the start, 1 at the end; a looping state counts on.</param>
public readonly record struct StateInfo(int Id, bool Loops, float Length, float NormalisedTime)
{
    public bool Is(string name) => Id == AnimatorId.Of(name);
}
