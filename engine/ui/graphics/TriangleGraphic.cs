namespace Engine;

/// <summary>Shows triangles that it makes itself, such as the particles of an effect.</summary>
public abstract class TriangleGraphic : Graphic
{
    [StartsFresh]
    FlatTriangles? triangles;
    bool filled;

    protected TriangleGraphic() => Touchable = false;

    /// <summary>Without a texture the corners' plain colours are shown.</summary>
    public virtual Texture? MainTexture => null;

    /// <summary>Triangles may lie anywhere, so they are drawn wherever the element is.</summary>
    protected internal override float Reach => float.PositiveInfinity;

    /// <summary>Asks for a new fill before the next drawing.</summary>
    public void SetVerticesDirty() => filled = false;

    /// <summary>Makes the triangles anew, or changes those of the last fill.</summary>
    protected abstract void OnPopulateMesh(FlatTriangles builder);

    protected internal override void Draw(FlatDrawing drawing)
    {
        if (triangles == null || !filled)
        {
            triangles ??= new();
            filled = true;
            OnPopulateMesh(triangles);
        }

        if (triangles.Indices.IsEmpty) return;
        drawing.Add(drawing.Start with { Kind = FlatKind.Triangles, Texture = MainTexture, Triangles = triangles });
    }
}
