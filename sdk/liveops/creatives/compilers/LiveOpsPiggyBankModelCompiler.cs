namespace KestRune.LiveOps;

/// <summary>All that the creatives of a piggy bank take over from it.</summary>
public sealed class LiveOpsPiggyBankModelCompiler() : CompositePiggyBankModelCompiler(
    new IdPiggyBankModelCompiler(),
    new ConfigRefPiggyBankModelCompiler(),
    new OptInPiggyBankModelCompiler());
