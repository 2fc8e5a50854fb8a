/*
 * Builds the level-up screen. Build lays out the parts, hands them to ScreenMotions.Moving with
 * the clip from Come, and adds a way to skip to the end of that clip. The clip finds its targets
 * by object name, so the names given in Build and Chips must match those in Come. Each part has a
 * CanvasGroup of its own, so Come can fade it apart from the others.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>A moment without a frame: the medal, the words, the chips and the button arrive one after the other.</summary>
static class LevelUpRewardScreenTemplate
{
    /// <summary>Where a lower window has no room for everything, all of it stands smaller.</summary>
    const float Height = 880;

    /// <summary>
    /// Face is replaced by a copy that differs only in Value, so the rest of the look survives each
    /// step.
    /// </summary>
    static readonly Animated<float> Value = Animated.Number<ControlSkin>(
        static skin => skin.Face.Value, static (skin, value) => skin.Face = skin.Face with { Value = value });

    public static SceneObject Build(Style style)
    {
        var screen = new LevelUpRewardScreen { Transparent = true, sfxCommonLevelUp = GameSounds.Player("level-up") };
        var claim = style.PrimaryButton("Claim", "");
        claim.Get<Button>()!.Clicked += screen.OnClickClaim;
        var parts = Flat.New("Parts", new Zoomed { LeastHeight = Height }).Filling().With(
            Part("Pool", 690, 840, 500, Controls.New("Dark", style.Looks.Pool)),
            Part("Rays", 250, 1200, 1200, Controls.New("Light", Gleams.Rays)),
            Part("Medal", 234, 320, 320, Controls.New("Level", Medal.Look(style)), Controls.New("Gleam", Gleams.OverMedal)),
            Part("Words", 512, 640, 110, Controls.New("Title", style.Looks.Display, new() { Text = "Text/LevelUp_Title" }))
                .With(style.Rule().At(Flat.Bottom, 0, -19, 460, 12)),
            Part("Reward", 662, 640, 140)
                .With(style.Quiet.Label("Text/LevelUp_Reward", TextAlign.Middle).Stretched(Flat.Top, 18, 36), Chips(style)),
            Flat.New("Buttons", new CanvasGroup()).InWide(Flat.Bottom, 0, 130, 360, 92).InTall(Flat.Bottom, 0, 22, 360, 92).With(claim.Filling()));
        // Moving creates the Shield that is looked up below, so it has to run first. The Idle
        // state hides the Shield again, which lets clicks through to the button.
        var made = Flat.New("LevelUpReward", screen, screen.sfxCommonLevelUp).Filling().With(style.Veil(), parts)
            .Moving(Come(), ScreenMotions.FadingOut(style.PopupGoes));
        // Come calls PlayHapticLevelUp by name, and this component has that method.
        made.Add(new HapticFeedbackEngineEventAdaptor(HapticFeedbackProvider.Shared));

        // A click before the button is there jumps to the end, and presses nothing.
        var shield = made.Find(ScreenMotions.Shield)!.Add<Button>();
        shield.Clicked += () => NavigationScreen.FinishAnimations(made);
        return made;
    }

    /// <summary>A part that fades in by itself, its middle that far below the upper edge.</summary>
    static SceneObject Part(string name, float below, float width, float height, params ReadOnlySpan<SceneObject> content)
    {
        // Only what is passed in here is stretched. The rule and the chips are added later with
        // With and keep their own places.
        foreach (var shown in content) shown.Filling();
        // For the medal this gives 160 - 234 = -74, an upper edge 74 below the top. The rays get
        // 600 - 250 = 350 and reach beyond it.
        return Flat.New(name, new CanvasGroup()).At(Flat.Top, 0, (height / 2) - below, width, height).With(content);
    }

    static SceneObject Chips(Style style)
    {
        var chips = style.Amount("Chips", "").At(Flat.Bottom, 0, 0, 640, 76);
        chips.Add(new CountedReward());
        return chips;
    }

    static Clip Come()
    {
        // The length equals the latest key, the end of the chips' count at 1.24, so a longer step
        // needs a longer clip. The haptic call at 0.42 falls on the moment when the medal reaches
        // its full size.
        var clip = new Clip("Come", 1.24f)
            .Change(ScreenMotions.Alpha, Keys.From(0f).To(0.25f, 1))
            .Scale(Keys.From(new Vector3(1.25f)).HoldTo(0.1f).To(0.42f, Vector3.One), on: "Level")
            .Call(0.42f, nameof(HapticFeedbackEngineEventAdaptor.PlayHapticLevelUp))
            .Change(Value, Keys.From(0f).HoldTo(0.46f).To(1.11f, 1, Ease.Linear), on: "Gleam")
            .Change(CountedReward.Counted, Keys.From(0f).HoldTo(0.64f).To(1.24f, 1), on: "Chips");
        Fade("Medal", 0.1f, 0.28f);
        Fade("Rays", 0.38f, 0.88f);
        Fade("Pool", 0.5f, 0.8f);
        Fade("Words", 0.48f, 0.78f);
        Fade("Reward", 0.62f, 0.82f);
        Fade("Buttons", 0.9f, 1.14f);
        return clip;

        void Fade(string part, float from, float to) =>
            clip.Change(ScreenMotions.Alpha, Keys.From(0f).HoldTo(from).To(to, 1), on: part);
    }
}
