/*
 * Builds a mailto address from the non-empty fields, percent-encoded and joined by "&", and has
 * the device open it: subject "Hi there" without a body gives "?subject=Hi%20there".
 */
using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>Starts a letter in the player's own mail program.</summary>
public static class EmailHelper
{
    public static void SendEmail(string address, string? subject, string? body)
    {
        var fields = new[] { ("subject", subject), ("body", body) }
            .Where(field => !string.IsNullOrEmpty(field.Item2))
            .Select(field => $"{field.Item1}={EscapeURL(field.Item2!)}");
        var query = string.Join('&', fields);
        RunningGame.Current.Device.OpenAddress($"mailto:{address}{(query == "" ? "" : "?")}{query}");
    }

    public static string EscapeURL(string text) => Uri.EscapeDataString(text);
}
