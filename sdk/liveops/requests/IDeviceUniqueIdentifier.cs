namespace KestRune.LiveOps;

/// <summary>Names this game on this machine, the same at every start.</summary>
public interface IDeviceUniqueIdentifier
{
    string GetDeviceUniqueIdentifier();
}
