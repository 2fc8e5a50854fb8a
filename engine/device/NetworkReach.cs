namespace Engine;

public enum NetworkReach
{
    None,
    Carrier,
    Local,
}
