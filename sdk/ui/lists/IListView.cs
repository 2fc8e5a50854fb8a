namespace KestRune.UI;

/// <summary>A list that shows each item in a cell.</summary>
public interface IListView<TCell, TModel>
    where TCell : ListViewCell<TModel>
{
    IReadOnlyList<TCell> Cells { get; }

    void SetItems(IReadOnlyList<TModel> items);

    void RefreshItems(IReadOnlyList<TModel> items);

    void RefreshItems();
}
