namespace Engine;

/// <summary>Shows a mesh where its object is.</summary>
public sealed class MeshRenderer : Component
{
    Material? own;

    public MeshRenderer(Mesh mesh, params ReadOnlySpan<Material> materials)
    {
        Mesh = mesh;
        SharedMaterials = materials.ToArray();
    }

    public Mesh Mesh { get; set; }

    /// <summary>Used by everything that was given the same ones. A mesh is drawn with the first; a whole model keeps all that it is made of.</summary>
    public Material[] SharedMaterials { get; set; }

    /// <summary>This renderer's own material: changing it changes nothing else.</summary>
    public Material Material => own ??= SharedMaterials[0].Copy();

    /// <summary>What it is drawn with now, without making a copy.</summary>
    public Material Shown => own ?? SharedMaterials[0];
}
