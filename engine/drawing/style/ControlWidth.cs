namespace Engine;

/// <summary>The width that a control of a given height needs for what it shows, in design units.</summary>
public delegate float ControlWidth(float height, in ControlFace face);
