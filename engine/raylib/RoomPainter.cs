/*
 * Draws the parts of a camera's view, in the order given, into whichever target the caller has
 * begun. Draw sets the card's state, sends for each part only the program, picture, material and
 * texture values that have changed, plus the part's own, and at the end sets the state back for
 * flat drawing. Programs and meshes are made at first use and kept here, and ScreenPainter takes
 * its own from the same stores.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>Draws what a camera sees.</summary>
sealed class RoomPainter(CardMemory memory, CardTextures textures)
{
    const int FrontSides = 0;
    const int BackSides = 1;

    /// <summary>Converts the game's depth range, 0 to 1, to the card's, -1 to 1.</summary>
    static readonly Matrix4x4 CardDepth = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    readonly Dictionary<Shader, CardProgram> programs = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// The keys are weak, so this table alone doesn't keep a mesh alive.
    /// </summary>
    readonly ConditionalWeakTable<Mesh, CardMesh> meshes = [];
    /// <summary>
    /// Counts the calls of Draw. A program with the same number already has this picture's values.
    /// </summary>
    long pictures;

    /// <summary>
    /// Draws over what is there. A render target is drawn upside down, because the game's textures have their first row at the top.
    /// </summary>
    public void Draw(CameraView view, Vector2 size, bool upsideDown = false) => Draw(view, view.Parts, size, upsideDown);

    /// <summary>Draws some of what the camera sees.</summary>
    public void Draw(CameraView view, ReadOnlySpan<SeenPart> parts, Vector2 size, bool upsideDown = false)
    {
        // With w = 1, a depth of 0.25 becomes 2 * 0.25 - 1 = -0.5.
        var projection = view.Projection * CardDepth;
        if (upsideDown) projection *= Matrix4x4.CreateScale(1, -1, 1);
        pictures++;
        // Draws what Raylib has queued, which would otherwise be drawn with the state set below.
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // Flipping the picture reverses the winding of its triangles, so the sides to leave out
        // then count as front sides.
        Rlgl.SetCullFace(upsideDown ? FrontSides : BackSides);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableColorBlend();

        var seeThrough = false;
        CardProgram? program = null;
        Material? textured = null;
        foreach (ref readonly var part in parts)
        {
            var material = part.Material;
            // Solid parts must come first: from the first see-through part on, depth is still
            // tested but no longer written, so a solid part after it would not hide what is drawn
            // later.
            if (material.SeeThrough && !seeThrough)
            {
                seeThrough = true;
                Rlgl.EnableColorBlend();
                Rlgl.DisableDepthMask();
            }

            var wanted = ProgramOf(material.Shader);
            if (program != wanted)
            {
                program = wanted;
                program.Use();
                Prepare(program, view, size);
            }

            Prepare(program, part);
            if (program.Material != material) Prepare(program, material);
            // Values stay in their program while another one is used, but texture slots don't.
            // With materials A, B, A in two programs, A's values are sent once and its textures
            // bound twice.
            if (textured != material) Texture(program, textured = material);
            program.Set("mvp", part.Place * projection);
            MeshOf(part.Mesh).Draw();
        }

        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        // Clearing a depth buffer obeys this mask too, so left off it would spoil the next
        // picture.
        Rlgl.EnableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetCullFace(BackSides);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
    }

    public CardProgram ProgramOf(Shader shader)
    {
        if (!programs.TryGetValue(shader, out var program)) programs[shader] = program = new CardProgram(shader);
        return program;
    }

    public CardMesh MeshOf(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out var copy)) meshes.Add(mesh, copy = new CardMesh(mesh, memory));
        return copy;
    }

    /// <summary>Sets the values that are the same for the whole picture, once for each program.</summary>
    void Prepare(CardProgram program, CameraView view, Vector2 size)
    {
        if (program.Picture == pictures) return;
        program.Picture = pictures;
        // Makes the material's values go out again, since they may have changed since the last
        // picture.
        program.Material = null;
        program.Set("eye", new Vector4(view.Eye, 1));
        program.Set("view", new Vector4(size, 0, 0));
        if (view.Light == null) return;
        foreach (var (name, value) in view.Light) program.Set(name, value);
    }

    static void Prepare(CardProgram program, in SeenPart part)
    {
        program.Set("tint", part.Tint * part.Material.Tint);
        program.Set("part", part.Part);
        program.Set("matModel", part.Place);
        // Inverting costs time, so it is done only for programs that read it. A part flattened to
        // zero along an axis has no inverse and sends none.
        if (program.Uses("matNormal") && Matrix4x4.Invert(part.Place, out var back)) program.SetAsItIs("matNormal", back);
    }

    static void Prepare(CardProgram program, Material material)
    {
        program.Material = material;
        program.Set("surface", new Vector4(material.Roughness, material.Metal, material.Lacquer, material.Glow));
        program.Set("reflectance", material.Reflectance);
        foreach (var (name, value) in material.Values) program.Set(name, value);
    }

    /// <summary>Binds all of the material's textures. Programs share the texture slots, so another one may have changed them.</summary>
    void Texture(CardProgram program, Material material)
    {
        foreach (var (name, texture) in material.Textures) program.SetTexture(name, textures.NumberOf(texture));
        Rlgl.EnableTexture(textures.NumberOf(material.Texture));
    }
}
