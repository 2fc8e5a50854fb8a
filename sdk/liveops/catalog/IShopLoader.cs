namespace KestRune.LiveOps;

/// <summary>Brings the user's catalogue up to date.</summary>
public interface IShopLoader
{
    Task LoadShopAsync();
}
