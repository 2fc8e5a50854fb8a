namespace KestRune.LiveOps;

/// <summary>Shown while the piggy bank is between two percentages full, the lower one included.</summary>
public sealed class ProgressionPiggyComponent : BasePiggyBankContainerComponent
{
    /// <summary>One that is empty or reversed has no upper end.</summary>
    public (float From, float To) PercentRange { get; set; }

    public int FromPercent => (int)MathF.Round(PercentRange.From);

    public int ToPercent => (int)MathF.Round(PercentRange.To);

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate)
    {
        var percent = (int)MathF.Floor(value.PiggyBankContainerLayoutValue.Share * 100);
        ShowIf(percent >= FromPercent && (FromPercent >= ToPercent || percent < ToPercent));
    }
}
