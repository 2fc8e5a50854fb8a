using KestRune.UI;

namespace Blackjack;

/// <summary>Stands in for the shop while there is no connection.</summary>
public sealed class ShopOfflineScreen : UIScreen<EmptyIntent>
{
    public void OnClickOk() => Close();
}
