namespace Engine;

/// <summary>For a machine without a sound device, and for tests.</summary>
public sealed class SilentDevice : ISoundDevice
{
    public void Dispose()
    {
    }
}
