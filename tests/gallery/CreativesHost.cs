/*
 * Lets a visitor ask the live-ops server for samples and shows the creatives that come back, on
 * one layer for icons and one for popups. Ask triggers the server; offers then arrive through the
 * client's CreativeReceived event, while ShowLasting and ShowPiggyBank load theirs. All of them
 * become scene objects in Show. The client belongs to the running game and outlives the page, so
 * the handlers added in OnCreated must come off again in OnDestroyed. What is on show is
 * remembered so that a close by the visitor can be told from one by this code.
 */
using System.Globalization;
using System.Numerics;
using Backend;
using Engine;
using KestRune.LiveOps;

namespace Tests.Gallery;

/// <summary>Does what a game that shows creatives would: asks the server for each sample, and puts what comes on the screen.</summary>
sealed class CreativesHost(SceneObject icons, SceneObject popups, Label news) : Component, ILiveOpsProcessDelegate
{
    /// <summary>The steps from each sample to the next.</summary>
    public static readonly (string Name, string Steps)[] Tour =
    [
        ("offer", "tap AskOffer\n wait 1"),
        ("sequence", "tap Close\n tap AskSequence\n wait 1"),
        ("sequence-on", "tap Take\n wait 1"),
        ("icons", "tap Close\n tap AskLasting\n tap AskPiggy\n wait 2"),
        ("lasting", "tap LastingIcon\n wait 1"),
        ("piggy", "tap Close\n tap PiggyIcon\n wait 1"),
        ("piggy-agreed", "tap OptIn\n wait 1\n tap Close\n wait 2\n tap PiggyIcon\n wait 1"),
    ];

    /// <summary>
    /// One client for each running game, null until the first page of that game starts it.
    /// </summary>
    static readonly PerGame<LiveOpsClient?> ofTheGame = new(start: null);

    /// <summary>
    /// Icons and popups of the lasting creatives. A popup that is still listed when it closes was
    /// closed by the visitor, because CloseLasting empties the list first.
    /// </summary>
    readonly List<Creative> lastingShown = [];
    Creative?[] piggyShown = [];

    /// <summary>
    /// Set in OnCreated; nothing may use it before the page is in a scene.
    /// </summary>
    public LiveOpsClient Client { get; private set; } = null!;

    public bool HasCachedRewardedVideo { get; set; }

    /// <summary>Whether a purchase succeeds; nothing is charged or given.</summary>
    public bool Sells { get; set; } = true;

    public bool ShowsOffers { get; set; } = true;

    public List<ShopItem> Bought { get; } = [];

    public static SceneObject Build(Style style)
    {
        var (icons, popups) = (Flat.New("Icons", new Zoomed()).Filling(), Flat.New("Popups").Filling());
        var news = style.Quiet.Label("", TextAlign.Middle);
        news.Name = "News";
        var host = new CreativesHost(icons, popups, news.Get<Label>()!);
        var buttons = Flat.Column(style.Gap, style.Title.Label("Creatives", TextAlign.Middle), style.Rule());
        foreach (var kind in new[] { "Offer", "Sequence", "Lasting", "Piggy", "Events" })
        {
            // The button is named "AskOffer", which is what the steps of the Tour tap, and the
            // server is asked for "offer". Renaming a kind means changing both.
            buttons.Add(style.QuietButton("Ask" + kind, kind).OnClick(() => host.Ask(kind.ToLowerInvariant()).Forget()));
        }

        return Flat.New("Creatives", host).Filling().With(buttons.With(news).At(Flat.Middle, 0, 0, 400, 680), icons, popups);
    }

    public Task<bool> MakePurchase(ShopItem shopItem)
    {
        // A refused purchase is not recorded, but the news line reports the request in both cases.
        if (Sells) Bought.Add(shopItem);
        news.Text = $"Asked to buy: {shopItem.CurrentPrice?.StoreProductId ?? "a free offer"}";
        return Task.FromResult(Sells);
    }

    public LiveOpsStoreProductMetadata? GetStoreProductMetadata(string storeProductId)
    {
        // Looks through the regular and the sale prices of the "general" items. Before the shop
        // has loaded, or for an id that no price has, the answer is null. A price of 2.5 reads
        // "$2.50" in every language because of the invariant culture.
        var prices = Client.Shop?.ItemsOf("general").SelectMany(item => new[] { item.Price, item.Sale?.Price });
        if (prices?.FirstOrDefault(price => price?.StoreProductId == storeProductId) is not { } found) return null;
        return new(string.Create(CultureInfo.InvariantCulture, $"${found.Currency:0.00}"), (decimal)found.Currency, "USD");
    }

    public string GetTranslation(string key) => Game.Translations.Get(key);

