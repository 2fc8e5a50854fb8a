namespace KestRune.LiveOps;

/// <summary>Asks the server for the catalogue.</summary>
public sealed class LiveOpsShopLoader(IRequestHandler shopRequestHandler) : IShopLoader
{
    public Task LoadShopAsync() => shopRequestHandler.InvokeAsync();
}
