using System.Numerics;
using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>A pile of chips with one label. It counts every chip it was given, and shows only the newest, so that a large bet is no tower.</summary>
public sealed class ChipStack : Component
{
    /// <summary>From one chip of a pile to the next, in metres.</summary>
    public const float ChipHeight = 0.0037525f;

    const float BetweenFalls = 0.04f;
    const float LooseX = 0.0035f;
    const float LooseZ = 0.0015f;
    const int LooseDegrees = 5;

    readonly List<Chip> chips = [];
    readonly Queue<Chip> chipsQueue = new();
    readonly MeshRenderer blobShadow;
    readonly ValueLabel valueLabel;

    // The tweens of chips that are still falling, so that they can be redirected when their pile moves.
    [StartsFresh]
    readonly Dictionary<Chip, Tween<Vector3>> falling = [];

    public ChipStack(MeshRenderer blobShadow, ValueLabel valueLabel)
    {
        this.blobShadow = blobShadow;
        this.valueLabel = valueLabel;
    }

    public int MaxNumberOfChips { get; set; } = 20;

    public float ChipsSpawnHeight { get; set; } = 0.075f;

    public float ChipsFallTime { get; set; } = 0.175f;

    public float TextWidthSplit { get; set; } = 3.5f;

    public float TextWidthDouble { get; set; } = 1.8f;

    public float TextWidthInsurance { get; set; } = 1.8f;

    /// <summary>All of them, the smallest first.</summary>
    public IReadOnlyList<Chip> Chips => chips;

    public void AddChip(Chip chip, bool animated)
    {
        var below = Math.Min(chipsQueue.Count, MaxNumberOfChips);
        var height = below * ChipHeight;
        var place = new Vector3(Game.Chance.Between(-LooseX, LooseX), height, Game.Chance.Between(-LooseZ, LooseZ));
        chip.Transform.SetParent(Transform);
        chip.Transform.Rotation = Turn.Degrees(0, Game.Chance.Int(-LooseDegrees, LooseDegrees), 0);
        if (animated)
        {
            chip.Transform.LocalPosition = new(0, height + ChipsSpawnHeight, 0);
            chip.Object.Active = false;
            Take(chip);
            if (below == 0) AwaitFirstChip();

            // A whole bet is let go chip by chip, and lies before the first cards do.
            falling[chip] = chip.MoveLocal(place, ChipsFallTime, Ease.InCubic)
                .After(Math.Min(falling.Count, MaxNumberOfChips) * BetweenFalls)
                .Started(() => chip.Object.Active = true)
                .Then(() =>
                {
                    falling.Remove(chip);
                    valueLabel.Shown = true;
                    SoundContainer.ChipLands(on: below);
                    HideSurplusSoon();
                });
        }
        else
        {
            chip.Transform.LocalPosition = place;
            Take(chip);
            HideSurplusSoon();
        }
    }

    public void Clear()
    {
        foreach (var chip in chips) chip.Object.Destroy();
        chips.Clear();
        chipsQueue.Clear();
        falling.Clear();
        UpdateValue();
    }

    public void UpdateValue()
    {
        var value = chips.Sum(chip => chip.Value);
        valueLabel.Text = value > 0 ? value.GetDelimiterFormattedNumber() : "";
        blobShadow.Object.Active = value > 0;
    }

    /// <summary>Shows a number that is not the sum of the chips, until the next chip comes.</summary>
    public void SetCustomValue(long value) => valueLabel.Text = value.GetDelimiterFormattedNumber();

    public void DisableValueDisplaying() => valueLabel.Shown = false;

    /// <summary>The routine ends when no more than that many chips are shown.</summary>
    public Routine SetMaxNumberOfChips(int count)
    {
        MaxNumberOfChips = count;
        return StartRoutine(HideSurplus());
    }

    public void SetTextLabelSplit() => valueLabel.FitTo(TextWidthSplit);

    public void SetTextLabelDouble() => valueLabel.FitTo(TextWidthDouble);

    public void SetTextLabelInsurance() => valueLabel.FitTo(TextWidthInsurance);

    void Take(Chip chip)
    {
        chip.ShadowEnabled = false;
        chipsQueue.Enqueue(chip);

        // Behind those of the same value, so that equal chips keep their order.
        var place = chips.FindIndex(other => other.Value > chip.Value);
        chips.Insert(place < 0 ? chips.Count : place, chip);
        UpdateValue();
    }

    /// <summary>The chip's shadow gathers as it comes down; only then is there a bet to count.</summary>
    void AwaitFirstChip()
    {
        valueLabel.Shown = false;
        blobShadow.Fade(blobShadow.SharedMaterials[0].Tint.W, ChipsFallTime, Ease.InCubic).From(0);
        blobShadow.ScaleTo(1, ChipsFallTime, Ease.InCubic).From(new(1.5f));
    }

    // A stack that is switched off cannot run a routine, and nobody sees it.
    void HideSurplusSoon()
    {
        if (Object.ActiveInTree) StartRoutine(HideSurplus());
    }

    IEnumerator<Wait?> HideSurplus()
    {
        yield return null;
        while (chipsQueue.Count - falling.Count > MaxNumberOfChips)
        {
            var oldest = chipsQueue.Dequeue();
            if (!oldest.Exists()) continue;
            oldest.Object.Active = false;
            Restack();
        }
    }

    void Restack()
    {
        var height = 0f;
        foreach (var chip in chipsQueue)
        {
            if (falling.TryGetValue(chip, out var fall)) fall.Retarget(fall.To with { Y = height });
            else chip.Transform.LocalPosition = chip.Transform.LocalPosition with { Y = height };
            height += ChipHeight;
        }
    }
}
