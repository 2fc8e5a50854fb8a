using Engine;
using Kestrune.Logging;
using Kestrune.Platform.Extra;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>The row of chips from which the player builds a bet. Whoever needs a chip of a value gets it here.</summary>
public sealed class ChipsController : SceneSingleton<ChipsController>
{
    /// <summary>At least this many chips are offered, however little the player has.</summary>
    const int MinChipsDisplayed = 5;

    internal const int TierSize = 5;

    const int PowersOfTen = 10;

    readonly ChipSet[] chipSets;
    readonly SceneObject chipElementTemplate;
    readonly FlatTransform contentParent;
    readonly PageView scrollSnap;
    readonly SoundEffectPlayer sfxPlayer;
    readonly List<ChipElement> chipElements = [];
    PlayerProfile playerProfile = null!;
    ChipSet currentChipSet = null!;
    float chipElementWidth = 90;
    float chipZoom = 1;
    bool arrowsAreVisible;

    public ChipsController(
        ChipSet[] chipSets, SceneObject chipElementTemplate, FlatTransform contentParent, PageView scrollSnap, SoundEffectPlayer sfxPlayer)
    {
        this.chipSets = chipSets;
        this.chipElementTemplate = chipElementTemplate;
        this.contentParent = contentParent;
        this.scrollSnap = scrollSnap;
        this.sfxPlayer = sfxPlayer;
    }

    /// <summary>Other chips are offered than before; <see cref="AvailableChips"/> follows.</summary>
    public event Action? ChipsDenominationUpdated;

    /// <summary>A chip was tapped, whether or not the table accepts it.</summary>
    public event Action<long>? ChipClicked;

    public bool ChipsCreated { get; private set; }

    /// <summary>5, 10, 25, 50 and so on up to 25 billion.</summary>
    public long[] ChipValues { get; private set; } = [];

    /// <summary>Those on offer, the smallest first.</summary>
    public Chip[] AvailableChips { get; private set; } = [];

    public bool IsLeftChipsAvailable => scrollSnap.CurrentPage > 0;

    public bool IsRightChipsAvailable => scrollSnap.CurrentPage < LastPage;

    internal static IEnumerable<long> AllValues => Enumerable.Range(0, PowersOfTen)
        .Select(static exponent => (long)Math.Pow(10, exponent)).SelectMany(static power => new[] { 5 * power, 10 * power, 25 * power });

    int LastPage => Math.Max(0, AvailableChips.Length - scrollSnap.VisiblePages);

    static RegularGameTableConfig? TableConfig => GameHost.Current.TableConfig as RegularGameTableConfig;

    long MinChipValue => TableConfig?.MinDenomination ?? ChipValues[0];

    long MaxChipValue => TableConfig?.MaxDenomination ?? ChipValues[^1];

    public void Initialize(PlayerProfile profile, string chipSetName)
    {
        playerProfile = profile;
        currentChipSet = Array.Find(chipSets, set => set.Name == chipSetName) ?? chipSets[0];
        ChipValues = [.. AllValues];
        CreateChips();
        SetupDenominationInternal(initialising: true);
    }

    /// <summary>Offers the chips that suit the table and the player's credit.</summary>
    public void SetupDenomination() => SetupDenominationInternal(initialising: false);

    /// <summary>Sets how much room each chip has in the row, in units, and how large it is.</summary>
    public void SetElementSize(float width, float zoom)
    {
        (chipElementWidth, chipZoom) = (width, zoom);
        foreach (var element in chipElements) element.SetSize(width, zoom);
        FitContent();
    }

    /// <summary>A new chip on the table. The look tells the value wherever the chips have enough looks.</summary>
    public Chip CreateChip(long value)
    {
        var tiers = ChipValues.Length / TierSize;
        var looks = currentChipSet.DynamicChips;
        var least = Array.FindIndex(ChipValues, known => known >= MinChipValue);
        var wanted = Array.IndexOf(ChipValues, value);
        var offset = Math.Clamp((least + looks.Count - ChipValues.Length) / TierSize, 0, tiers - 1);
        var tier = Math.Clamp(((wanted - least) / TierSize) + offset, 0, (looks.Count / TierSize) - 1);
        var chip = looks[(tier * TierSize) + (wanted % TierSize)].Copy().Get<Chip>()!;
        chip.Value = value;
        return chip;
    }

    public void SetArrowsVisibility(bool visible)
    {
        arrowsAreVisible = visible;
        foreach (var element in chipElements) element.SetArrowVisibility(visible);
    }

    /// <summary>Lets all arrows move in step again.</summary>
    public void ResetArrows()
    {
        if (!arrowsAreVisible) return;
        SetArrowsVisibility(false);
        SetArrowsVisibility(true);
    }

    void CreateChips()
    {
        foreach (var value in ChipValues)
        {
            var button = chipElementTemplate.Copy(contentParent);
            button.Name = $"Chip_{value}";
            var element = button.Get<ChipElement>()!;
            element.SetChip(CreateChip(value));
            element.Clicked += Click;
            element.SetSize(chipElementWidth, chipZoom);
            chipElements.Add(element);
        }

        ChipsCreated = true;
    }

    void Click(long value)
    {
        ChipClicked?.Invoke(value);
        sfxPlayer.Play();
        GameHost.Current.TriggerHaptic("screen_button_click");
    }

    void SetupDenominationInternal(bool initialising)
    {
        if (!ChipsCreated)
        {
            Log.Error("[BJ-GAMEPLAY] Trying to setup denominations, but ChipsController was not initialized.");
            return;
        }

        if (!chipElements[0].Exists())
        {
            Log.Error("[BJ-GAMEPLAY] Trying to setup denominations, but ChipsController was destoyed.");
            return;
        }

        var before = chipElements.Count(element => element.Object.Active);
        var cap = Math.Min((long)(playerProfile.Credit * BlackjackConfig.ChipDenominationCreditPercentValue), MaxChipValue);
        var shown = new List<Chip>();
        foreach (var element in chipElements)
        {
            var value = element.Chip.Value;
            var offered = value >= MinChipValue && (value <= cap || shown.Count < MinChipsDisplayed);
            element.SetVisible(offered);
            if (offered) shown.Add(element.Chip);
        }

        if (shown.Count != before || initialising)
        {
            ChipsDenominationUpdated?.Invoke();
            ResetArrows();
        }

        AvailableChips = [.. shown];
        FitContent();

        // Were it still sliding when it comes into view, it would slip away below a hand that reaches for a chip.
        scrollSnap.GoToPage(shown.Count, animated: !initialising && scrollSnap.ActiveAndEnabled);
    }

    void FitContent() => contentParent.SizeDelta = contentParent.SizeDelta with { X = chipElementWidth * AvailableChips.Length };
}
