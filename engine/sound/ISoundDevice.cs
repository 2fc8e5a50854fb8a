namespace Engine;

/// <summary>What can make sound, or pretends to.</summary>
public interface ISoundDevice : IDisposable
{
}
