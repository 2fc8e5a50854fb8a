/*
 * Copies the fill that the base class works out onto a slider.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Moves a slider as the piggy bank fills.</summary>
public sealed class SliderProgressPiggyComponent : BaseProgressPiggyComponent
{
    public required Slider Slider { get; set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate)
    {
        // This call sets ProgressValue; reading it earlier would give the previous filling's
        // value.
        base.PopulateInternal(value, processDelegate);
        Slider.Value = ProgressValue;
    }
}
