/*
 * Keeps a running count for each sequence name, starting from the model's position. A purchase
 * raises the count, and the position before it tells which offer was bought and in which round.
 * From that the code decides whether to send a trigger.
 */
namespace KestRune.LiveOps;

/// <summary>Counts the purchases in each sequence of a creative, and tells the server of those that were not free.</summary>
public sealed class SequentialOffersLayoutInteractivity : ILayoutInteractivity
{
    const string Tag = "[KRNLiveOps][SequentialOffer]";

    readonly Dictionary<string, uint> positions = [];
    readonly int creativeId;
    readonly CreativeModel creativeModel;
    readonly ITriggersFacade triggersFacade;
    readonly ILiveOpsLogger logger;

    public SequentialOffersLayoutInteractivity(CreativeModel creativeModel, ITriggersFacade triggersFacade, ILiveOpsLogger logger)
    {
        creativeId = creativeModel.Id;
        this.creativeModel = creativeModel;
        this.triggersFacade = triggersFacade;
        this.logger = logger;
        // The model's position is read only here; later purchases change the dictionary and leave
        // the model as it is.
        foreach (var sequence in Sequences) positions[sequence.InternalName ?? ""] = sequence.Value.CurrentOfferPosition;
    }

    public IReadOnlyDictionary<string, uint> SequentialOffersCurrentPositionsDictionary => positions;

    IEnumerable<ElementLayout<SequentialOffersLayoutValue>> Sequences => creativeModel.Elements<SequentialOffersLayoutValue>();

    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind != ElementTypeManifest.SequentialOffers) return;
        if (!positions.TryGetValue(name, out var position))
        {
            logger.LogError($"{Tag} No sequential offers current position found for layout component internal name: {name}");
            return;
        }

        // The count goes up before the checks below, so free offers are counted too.
        positions[name] = position + 1;
        if (Sequences.FirstOrDefault(sequence => sequence.InternalName == name)?.Value.Offers is not { Length: > 0 } offers)
        {
            logger.LogError($"{Tag} No sequential offers found for layout component internal name: {name}");
            return;
        }

        // A sequence starts over after its last offer. With 3 offers, position 7 gives rounds 2
        // and index 1: the second offer, in the third round, sent as 7, 1 and 3.
        var (rounds, index) = Math.DivRem(position, (uint)offers.Length);
        if (offers[index].PriceType == PriceType.Free) return;
        triggersFacade.SendTrigger(new SequentialOfferCreativeActionTrigger(creativeId, name, position, (int)index, (int)rounds + 1));
    }
}
