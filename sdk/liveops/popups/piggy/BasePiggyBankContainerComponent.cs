namespace KestRune.LiveOps;

/// <summary>Shows one aspect of a piggy bank.</summary>
public abstract class BasePiggyBankContainerComponent : BaseContainerElementComponent<OptInPiggyBankContainerLayoutValue>;
