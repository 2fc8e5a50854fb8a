using Engine;
using KestRune.LiveOps;

namespace Blackjack;

/// <summary>The button that sells ad removal. It disappears once that is bought.</summary>
public sealed class AdsRemovalButton(CanvasGroup canvasGroup) : Component
{
    readonly CanvasGroup canvasGroup = canvasGroup;
    bool purchaseInProgress;

    public event Action<ShopItem?>? OnClick;

    public float FadeDelay { get; set; } = 0.3f;

    public float FadeDuration { get; set; } = 0.5f;

    /// <summary>What is on offer.</summary>
    public ShopItem? ShopItem { get; set; }

    public void Setup(bool isEnabled, ShopItem? item)
    {
        Object.Active = isEnabled;
        ShopItem = item;
    }

    /// <summary>A second press buys nothing more.</summary>
    public void OnButtonClick()
    {
        if (purchaseInProgress) return;
        purchaseInProgress = true;
        OnClick?.Invoke(ShopItem);
    }

    public void PurchaseSuccessful()
    {
        canvasGroup.Interactable = false;
        canvasGroup.Fade(0, FadeDuration).After(FadeDelay).Then(() => Object.Active = false);
    }

    public void PurchaseFailed() => purchaseInProgress = false;

    // The ads may also end by a gift, or by an earlier purchase that has come through only now.
    protected override void OnUpdate()
    {
        if (!purchaseInProgress && BlackjackApplication.Instance.PlayerProfile.AdsDisabled) Object.Active = false;
    }
}
