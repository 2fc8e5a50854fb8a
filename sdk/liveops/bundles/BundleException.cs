namespace KestRune.LiveOps;

/// <summary>Says in one line why a bundle is not used.</summary>
public sealed class BundleException(string url, string reason) : Exception(OneLine($"[KRNLiveOps][AssetBundles] {url} is refused: {reason}"))
{
    const int LongestLine = 500;

    // The reason may quote the bundle.
    static string OneLine(string text) => string.Concat(text.Take(LongestLine).Select(letter => char.IsControl(letter) ? ' ' : letter));
}
