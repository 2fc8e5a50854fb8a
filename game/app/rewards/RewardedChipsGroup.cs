/*
 * Turns an amount into chips standing on the group's piles. RewardVisualizer calls SetupReward
 * right after copying the template; the second pile of a double reward is a copy of the filled
 * first, on which Enable2xVisual shows the sign. The group destroys itself when its animation
 * ends.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>A few piles of chips that show a reward and then leave. The larger the reward is compared with the balance, the more chips.</summary>
public sealed class RewardedChipsGroup : Component
{
    const int PileTurn = 15;

    public int yRotationRandom;

    /// <summary>Each has one child for every chip that it can hold.</summary>
    public required Transform[] ChipStacks;
    public required SceneObject x2Visual;
    public Vector3 x2VisualOffset;

    IEnumerable<Transform> ActivePiles => ChipStacks.Where(static pile => pile.Object.Active);

    public void SetupReward(long reward, int pileCount, int countMult)
    {
        var perPile = reward / pileCount;
        var credit = BlackjackApplication.Instance.PlayerProfile.Credit;
        // A chip stands for one percent of the balance: 500 against a credit of 10,000 asks for 5
        // chips, or 10 when countMult is 2. Without the test, a credit of 0 would divide to
        // infinity and ask for the most chips instead of the fewest.
        var count = credit == 0 ? 0 : Math.Max(1, perPile * 100.0 / credit) * countMult;
        // Saturating keeps a huge ratio at the largest int instead of overflowing; RewardStacks
        // then limits the number it aims for.
        SetupAccurateRewardByChipCount(perPile, int.CreateSaturating(count));
    }

    public void SetupAccurateRewardByChipCount(long reward, int totalChipCount)
    {
        var stacks = RewardStacks.Of(reward, totalChipCount, ChipsController.Instance.ChipValues).ToList();
        for (var i = 0; i < ChipStacks.Length; i++)
        {
            if (i < stacks.Count) Fill(ChipStacks[i], stacks[i]);
            else ChipStacks[i].Object.Active = false;
        }

        var shown = ActivePiles.ToList();
        // Centres the piles in use. Piles at (0, -0.036) and (-0.022, 0) have their middle at
        // (-0.011, -0.018) and move to (0.011, -0.018) and (-0.011, 0.018). With no pile the sum
        // stays zero and nothing is divided.
        var middle = shown.Aggregate(Vector3.Zero, (sum, pile) => sum + (pile.LocalPosition / shown.Count));
        foreach (var pile in shown)
        {
            pile.LocalPosition -= middle;
            pile.LocalRotation = AnyTurn(PileTurn);
        }
    }

    /// <summary>The sign faces the player, however the group is turned.</summary>
    public void Enable2xVisual()
    {
        var depth = ActivePiles.Select(static pile => pile.LocalPosition.Z).DefaultIfEmpty().Min();
        // Undoes the group's own turn, for the offset as well as the rotation: in a group turned
        // by 12 degrees the sign turns by -12.
        var straight = Quaternion.Inverse(Transform.LocalRotation);
        x2Visual.Transform.LocalRotation = straight;
        x2Visual.Transform.LocalPosition = Vector3.Transform((Vector3.UnitZ * depth) + x2VisualOffset, straight);
        x2Visual.Active = true;
    }

    /// <summary>Called at the end of the animation.</summary>
    public void OnRewardedChipsGroupAnimationComplete() => Object.Destroy();

    protected override void OnCreated()
    {
        // Must come before Enable2xVisual, which reads this turn and shows the sign hidden below.
        Transform.LocalRotation = AnyTurn(yRotationRandom);
        x2Visual.Active = false;
    }

    static Quaternion AnyTurn(int degrees) => Turn.Degrees(0, Game.Chance.Int(-degrees, degrees), 0);

    static void Fill(Transform pile, RewardStacks.Stack stack)
    {
        for (var i = 0; i < stack.Size; i++)
        {
            var chip = ChipsController.Instance.CreateChip(stack.Value);
            chip.ShadowEnabled = i == 0;
            // ChipRain takes this parent as the place to land on, so the chip must hang here
            // before ChipRain starts.
            chip.Transform.SetParent(pile.Children[i], keepPlace: false);
        }
    }
}
