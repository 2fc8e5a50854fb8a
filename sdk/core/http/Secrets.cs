using System.Text.RegularExpressions;

namespace KestRune.Network;

/// <summary>Keeps tokens, receipts and advertising ids out of the log.</summary>
public static partial class Secrets
{
    /// <summary>Masks the secrets in a JSON text, even a broken one.</summary>
    public static string HideInJson(string json) => JsonSecret().Replace(json, "$1\"***\"");

    /// <summary>Masks the secrets in the query of an address.</summary>
    public static string HideInAddress(string address) => QuerySecret().Replace(address, "$1***");

    // Of a secret that is no plain value, everything that follows is hidden, since its end is not easy to find.
    [GeneratedRegex(
        """("(?:token|push_token|intent_jwt|chest_jwt|buyeruid|bid_token|bid_payload|ifa|idfa)"\s*:\s*)(?:"(?:\\.|[^"\\])*"?|[\[{].*|[^\s,}\]]+)""",
        RegexOptions.Singleline)]
    private static partial Regex JsonSecret();

    [GeneratedRegex("([?&](?:token|push_token|intent_jwt|chest_jwt)=)[^&#]*")]
    private static partial Regex QuerySecret();
}
