namespace KestRune.UI;

public interface IListView<TCell, TModel>
    where TCell : ListViewCell<TModel>
{
    IReadOnlyList<TCell> Cells { get; }

    void SetItems(IReadOnlyList<TModel> items);

    void RefreshItems(IReadOnlyList<TModel> items);

    void RefreshItems();
}
