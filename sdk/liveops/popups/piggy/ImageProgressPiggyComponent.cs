using Engine;

namespace KestRune.LiveOps;

/// <summary>Shows more of a picture as the piggy bank fills.</summary>
public sealed class ImageProgressPiggyComponent : BaseProgressPiggyComponent
{
    public required Picture Image { get; set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate)
    {
        base.PopulateInternal(value, processDelegate);
        Image.FillAmount = ProgressValue;
    }
}
