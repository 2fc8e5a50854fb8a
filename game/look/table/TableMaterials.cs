/*
 * Pairs the table's shaders with pictures and surface numbers, and gives out a new material at
 * each call. Instance methods depend on the room's colours or the shared textures; the static ones
 * are the same in every room. Cloth and print both pass through Woven, which adds what the felt
 * shader code needs besides the usual picture and tint.
 */
using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>What the things on the table are made of. The wood, the metal and the cloth are those of the room.</summary>
sealed class TableMaterials(TableRoom room)
{
    // See-through things lie on each other in this order.
    const int ViewLayer = -1;
    const int PrintLayer = 0;
    const int ShadeLayer = 1;
    const int GlowLayer = 2;
    const int ShadowLayer = 3;

    readonly SharedArt shared = SharedArt.Current;

    public Material Brass() => new(TableShaders.Metal) { Tint = room.Metal.ToVector(), Roughness = 0.25f, Metal = 1 };

    public Material Wood(float roughness = 0.30f, float lacquer = 0.9f) =>
        new(TableShaders.Wood, shared.Walnut) { Tint = room.Wood.ToVector(), Roughness = roughness, Lacquer = lacquer };

    /// <summary>
    /// The picture here is the nap; the colour comes from Woven, as the cloth shader reads no tint.
    /// </summary>
    public Material Cloth() => Woven(new(TableShaders.Cloth, shared.Nap) { Roughness = 0.85f });

    /// <summary>Ink on the cloth, from a grey picture.</summary>
    public Material Print(Texture picture, bool moves = false) => Woven(new(TableShaders.Print, picture)
    {
        Tint = room.Print.ToVector(),
        Roughness = 0.85f,
        SeeThrough = true,
        Layer = PrintLayer,
        Scenery = !moves,
    });

    public static Material Card(Texture picture) => new(TableShaders.Plain, picture) { Roughness = 0.46f, Reflectance = 0.012f };

    public static Material Chip(Texture picture) => new(TableShaders.Plain, picture) { Roughness = 0.5f, Reflectance = 0.018f };

    /// <summary>One even colour.</summary>
    public static Material Painted(Color colour, float roughness, float glow = 0) =>
        new(TableShaders.Plain) { Tint = colour.ToVector(), Roughness = roughness, Glow = glow, Reflectance = 0.01f };

    public static Material View(Texture picture) => new(TableShaders.View, picture) { SeeThrough = true, Layer = ViewLayer };

    /// <summary>
    /// Glow adds 0.4 of the plate's own colour whatever the lamp does, so a score stays readable
    /// outside the pool of light.
    /// </summary>
    public static Material Plate(Texture picture) => new(TableShaders.Plain, picture) { Roughness = 0.4f, Glow = 0.4f, Reflectance = 0.004f };

    /// <summary>
    /// The shader multiplies the picture's alpha by the tint's, so a strength of 0.5 halves the
    /// darkness. The tint's other parts have no effect there.
    /// </summary>
    public static Material Shadow(Texture picture, float strength) =>
        new(TableShaders.ContactShadow, picture) { Tint = new(1, 1, 1, strength), SeeThrough = true, Layer = ShadowLayer };

    public static Material Shade(Texture picture) =>
        new(TableShaders.ContactShadow, picture) { SeeThrough = true, Layer = ShadeLayer, Scenery = true };

    public static Material Glow(Texture picture) =>
        new(TableShaders.Glow, picture) { Tint = new(1, 1, 1, 0.85f), SeeThrough = true, Layer = GlowLayer };

    /// <summary>
    /// Changes the material it is given and returns the same one. Both keys must equal the uniform
    /// names in TableShaders.Felt.
    /// </summary>
    Material Woven(Material material)
    {
        material.Textures["weave"] = shared.Weave;
        material.Values["clothColor"] = Linear(room.Cloth);
        return material;
    }

    /// <summary>
    /// Tints are made linear in the shaders, but clothColor is used there as it comes, so it is
    /// converted here. This is the sRGB curve, straight near black: 0.5 becomes about 0.214.
    /// </summary>
    static Vector4 Linear(Color colour)
    {
        var seen = colour.ToVector();
        return new(Part(seen.X), Part(seen.Y), Part(seen.Z), 1);

        static float Part(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
    }
}
