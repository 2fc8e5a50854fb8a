namespace KestRune.LiveOps;

/// <summary>The player paid for something from a section of the catalogue.</summary>
public class PaymentSuccessTrigger : BaseTrigger
{
    public PaymentSuccessTrigger(float price, string section, string? transactionId = null)
        : base("payment_success", hasArguments: true)
    {
        Set("price", price);
        Set("section", section);
        if (transactionId != null) Set("transaction_id", transactionId);
    }

    public void SetCatalogProductId(uint catalogProductId) => Set("catalog_product_id", catalogProductId);
}
