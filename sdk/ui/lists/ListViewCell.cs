namespace KestRune.UI;

/// <inheritdoc/>
public abstract class ListViewCell<T> : ListViewCellBase
{
    /// <summary>None while nothing was given.</summary>
    protected new T? Model => (T?)base.Model;

    public void SetModel(int index, T model) => SetModel(index, (object?)model);
}
