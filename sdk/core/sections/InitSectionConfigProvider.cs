using Engine;
using KestRune;
using KestRune.GameServer;

namespace Kestrune.Configs;

/// <summary>
/// A file of settings whose address the game server names. It is fetched when the address changes; until then the last one
/// holds, and before the first one that of the default address.
/// </summary>
public sealed class InitSectionConfigProvider<T> : IConfigProvider<T>, IDisposable
    where T : class
{
    readonly GameServerClient server = SDKCore.GameServer;
    readonly string sectionName;
    readonly string defaultUrl;
    readonly string prefsKey;
    T? config;
    string? loadedUrl;

    public InitSectionConfigProvider(string sectionName, string defaultUrl)
    {
        this.sectionName = sectionName;
        this.defaultUrl = defaultUrl;
        prefsKey = "KRN_InitSectionConfigProvider_" + sectionName;
        server.InitCallCompleted += OnInitCallCompleted;
    }

    public event Action? ConfigUpdated;

    public string CurrentUrl => RunningGame.Current.Settings.GetText(prefsKey, defaultUrl);

    public T? Config
    {
        get
        {
            if (CurrentUrl == loadedUrl) return config;
            loadedUrl = CurrentUrl;
            return config = JSON.DeserializeFromFile<T?>(FileDownloader.Instance.LocalFilenameForUrl(loadedUrl), null);
        }
    }

    public void Dispose() => server.InitCallCompleted -= OnInitCallCompleted;

    void OnInitCallCompleted(InitCallResponse response) => Update(response.ConfigUrl(sectionName)).Forget();

    async Task Update(string? url)
    {
        // A file that got lost or spoilt is fetched again from the same address. Another provider of this section may
        // have stored the new address already, so what counts is the one that this provider has read.
        if (url == null || (url == (loadedUrl ?? CurrentUrl) && Config != null)) return;
        if (await FileDownloader.Instance.DownloadServedFile(url) is not { } path) return;
        if (JSON.DeserializeFromFile<T?>(path, null) is not { } record) return;

        config = record;
        loadedUrl = url;
        RunningGame.Current.Settings.SetText(prefsKey, url);
        ConfigUpdated?.Invoke();
    }
}
