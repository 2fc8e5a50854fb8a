/*
 * Passes triggers on to the wrapped facade, and expands a payment for an item on the way. Only the
 * overload for a single trigger object does this; names and arrays go through as they are.
 */
namespace KestRune.LiveOps;

/// <summary>Follows the payment for an item with a trigger for each kind of chest in it.</summary>
public sealed class TriggersFacadeProxy(ITriggersFacade triggersFacade) : ITriggersFacade
{
    public TriggerRequest SendTrigger(string name, Dictionary<string, object?>? arguments) => triggersFacade.SendTrigger(name, arguments);

    public TriggerRequest SendTrigger(ILiveOpsTrigger trigger)
    {
        if (trigger is not ShopItemPaymentSuccessTrigger payment) return triggersFacade.SendTrigger(trigger);
        // An item without a product or content gives no chests, and null entries are skipped; the
        // payment then goes out alone.
        var chests =
            from content in payment.ShopItem.ItemProduct?.ItemContent ?? []
            where content?.ItemType == ItemContent.GachaChestType
            select new GachaChestReceivedTrigger(content.Uuid, content.Quantity);
        // The payment goes first, so index 0 is its receipt. With two chest entries three triggers
        // are queued, and the caller gets the receipt of the payment only.
        return triggersFacade.SendTriggers([payment, .. chests])[0];
    }

    public TriggerRequest[] SendTriggers(ILiveOpsTrigger[] triggers) => triggersFacade.SendTriggers(triggers);
}
