namespace Engine;

/// <summary>Cuts off what the elements below it show outside its rectangle.</summary>
public sealed class Mask : Component;
