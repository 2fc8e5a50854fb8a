namespace KestRune.LiveOps;

/// <summary>Describes the amounts of a piggy bank.</summary>
public sealed class PiggyBankContainerManifest : BaseElementManifest;
