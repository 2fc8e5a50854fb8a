using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>What the things on the table are made of. Their pictures are shared by everything made of the same stuff.</summary>
sealed class TableMaterials(TableRoom room)
{
    // See-through things lie on each other in this order.
    const int ViewLayer = -1;
    const int PrintLayer = 0;
    const int ShadeLayer = 1;
    const int GlowLayer = 2;
    const int ShadowLayer = 3;

    readonly Texture nap = SurfaceArt.Nap();

    public Texture Weave { get; } = SurfaceArt.Weave();

    public Texture Walnut { get; } = SurfaceArt.Walnut();

    public IEnumerable<Texture> Pictures => [Weave, Walnut, nap];

    public Material Brass() => new(TableShaders.Metal) { Tint = room.Metal.ToVector(), Roughness = 0.25f, Metal = 1 };

    public Material Wood(Color tint, float roughness = 0.30f, float lacquer = 0.9f) =>
        new(TableShaders.Wood, Walnut) { Tint = tint.ToVector(), Roughness = roughness, Lacquer = lacquer };

    public Material Cloth(TableRoom room)
    {
        var cloth = new Material(TableShaders.Cloth, nap) { Roughness = 0.85f };
        Weaved(cloth, room);
        return cloth;
    }

    /// <summary>Ink on the cloth, from a grey picture.</summary>
    public Material Print(TableRoom room, Texture picture)
    {
        var print = new Material(TableShaders.Print, picture) { Tint = room.Print.ToVector(), Roughness = 0.85f, SeeThrough = true, Layer = PrintLayer };
        Weaved(print, room);
        return print;
    }

    public Material Card(Texture picture) => new(TableShaders.Plain, picture) { Roughness = 0.46f, Reflectance = 0.012f };

    public Material Chip(Texture picture) => new(TableShaders.Plain, picture) { Roughness = 0.5f, Reflectance = 0.018f };

    /// <summary>One even colour.</summary>
    public Material Painted(Color colour, float roughness, float glow = 0) =>
        new(TableShaders.Plain) { Tint = colour.ToVector(), Roughness = roughness, Glow = glow, Reflectance = 0.01f };

    public static Material View(Texture picture) => new(TableShaders.View, picture) { SeeThrough = true, Layer = ViewLayer };

    public static Material Plate(Texture picture) => new(TableShaders.Plain, picture) { Roughness = 0.4f, Glow = 0.4f, Reflectance = 0.004f };

    public static Material Shadow(Texture picture, float strength) =>
        new(TableShaders.ContactShadow, picture) { Tint = new(1, 1, 1, strength), SeeThrough = true, Layer = ShadowLayer };

    public static Material Shade(Texture picture) => new(TableShaders.ContactShadow, picture) { SeeThrough = true, Layer = ShadeLayer };

    public static Material Glow(Texture picture) =>
        new(TableShaders.Glow, picture) { Tint = new(1, 1, 1, 0.85f), SeeThrough = true, Layer = GlowLayer };

    void Weaved(Material material, TableRoom room)
    {
        material.Textures["weave"] = Weave;
        material.Values["clothColor"] = Linear(room.Cloth);
    }

    static Vector4 Linear(Color colour)
    {
        var seen = colour.ToVector();
        return new(Part(seen.X), Part(seen.Y), Part(seen.Z), 1);

        static float Part(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
    }
}
