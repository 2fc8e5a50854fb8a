using Engine;

namespace KestRune.UI;

/// <summary>A plain list: one living cell for each item, in the order of the items.</summary>
[PartOfOwner]
public class SimpleListView<TCell, TModel> : IListView<TCell, TModel>
    where TCell : ListViewCell<TModel>
{
    protected readonly Transform content;
    protected readonly SceneObject cellTemplate;
    protected readonly List<TCell> cells = [];
    protected IReadOnlyList<TModel> items = [];

    /// <param name="content">Everything below it is taken away when the list is filled anew.</param>
    /// <param name="cellTemplate">Copied for each item.</param>
    public SimpleListView(Transform content, SceneObject cellTemplate)
    {
        this.content = content;
        this.cellTemplate = cellTemplate;
    }

    public Transform Content => content;

    public virtual IReadOnlyList<TCell> Cells => cells;

    public void Clear()
    {
        for (var i = content.Children.Count - 1; i >= 0; i--) content.Children[i].Object.Destroy();
        cells.Clear();
    }

    public virtual void SetItems(IReadOnlyList<TModel> items)
    {
        Clear();
        this.items = items;
        for (var i = 0; i < items.Count; i++)
        {
            var cell = CreateCell();
            cell.SetModel(i, items[i]);
            cells.Add(cell);
        }
    }

    /// <summary>For as many items as there are cells: nothing is made or taken away.</summary>
    public virtual void RefreshItems(IReadOnlyList<TModel> items)
    {
        this.items = items;
        RefreshItems();
    }

    public virtual void RefreshItems()
    {
        for (var i = 0; i < items.Count; i++) cells[i].SetModel(i, items[i]);
    }

    protected virtual TCell CreateCell() => cellTemplate.Copy(content).Get<TCell>()!;
}
