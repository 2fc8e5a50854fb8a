namespace KestRune.LiveOps;

/// <summary>An icon and the popups behind it. It ends as a whole when one of them is closed; the next load brings it anew.</summary>
[Documentation(DocumentationSection.LastingCreative)]
public sealed class LastingCreative(LastingCreativeModel lastingCreativeModel) : IExpirable
{
    /// <summary>The icon was pressed: the game is to show <see cref="Creative"/>.</summary>
    public event EventHandler? CreativeDisplayRequested;

    public event EventHandler? Expired;

    event EventHandler? IExpirable.Closed
    {
        add
        {
            foreach (var creative in Delivered) creative.Closed += value;
        }

        remove
        {
            foreach (var creative in Delivered) creative.Closed -= value;
        }
    }

    public uint Id => lastingCreativeModel.Id;

    public uint VariantId => lastingCreativeModel.VariantId;

    public string? ConfigRef => lastingCreativeModel.ConfigRef;

    public LobbyPosition LobbyPosition => lastingCreativeModel.LobbyPosition;

    public DateTime? ValidTo => lastingCreativeModel.ValidTo;

    public Creative? Creative { get; private set; }

    public Creative? Icon { get; private set; }

    public Creative? ShopCreative { get; private set; }

    /// <summary>It may be so already when the game first sees it.</summary>
    public bool IsExpired { get; private set; }

    DateTime IExpirable.ValidTo => ValidTo ?? DateTime.MinValue;

    internal LastingCreativeModel Model => lastingCreativeModel;

    internal IEnumerable<Creative> Delivered => new[] { Creative, Icon, ShopCreative }.OfType<Creative>();

    void IExpirable.SetExpired()
    {
        IsExpired = true;
        Expired?.Invoke(this, EventArgs.Empty);
    }

    internal void SetCreative(Creative creative) => Creative = creative;

    internal void SetIcon(Creative creative) => Icon = creative;

    internal void SetShopCreative(Creative creative) => ShopCreative = creative;

    internal bool IsLoaded() => Creative != null && Icon != null && (ShopCreative != null || Model.ShopCreativeModel == null);

    internal void TriggerIconClick() => CreativeDisplayRequested?.Invoke(this, EventArgs.Empty);
}
