using Engine;

namespace Blackjack;

/// <summary>Where things stand on the table, and where they come from and go to.</summary>
public sealed record TablePlaces
{
    public required Transform DealerHandPivot { get; init; }

    /// <summary>Dealt cards come out here.</summary>
    public required Transform ShoePivot { get; init; }

    /// <summary>Shuffled cards go in here.</summary>
    public required Transform ShoeShufflePivot { get; init; }

    /// <summary>The first hand's place, and that of the hand which a split makes.</summary>
    public required IReadOnlyList<Transform> PlayerHandsPivots { get; init; }

    public required Transform PlayerHandsParent { get; init; }

    /// <summary>Where the parent of the hands stands after a split.</summary>
    public required Transform PortraitPlayerHandsSplitPosition { get; init; }

    public required Transform LandscapePlayerHandsSplitPosition { get; init; }

    /// <summary>Keeps the hands there when the window turns. Off until a split.</summary>
    public required LocalPositionOrientationTweaks SplitTweaks { get; init; }

    /// <summary>Just outside the picture, behind the dealer.</summary>
    public required Transform DealerChipsPivot { get; init; }

    /// <summary>Just outside the picture, before the player.</summary>
    public required Transform PlayerChipsPivot { get; init; }

    public required Transform InsuranceChipsPivot { get; init; }

    public required Transform YellowCard { get; init; }

    /// <summary>Beside the discard pile.</summary>
    public required Transform YellowCardOnTablePivot { get; init; }

    /// <summary>The rules that are printed on the cloth.</summary>
    public required TableDecalView DecalView { get; init; }

    public required DiscardPile DiscardPile { get; init; }

    public required Shuffler Shuffler { get; init; }

    /// <summary>The cards in the shoe that are gone while they are shuffled.</summary>
    public required IReadOnlyList<SceneObject> ShoeCardsObjects { get; init; }
}
