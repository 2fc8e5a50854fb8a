using Engine;

namespace KestRune.UI;

/// <summary>One row or tile of a list, which redraws itself when it is given its item.</summary>
public abstract class ListViewCellBase : Component
{
    protected int Index;

    protected object? Model;

    /// <summary>True while the cell takes its first item.</summary>
    protected bool InitialModelUpdate { get; private set; } = true;

    public void SetModel(int index, object? model)
    {
        Index = index;
        Model = model;
        ModelUpdated();
        InitialModelUpdate = false;
    }

    protected virtual void ModelUpdated()
    {
    }
}
