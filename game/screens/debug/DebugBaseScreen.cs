using KestRune.UI;
using KestRune.UI.DebugElements;

namespace Blackjack;

/// <summary>A developer screen that is a title and a list of rows.</summary>
public abstract class DebugBaseScreen : UIScreen<EmptyIntent>
{
    public SimpleListView<ElementView, IElementModel> debugOptions = null!;
    public Engine.IShowsText title = null!;

    protected abstract string Title { get; }

    protected abstract List<IElementModel> GetDebugListModel();

    protected override void OnScreenLoading()
    {
        Refresh();
        title.Text = Title;
    }

    protected void Refresh() => debugOptions.SetItems(GetDebugListModel());

    /// <summary>A button that refreshes the rows after its work.</summary>
    protected Button RefreshingButton(string caption, Action click) => DebugRow.Button(caption, () =>
    {
        click();
        Refresh();
    });
}
