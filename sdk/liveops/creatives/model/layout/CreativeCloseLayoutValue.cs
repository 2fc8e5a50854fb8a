namespace KestRune.LiveOps;

/// <summary>Marks the control that closes a popup.</summary>
public sealed class CreativeCloseLayoutValue;
