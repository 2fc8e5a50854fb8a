using System.Numerics;

namespace Engine;

/// <summary>What a surface is made of. Shared until a renderer asks for its own copy.</summary>
public sealed class Material
{
    public Material(Shader shader, Texture? texture = null)
    {
        Shader = shader;
        Texture = texture;
    }

    public Shader Shader { get; init; }

    public Texture? Texture { get; set; }

    /// <summary>Multiplies the colour. To fade a see-through surface, lower all four components.</summary>
    public Vector4 Tint { get; set; } = Vector4.One;

    public float Roughness { get; init; } = 0.5f;

    public float Metal { get; init; }

    public float Lacquer { get; init; }

    public float Glow { get; init; }

    public float Reflectance { get; init; } = 0.04f;

    /// <summary>Drawn after everything solid, in the order of <see cref="Layer"/>, without hiding what is behind it.</summary>
    public bool SeeThrough { get; init; }

    public int Layer { get; init; }

    /// <summary>Covers much of the picture and seldom changes, so it counts as one of the room's large things whatever its size.</summary>
    /// <remarks>See-through scenery has to lie flat on a large object, because all smaller objects are drawn over it.</remarks>
    public bool Scenery { get; init; }

    /// <summary>Further values of the shader, by name.</summary>
    public Dictionary<string, Vector4> Values { get; private init; } = [];

    /// <summary>Further textures of the shader, by name.</summary>
    public Dictionary<string, Texture> Textures { get; private init; } = [];

    /// <summary>The one renderer that this belongs to, if it was made for one.</summary>
    internal MeshRenderer? Owner { get; private init; }

    public Material Copy() => Copy(owner: null);

    internal Material Copy(MeshRenderer? owner) => new(Shader, Texture)
    {
        Owner = owner,
        Tint = Tint,
        Roughness = Roughness,
        Metal = Metal,
        Lacquer = Lacquer,
        Glow = Glow,
        Reflectance = Reflectance,
        SeeThrough = SeeThrough,
        Layer = Layer,
        Scenery = Scenery,
        Values = new(Values),
        Textures = new(Textures),
    };
}
