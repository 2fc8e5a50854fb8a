using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws one picture on the card into another: as a copy, blurred, or as a pane of glass.</summary>
sealed class ScreenPainter(RoomPainter room)
{
    /// <summary>Fills the current target with a picture. With <paramref name="over"/> it is blended over what is there.</summary>
    public void Copy(uint picture, bool over = false)
    {
        Begin(ScreenShaders.Copy, picture, over);
        End();
    }

    /// <summary>
    /// Copies a picture with its depth buffer, so that what is drawn later can be in front of its objects or behind them.
    /// </summary>
    public void CopyWithDepth(CardTarget picture)
    {
        Begin(ScreenShaders.CopyWithDepth, picture.Texture, over: false).SetTexture("depths", picture.Depths);
        Rlgl.EnableDepthTest();
        End();
        Rlgl.DisableDepthTest();
    }

    /// <summary>Blurs a picture into another of the same size and back again.</summary>
    public void Blur(CardTarget picture, CardTarget helper)
    {
        BlurTo(helper, picture, new(1 / picture.Size.X, 0, 0, 0));
        BlurTo(picture, helper, new(0, 1 / picture.Size.Y, 0, 0));
    }

    public void DrawGlass(in FlatItem pane, uint behind, Vector2 size)
    {
        var area = pane.Area;
        var program = Begin(ScreenShaders.Glass, behind, over: true);
        var toPixels = Matrix4x4.CreateScale(area.Width, area.Height, 1) * Matrix4x4.CreateTranslation(new(area.Middle, 0)) * pane.Place;
        var toCard = Matrix4x4.CreateScale(2 / size.X, 2 / size.Y, 0) * Matrix4x4.CreateTranslation(-1, -1, 0);
        program.Set("mvp", toPixels * toCard);
        program.Set("pane", new Vector4(area.Width / 2, area.Height / 2, pane.Radius, pane.SideFade));
        program.Set("tint", pane.Tint);
        program.Set("view", new Vector4(size, 0, 0));
        End();
    }

    void BlurTo(CardTarget to, CardTarget from, Vector4 direction)
    {
        CardTarget.Begin(to, to.Size);
        Begin(ScreenShaders.Blur, from.Texture, over: false).Set("direction", direction);
        End();
    }

    CardProgram Begin(Shader shader, uint picture, bool over)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        if (!over) Rlgl.DisableColorBlend();
        var program = room.ProgramOf(shader);
        program.Use();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(picture);
        return program;
    }

    void End()
    {
        room.MeshOf(Mesh.Square).Draw();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.EnableColorBlend();
    }
}
