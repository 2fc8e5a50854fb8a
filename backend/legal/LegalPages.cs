using System.Text;

namespace Backend;

/// <summary>The terms and the privacy policy of a game that is played on one machine, for the player's browser.</summary>
static class LegalPages
{
    public static void AddTo(Endpoints endpoints)
    {
        foreach (var page in new[] { "terms", "privacy" })
        {
            endpoints.Get($"/blackjack/{page}", () => Page(page));
        }
    }

    static ServerAnswer Page(string name) =>
        new(200, Encoding.UTF8.GetBytes(Published.Text($"{name}.html"))) { ContentType = "text/html; charset=utf-8" };
}
