/*
 * Holds one chip in a slot of the scrolling row, passes its value on when the button is clicked,
 * and ticks as the slot crosses the middle. SetChip has to come before a click that has a
 * subscriber, as Chip starts out null.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>One chip of the row to choose from.</summary>
public sealed class ChipElement : Component
{
    public const string ChipLayer = "ScrollingChips";

    /// <summary>In units of a wide window.</summary>
    public const float ChipSize = 120;

    readonly Transform chipContainer;
    readonly SceneObject arrowObject;
    readonly SoundEffectPlayer soundEffectPlayer;
    bool? toTheRight;

    public ChipElement(Button button, Transform chipContainer, SceneObject arrowObject, SoundEffectPlayer soundEffectPlayer)
    {
        this.chipContainer = chipContainer;
        this.arrowObject = arrowObject;
        this.soundEffectPlayer = soundEffectPlayer;
        button.Clicked += OnClickChip;
    }

    public event Action<long>? Clicked;

    public Chip Chip { get; private set; } = null!;

    public void SetChip(Chip chip)
    {
        Chip = chip;
        chip.Transform.SetLayer(ChipLayer);
        chip.Transform.SetParent(chipContainer, keepPlace: false);
        chip.Transform.LocalPosition = Vector3.Zero;
        chip.Transform.LocalRotation = Quaternion.Identity;
        chip.Transform.LocalScale = Vector3.One;
    }

    public void SetSize(float width, float zoom)
    {
        Object.Place().SizeDelta = new(width, ChipSize * zoom);
        // Brings the chip's diameter, twice its radius, to the height of the slot: 120 at zoom 1.
        // The width leaves the chip's scale alone.
        chipContainer.LocalScale = new(ChipSize * zoom / (2 * ChipModel.Radius));
    }

    public void SetVisible(bool visible) => Object.Active = visible;

    public void SetArrowVisibility(bool visible) => arrowObject.Active = visible;

    public void OnClickChip() => Clicked?.Invoke(Chip.Value);

    public void PlaySound() => soundEffectPlayer.Play();

    /// <summary>
    /// Forgets the side, so that a slot that changed sides while it was off does not tick on its
    /// return.
    /// </summary>
    protected override void OnEnabled() => toTheRight = null;

    /// <summary>Ticks when it is scrolled across the middle of the window; not when it is first seen on one side.</summary>
    protected override void OnFixedStep()
    {
        var x = Transform.Position.X;
        // Null equals neither side, so the first look only records one. From x = -0.2 to 0.1 the
        // stored false meets true, and it ticks; exactly 0 leaves the side as it was.
        if (x == 0 || toTheRight == x > 0) return;
        if (toTheRight != null) PlaySound();
        toTheRight = x > 0;
    }
}
