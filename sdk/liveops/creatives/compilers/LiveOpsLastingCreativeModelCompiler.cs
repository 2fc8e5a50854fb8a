namespace KestRune.LiveOps;

/// <summary>All that the creatives of a lasting one take over from it.</summary>
public sealed class LiveOpsLastingCreativeModelCompiler() : CompositeLastingCreativeModelCompiler(
    new IdLastingCreativeModelCompiler(),
    new VariantIdLastingCreativeModelCompiler(),
    new ConfigRefLastingCreativeModelCompiler());
