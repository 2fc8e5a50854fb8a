namespace Engine;

/// <summary>Shows a model where its object is: one mesh, or several parts with a material each.</summary>
public sealed class MeshRenderer : Visible
{
    Material? own;

    public MeshRenderer(Mesh mesh, Material material)
        : this([mesh], [material])
    {
    }

    public MeshRenderer(Mesh[] parts, Material[] materials)
    {
        Parts = parts;
        SharedMaterials = materials;
    }

    public Mesh[] Parts { get; set; }

    /// <summary>One for each part. Other renderers may use the same ones.</summary>
    public Material[] SharedMaterials { get; set; }

    /// <summary>This renderer's own material for its first part: changing it changes nothing else.</summary>
    public Material Material => own = own?.Owner == this ? own : (own ?? SharedMaterials[0]).Copy(owner: this);

    /// <summary>What a part is drawn with now.</summary>
    public Material Shown(int part) => part == 0 && own != null ? own : SharedMaterials[part];

    protected override void OnCreated()
    {
        // A copied renderer starts with the original's own material, and needs a copy of it.
        if (own != null && own.Owner != this) own = own.Copy(owner: this);
    }

    protected internal override void Show(CameraView view)
    {
        for (var i = 0; i < Parts.Length; i++) view.Add(Parts[i], Shown(i), Transform.World);
    }
}
