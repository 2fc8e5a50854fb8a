using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the pictures and triangles of the canvases. Consecutive items with the same texture are drawn as one batch.</summary>
sealed class FlatPainter(CardTextures textures)
{
    Box? clip;
    Box? limit;
    Vector2 size;

    public void Begin(Vector2 newSize)
    {
        size = newSize;
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, size.X, 0, size.Y, -1, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
    }

    public void End()
    {
        Limit(null);
        Rlgl.DrawRenderBatchActive();
    }

    /// <summary>Confines all drawing to this area until <see cref="End"/>, in addition to any clipping.</summary>
    public void Limit(Box? area)
    {
        limit = area;
        Clip(null);
    }

    /// <summary>Clips all further drawing to this area; null ends the clipping.</summary>
    public void Clip(Box? wanted)
    {
        if (limit is { } outer) wanted = wanted?.Shared(outer) ?? outer;
        if (wanted == clip) return;
        clip = wanted;
        Rlgl.DrawRenderBatchActive();
        if (wanted is not { } box)
        {
            Rlgl.DisableScissorTest();
            return;
        }

        // Keep the pixels that the edge runs through, or a frame that fills its mask would lose a side.
        var inner = box.Grown(-0.01f);
        var (left, bottom) = ((int)MathF.Floor(inner.X), (int)MathF.Floor(inner.Y));
        var (right, top) = ((int)MathF.Ceiling(inner.Right), (int)MathF.Ceiling(inner.Top));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, Math.Max(0, right - left), Math.Max(0, top - bottom));
    }

    public void DrawPicture(in FlatItem item)
    {
        var (topLeft, bottomLeft) = (Corner(item, item.Area.X, item.Area.Top), Corner(item, item.Area.X, item.Area.Y));
        var (topRight, bottomRight) = (Corner(item, item.Area.Right, item.Area.Top), Corner(item, item.Area.Right, item.Area.Y));
        var part = item.Part.Width == 0 ? new Box(0, 0, 1, 1) : item.Part;
        if (FitsPixels(item.Texture, part, bottomLeft, topRight, topLeft))
        {
            // Snap to whole pixels: half a pixel off, a sharp picture blurs.
            var move = new Vector2(MathF.Round(bottomLeft.X), MathF.Round(topLeft.Y)) - new Vector2(bottomLeft.X, topLeft.Y);
            (topLeft, bottomLeft, topRight, bottomRight) = (topLeft + move, bottomLeft + move, topRight + move, bottomRight + move);
        }

        Rlgl.SetTexture(textures.NumberOf(item.Texture));
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4f(item.Tint.X, item.Tint.Y, item.Tint.Z, item.Tint.W);
        Put(topLeft, part.X, part.Y);
        Put(bottomLeft, part.X, part.Top);
        Put(bottomRight, part.Right, part.Top);
        Put(topRight, part.Right, part.Y);
        Rlgl.End();
        Rlgl.SetTexture(0);
    }

    public void DrawTriangles(in FlatItem item, FlatTriangles triangles)
    {
        Rlgl.SetTexture(textures.NumberOf(item.Texture));
        var indices = triangles.Indices;
        for (var i = 0; i + 2 < indices.Length; i += 3)
        {
            // Each triangle is drawn as a quad with one corner twice, since switching from quads to triangles would end the batch.
            Rlgl.CheckRenderBatchLimit(4);
            Rlgl.Begin(DrawMode.Quads);
            Put(item, triangles.Corners[indices[i]]);
            Put(item, triangles.Corners[indices[i + 1]]);
            Put(item, triangles.Corners[indices[i + 2]]);
            Put(item, triangles.Corners[indices[i + 2]]);
            Rlgl.End();
        }

        Rlgl.SetTexture(0);
    }

    static Vector2 Corner(in FlatItem item, float x, float y) => Vector2.Transform(new(x, y), item.Place);

    static void Put(Vector2 place, float x, float y)
    {
        Rlgl.TexCoord2f(x, y);
        Rlgl.Vertex3f(place.X, place.Y, 0);
    }

    static void Put(in FlatItem item, in FlatCorner corner)
    {
        var color = corner.Color.ToVector();
        var strength = color.W;
        Rlgl.Color4f(color.X * strength * item.Tint.X, color.Y * strength * item.Tint.Y, color.Z * strength * item.Tint.Z, strength * item.Tint.W);
        var place = Vector3.Transform(corner.Position, item.Place);
        Put(new(place.X, place.Y), corner.Coordinate.X, 1 - corner.Coordinate.Y);
    }

    /// <summary>Whether a picture is drawn upright and at the size of its texture, so that their pixels can coincide.</summary>
    static bool FitsPixels(Texture? texture, Box part, Vector2 bottomLeft, Vector2 topRight, Vector2 topLeft) =>
        texture is { Use: TextureUse.Display }
        && MathF.Abs(topLeft.X - bottomLeft.X) < 0.01f
        && MathF.Abs(topRight.X - bottomLeft.X - (texture.Width * part.Width)) < 0.51f
        && MathF.Abs(topRight.Y - bottomLeft.Y - (texture.Height * part.Height)) < 0.51f;
}
