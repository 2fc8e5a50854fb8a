namespace Engine;

/// <summary>The kind of network that the machine is on.</summary>
public enum NetworkReach
{
    None,
    Carrier,
    Local,
}
