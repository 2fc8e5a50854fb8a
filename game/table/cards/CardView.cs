using System.Numerics;
using Engine;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>A card on the table. It shows what the rules have decided, and tells when a movement that somebody waits for is over.</summary>
public sealed class CardView : Component
{
    /// <summary>How much room a card takes in a pile, in metres.</summary>
    public const float Height = 0.0011f;

    const float Dimmed = 0.5f;
    const float DimTime = 0.16f;

    readonly Animator animator;
    readonly MeshRenderer frontMeshRenderer;
    readonly MeshRenderer backMeshRenderer;
    readonly CardFrontSkin cardFrontSkin;
    CardBackSkin cardBackSkin;
    Tween? dimming;

    public CardView(
        Animator animator, MeshRenderer front, MeshRenderer back, SceneObject blobShadow, CardFrontSkin frontSkin, CardBackSkin backSkin)
    {
        this.animator = animator;
        frontMeshRenderer = front;
        backMeshRenderer = back;
        BlobShadow = blobShadow;
        cardFrontSkin = frontSkin;
        cardBackSkin = backSkin;
    }

    public event Action<CardView>? FlippedUp;

    public event Action<CardView>? FlippedDown;

    public event Action<CardView>? Peeked;

    public Card Card { get; private set; } = null!;

    /// <summary>It lies on the discard pile.</summary>
    public bool IsDiscarded { get; set; }

    public SceneObject BlobShadow { get; }

    public MeshRenderer BackMeshRenderer => backMeshRenderer;

    /// <summary>Shows a card from now on, also in the place of another one.</summary>
    public void Initialize(Card card, bool playExitShoe)
    {
        Card = card;
        SetFrontTexture(card);
        SetBackTexture();
        SetSelected(true);
        animator.SetBool(CardMotions.PlayExitShoe, playExitShoe);
    }

    public void SetFrontTexture(Card card) => frontMeshRenderer.Material.Texture = cardFrontSkin.GetTexture(card.Suit, card.Rank);

    public void SetBackTexture() => backMeshRenderer.Material.Texture = cardBackSkin.Texture;

    public void SetCardBackSet(CardBackSkin skin) => cardBackSkin = skin;

    /// <summary>The cards of a hand that is not being played are dimmed.</summary>
    public void SetSelected(bool selected)
    {
        dimming?.Stop();
        var front = frontMeshRenderer.Material;
        dimming = Tweens.Value(this, () => front.Tint.X, selected ? 1 : Dimmed, DimTime, default, light => front.Tint = new(light, light, light, 1));
    }

    public void FlipUp()
    {
        if (Card.IsFlippedDown)
        {
            Log.Info($"[BJ-GAMEPLAY] Trying to FlipUp a card, but it is not flipped up in logic. Card: {Card}");
            return;
        }

        animator.SetTrigger(CardMotions.Flip);
        StartRoutine(Later(CardMotions.FlipUpTime, () => FlippedUp?.Invoke(this)));
    }

    public void FlipDown()
    {
        if (!Card.IsFlippedDown)
        {
            Log.Info($"[BJ-GAMEPLAY] Trying to FlipDown a card, but it is not flipped down in logic. Card: {Card}");
            return;
        }

        animator.SetTrigger(CardMotions.Flip);
        StartRoutine(Later(CardMotions.FlipDownTime, () => FlippedDown?.Invoke(this)));
    }

    /// <summary>The dealer looks below the card. Its shadow would stay behind on the cloth, so it goes for that time.</summary>
    public void Peek()
    {
        animator.SetTrigger(CardMotions.Peek);
        BlobShadow.Active = false;
        StartRoutine(Later(CardMotions.PeekTime, () =>
        {
            Peeked?.Invoke(this);
            BlobShadow.Active = true;
        }));
    }

    static IEnumerator<Wait?> Later(float seconds, Action call)
    {
        yield return Wait.Seconds(seconds);
        call();
    }
}
