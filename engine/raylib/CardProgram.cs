using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>A shader compiled for the graphics card. Values are set by name; those that the shader does not use are ignored.</summary>
sealed unsafe class CardProgram
{
    /// <summary>Raylib uses the texture slots below this one itself.</summary>
    const int FirstFreeSlot = 5;

    const int FragmentShader = 0x8B30;
    const int VertexShader = 0x8B31;

    readonly Dictionary<string, int> places = [];
    readonly Dictionary<string, int> slots = [];
    readonly uint number;

    public CardProgram(Shader shader)
    {
        var corners = Compile(shader.VertexSource, VertexShader);
        var pixels = Compile(shader.FragmentSource, FragmentShader);
        if (corners != 0 && pixels != 0) number = Rlgl.LoadShaderProgram(corners, pixels);
        if (number != 0) return;
        RunningGame.Current.Journal.Error($"The shader {shader.Name} does not compile: the lines above say where.");
        number = Rlgl.GetShaderIdDefault();
    }

    /// <summary>The number of the picture for which its camera and light values were last set.</summary>
    public long Picture { get; set; }

    /// <summary>The material whose values were last set on it.</summary>
    public Material? Material { get; set; }

    public bool Uses(string name) => PlaceOf(name) >= 0;

    public void Use() => Rlgl.EnableShader(number);

    public void Set(string name, Vector4 value) => Set(name, &value, ShaderUniformDataType.Vec4);

    public void Set(string name, float value) => Set(name, &value, ShaderUniformDataType.Float);

    /// <summary>Transposes the matrix: the game's matrices multiply from the right, those of shaders from the left.</summary>
    public void Set(string name, in Matrix4x4 value) => SetAsItIs(name, Matrix4x4.Transpose(value));

    public void SetAsItIs(string name, in Matrix4x4 value)
    {
        var place = PlaceOf(name);
        if (place >= 0) Rlgl.SetUniformMatrix(place, value);
    }

    /// <summary>Binds an additional texture. The material's main texture has a fixed slot and is not set here.</summary>
    public void SetTexture(string name, uint texture)
    {
        if (PlaceOf(name) < 0) return;
        if (!slots.TryGetValue(name, out var slot))
        {
            slots[name] = slot = FirstFreeSlot + slots.Count;
            Set(name, &slot, ShaderUniformDataType.Int);
        }

        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
    }

    static uint Compile(string source, int kind)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(source + '\0')) return Rlgl.CompileShader((sbyte*)text, kind);
    }

    void Set(string name, void* value, ShaderUniformDataType kind)
    {
        var place = PlaceOf(name);
        if (place >= 0) Rlgl.SetUniform(place, value, (int)kind, 1);
    }

    int PlaceOf(string name)
    {
        if (places.TryGetValue(name, out var place)) return place;
        return places[name] = Raylib.GetShaderLocation(new Raylib_cs.Shader { Id = number }, name);
    }
}
