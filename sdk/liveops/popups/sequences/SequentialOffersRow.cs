using Engine;

namespace KestRune.LiveOps;

/// <summary>The display that bundles get: the offer whose turn it is and those after it, each a copy of one pattern.</summary>
public sealed class SequentialOffersRow(BaseSequentialOfferComponent pattern, int shown) : BaseSequentialOffersDisplay
{
    readonly List<SceneObject> tiles = [];

    public override void HandleOffers()
    {
        foreach (var old in tiles) old.Destroy();
        tiles.Clear();
        for (var ahead = 0; ahead < Math.Min(shown, Offers.Count); ahead++)
        {
            var tile = pattern.Object.Copy(pattern.Transform.Parent).Get<BaseSequentialOfferComponent>()!;
            tiles.Add(tile.Object);
            tile.Object.Active = true;
            PopulateOffer(tile, Offers[(int)(((uint)CurrentPosition + ahead) % Offers.Count)]);
            tile.OnOfferBought += MoveOn;
            if (ahead == 0) tile.EnableOffer();
            else tile.DisableOffer();
        }
    }

    void MoveOn(object? sender, BaseSequentialOfferComponent bought)
    {
        CurrentPosition++;

        // The purchase has still to be counted, whatever becomes of the next offers.
        if (this.Exists()) new Action(HandleOffers).SafeInvoke();
    }
}
