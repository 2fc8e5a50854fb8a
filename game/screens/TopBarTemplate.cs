/*
 * Builds the bar once with two sets of places, InWide and InTall, and lets WideFrom tell from
 * which room on the wide set applies. A control that is moved needs both places checked.
 */
using Engine;

namespace Blackjack;

/// <summary>The strip above the table: the way out, the balance, the level and what else there is to do.</summary>
static class TopBarTemplate
{
    public static SceneObject Build(Style style)
    {
        var bar = Flat.New("TopBar").Filling().With(
            Controls.New("Shade", style.Looks.Shade, new() { On = true, Value = 0.3f }).Stretched(Flat.Top, 0, 170),
            style.IconButton("Lobby", "lobby").InWide(Flat.TopLeft, 28, -22, 68, 68).InTall(Flat.TopLeft, 28, -30, 92, 92),
            style.Balance("AddCoins").InWide(Flat.TopLeft, 108, -22, 300, 68).InTall(Flat.TopLeft, 134, -30, 402, 92),
            style.LevelBar("Level").InWide(Flat.Top, 0, -22, 420, 68).InTall(Flat.Top, 0, -138, 844, 56),
            InThirdPlace(style.IconButton("Quests", "quest").WithDot(style)),
            InThirdPlace(style.IconButton("LockedQuests", "lock")),
            style.IconButton("DailyChallenge", "daily").InWide(Flat.TopRight, -108, -22, 68, 68).InTall(Flat.TopRight, -134, -30, 92, 92),
            style.IconButton("Settings", "gear").InWide(Flat.TopRight, -28, -22, 68, 68).InTall(Flat.TopRight, -28, -30, 92, 92),
            style.IconButton("AdsRemoval", "noads").InWide(Flat.TopRight, -28, -102, 68, 68).InTall(Flat.TopRight, -28, -210, 92, 92));
        // LockedQuests shares its place with Quests, so it starts hidden or the two would overlap.
        foreach (var name in new[] { "LockedQuests", "AdsRemoval" }) bar.Find(name)!.Active = false;
        return bar.WideFrom(GameScreenTemplate.RoomForWideRows);
    }

    /// <summary>
    /// The third place from the right follows from the other two: 28 + 68 + 12 = 108, then 108 + 68
    /// + 12 = 188. In the tall layout the gap is 14: 28, 134, 240.
    /// </summary>
    static SceneObject InThirdPlace(SceneObject button) =>
        button.InWide(Flat.TopRight, -188, -22, 68, 68).InTall(Flat.TopRight, -240, -30, 92, 92);
}
