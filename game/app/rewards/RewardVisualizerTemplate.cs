/*
 * Builds the scene object that shows rewards: a RewardVisualizer, four pivots and one template
 * group. RewardVisualizer copies the group to a pivot for each show, RewardedChipsGroup puts chips
 * on its anchors, and ChipRain drops them. The clip then carries the group away and calls methods
 * by name on its components.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Where rewards land on the cloth, between the dealer's cards and the bet, and how they come and go.</summary>
static class RewardVisualizerTemplate
{
    /// <summary>
    /// Leaves time for the slowest landing. By ChipRain's delays, the 20th chip of the sixth pile
    /// starts after 19 × 0.022 + 5 × 0.04 = 0.618 s and lands 0.18 s later, at about 0.8 s.
    /// </summary>
    const float BeforeLeaving = 1.15f;
    /// <summary>
    /// The clip's last call comes now and destroys the group. RewardVisualizer.ShowPiles waits for
    /// that, so without the call it would not end.
    /// </summary>
    const float Length = 1.55f;

    /// <summary>The largest chips stand at the back. In metres, as everything on the table.</summary>
    static readonly Vector2[] Piles =
        [new(0, -0.036f), new(-0.022f, 0), new(0.022f, 0), new(0.044f, -0.036f), new(-0.044f, -0.036f), new(0, 0.036f)];

    public static SceneObject Build(Style style)
    {
        var (single, challenge) = (Pivot("Single", new(0, 0, -0.05f)), Pivot("Challenge", new(0, 0, -0.05f)));
        var (left, right) = (Pivot("Left", new(-0.072f, 0, -0.05f)), Pivot("Right", new(0.072f, 0, -0.05f)));
        var visualizer = new RewardVisualizer
        {
            template = Group(style),
            regularGameRewardPivot = single.Transform,
            regularGameDoubleRewardPivots = [left.Transform, right.Transform],
            dailyChallengeRewardPivot = challenge.Transform,
            delayBefore = 0.15f,
        };
        return new SceneObject("Rewards", visualizer).With(single, left, right, challenge);
    }

    static SceneObject Group(Style style)
    {
        // A stack may be HighestStack chips high and takes one anchor per chip, so both must use
        // the same number.
        var piles = Piles.Select(static place => Pivot("Pile", new(place.X, 0, place.Y)).With(
            [.. Enumerable.Range(0, RewardStacks.HighestStack).Select(Anchor)])).ToArray();
        var sign = new SceneObject("Sign", new Text3D(style.Level) { Text = "2×", LetterSize = 0.03f, Color = style.Accent, DrawingLayer = 4 });
        // The tilt belongs to the sign, because Enable2xVisual overwrites the rotation of its
        // parent, Doubled.
        sign.Transform.LocalRotation = Turn.Degrees(-50, 0, 0);
        var doubled = new SceneObject("Doubled").With(sign);

        // They leave towards the balance, in the upper left corner of the window.
        var motion = new Clip("Reward", Length)
            .Move(Keys.From(Vector3.Zero).HoldTo(BeforeLeaving).To(Length, new(-0.17f, 0.13f, -0.07f), Ease.In))
            .Scale(Keys.From(Vector3.One).HoldTo(BeforeLeaving).To(Length, new(0.05f), Ease.In))
            .Call(BeforeLeaving, nameof(ChipRain.OnLeaving))
            .Call(Length, nameof(RewardedChipsGroup.OnRewardedChipsGroupAnimationComplete));
        var group = new RewardedChipsGroup
        {
            yRotationRandom = 12,
            ChipStacks = [.. piles.Select(static pile => pile.Transform)],
            x2Visual = doubled,
            x2VisualOffset = new(0, 0.03f, 0.095f),
        };
        var leaving = GameSounds.Player("chips-fly");
        return new SceneObject("RewardedChips", group, leaving, new ChipRain(leaving), new ClipPlayer(motion))
            .With(piles).With(doubled);
    }

    /// <summary>Nobody stacks chips quite straight.</summary>
    static SceneObject Anchor(int index)
    {
        // Sines of the index give each height its own small shift, at most 1 mm sideways, and the
        // same one in every pile. Index 0 stays exactly in place.
        var anchor = Pivot("Anchor", new(0.001f * MathF.Sin(index * 5), index * ChipStack.ChipHeight, 0.0007f * MathF.Sin(index * 3)));
        anchor.Transform.LocalRotation = Turn.Degrees(0, 14 * MathF.Sin(index * 2.2f), 0);
        return anchor;
    }

    static SceneObject Pivot(string name, Vector3 place)
    {
        var pivot = new SceneObject(name);
        pivot.Transform.LocalPosition = place;
        return pivot;
    }
}
