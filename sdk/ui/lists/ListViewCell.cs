namespace KestRune.UI;

/// <inheritdoc/>
public abstract class ListViewCell<T> : ListViewCellBase
{
    /// <summary>Null while nothing was given.</summary>
    protected new T? Model => base.Model is T model ? model : default;

    public void SetModel(int index, T model) => SetModel(index, (object?)model);
}
