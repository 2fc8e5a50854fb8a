namespace KestRune.LiveOps;

/// <summary>Works out how far a bar is filled.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsPiggyBankProgress)]
public abstract class BaseProgressPiggyComponent : BasePiggyBankContainerComponent
{
    /// <summary>Where the bar stands for an empty piggy bank and for a full one.</summary>
    public (float Start, float End) Interpolation { get; set; } = (0, 1);

    public float ProgressValue { get; private set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate) =>
        ProgressValue = float.Lerp(Interpolation.Start, Interpolation.End, Math.Clamp(value.PiggyBankContainerLayoutValue.Share, 0, 1));
}
