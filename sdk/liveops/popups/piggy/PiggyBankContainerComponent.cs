namespace KestRune.LiveOps;

/// <summary>A piggy bank: has its parts show how full it is, and takes the player's consent.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsPiggyBank)]
public sealed class PiggyBankContainerComponent : BaseLiveOpsPopupElementComponent<PiggyBankContainerManifest, OptInPiggyBankContainerLayoutValue>
{
    public BasePiggyBankContainerComponent[]? PiggyBankContainerComponents { get; set; }

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.PiggyBankContainer;

    public void OnOptInPiggyBankUI() => Interact();

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        foreach (var part in PiggyBankContainerComponents ?? []) part.Populate(value, processDelegate);
    }
}
