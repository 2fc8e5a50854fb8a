using Engine;

namespace Blackjack;

static class LevelUpRewardScreenTemplate
{
    public static SceneObject Build(Style style) =>
        Flat.New("LevelUpReward", new LevelUpRewardScreen { Transparent = true }).Filling().With(
                style.Popup("Text/LevelUp_Title", "",
                    Controls.New("Level", style.Looks.Display),
                    style.Amount("Reward", ""),
                    style.PrimaryButton("Claim", "Text/LevelUp_Claim")))
            .MovingAsPopup(style);
}