    public async Task Ask(string kind)
    {
        // Offers and sequences need no further step here, since what they bring is shown by
        // OnOffer. The other kinds are fetched once the trigger is through.
        await Client.Trigger(Samples.Trigger, new() { ["kind"] = kind }).Task;
        if (kind == "lasting") await ShowLasting();
        if (kind == "piggy") await ShowPiggyBank();
        // Without a first event the news line stays as it was.
        if (kind == "events" && await Client.LoadEvents() is { Events: [var current, ..] })
        {
            news.Text = $"{current.TypeKey}: {string.Join(", ", current.Activities.Select(each => each.Type))}";
        }
    }

    public async Task ShowLasting()
    {
        // Loads before it closes, so the old icons stay on the screen until the new ones are
        // there.
        var all = await Client.LastingCreativeLoader.LoadLastingCreatives();
        CloseLasting();
        foreach (var lasting in all)
        {
            var (icon, popup) = (lasting.Icon!, lasting.Creative!);
            // Listed before anything can skip or delay it, so that CloseLasting also closes an
            // expired creative that was never shown.
            lastingShown.AddRange(icon, popup);
            if (lasting.IsExpired) continue;
            lasting.Expired += (_, _) => CloseLasting();
            lasting.CreativeDisplayRequested += (_, _) => Show(popup).Forget();

            // Closing the popup has ended the whole lasting creative; a new load brings the icon back.
            popup.Closed += (_, _) =>
            {
                // Removing fails when CloseLasting has emptied the list before, and then no new
                // load starts. Without this check every close by the code would set off another
                // load.
                if (lastingShown.Remove(popup)) ShowLasting().Forget();
            };
            await Show(icon, lasting.LobbyPosition == LobbyPosition.Left ? Flat.TopLeft : Flat.TopRight);
        }
    }

    protected override void OnCreated()
    {
        // A game has one client, however often this page is opened. It keeps the first page as the one that sells.
        Client = ofTheGame.Value ??= Started();
        Client.CreativeReceived += OnOffer;
        Client.AppLinkInvoked += OnLink;
    }

    protected override void OnDestroyed()
    {
        // The client lives on, so a handler left on it would keep calling a page that is gone.
        Client.CreativeReceived -= OnOffer;
        Client.AppLinkInvoked -= OnLink;
        // Offers are not kept in a list of this page, so they are taken from the client.
        foreach (var offer in Client.Creatives) offer.Close();
        CloseLasting();
        ClosePiggyBank();
    }

    LiveOpsClient Started()
    {
        var client = new LiveOpsClient { LiveOpsProcessDelegate = this };
        client.Init("gallery").Forget();
        return client;
    }

    async Task ShowPiggyBank()
    {
        var pair = await Client.LoadPiggyBankCreativesAsync();
        // This also puts a new array in piggyShown, so the popup that is closed here sees that it
        // is no longer the current one and does not ask for a reload.
        ClosePiggyBank();
        piggyShown = pair;
        if (pair is not [{ } icon, { } popup] || await Show(icon, Flat.TopRight) is not { } button) return;
        button.OnClick(() => Show(popup).Forget());

        // A popup shows the piggy bank as it was when it came.
        popup.Closed += (_, _) =>
        {
            // Compares the arrays themselves and not their contents: true as long as this very
            // pair is on show, which means that the visitor closed the popup.
            if (piggyShown == pair) ShowPiggyBank().Forget();
        };
    }

    async Task<SceneObject?> Show(Creative creative, Vector2? corner = null)
    {
        var shown = await creative.ShowPopupAsync();
        // The page may have been destroyed during the wait. The creative is closed then, and a
        // popup that no longer exists gives null below.
        if (!this.Exists()) creative.Close();
        if (!shown.Exists()) return null;
        if (corner is not { } at) return popups.Add(shown.Object);

        var (size, margin) = (shown.Object.Place().SizeDelta, Game.Style.Margin);
        // The margin always points inwards: with a margin of 20 the left corner moves by (20, -20)
        // and the right one by (-20, -20).
        return icons.Add(shown.Object.At(at, at.X == 0 ? margin : -margin, -margin, size.X, size.Y));
    }

    void CloseLasting()
    {
        // Works on a copy and empties the list first, because closing a popup leads to its Closed
        // handler, which looks in the list.
        var old = lastingShown.ToArray();
        lastingShown.Clear();
        foreach (var creative in old) creative.Close();
    }

    void ClosePiggyBank()
    {
        (var old, piggyShown) = (piggyShown, []);
        foreach (var creative in old) creative?.Close();
    }

    void OnOffer(object? sender, Creative offer)
    {
        if (ShowsOffers) Show(offer).Forget();
    }

    void OnLink(object? sender, string link) => news.Text = $"Asked to open: {link}";
}
