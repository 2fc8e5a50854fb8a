namespace KestRune.LiveOps;

/// <summary>Shows one side of a piggy bank.</summary>
public abstract class BasePiggyBankContainerComponent : BaseContainerElementComponent<OptInPiggyBankContainerLayoutValue>;
