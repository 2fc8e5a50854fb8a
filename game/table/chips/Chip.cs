using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>One chip with its value printed on it.</summary>
public sealed class Chip : Component
{
    readonly MeshRenderer label;
    readonly SceneObject blobShadow;
    readonly ChipModel model;
    readonly int look;
    long value;

    public Chip(MeshRenderer label, SceneObject blobShadow, ChipModel model, int look)
    {
        this.label = label;
        this.blobShadow = blobShadow;
        this.model = model;
        this.look = look;
    }

    public long Value
    {
        get => value;
        set
        {
            this.value = value;
            label.SharedMaterials = [model.Material(look, value)];
        }
    }

    /// <summary>A chip in a stack has none of its own.</summary>
    public bool ShadowEnabled
    {
        get => blobShadow.ActiveInTree;
        set => blobShadow.Active = value;
    }
}
