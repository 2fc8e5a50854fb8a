using System.Numerics;

namespace Blackjack.Look;

/// <summary>One lamp over the middle of the table and a little light from the room. Colours are linear.</summary>
public sealed record TableLight
{
    /// <summary>The way to the lamp.</summary>
    public Vector3 Towards { get; init; } = new(-0.34f, 1, -0.42f);

    public Vector3 Lamp { get; init; } = new Vector3(1, 0.86f, 0.67f) * 1.24f;

    public Vector3 Ambient { get; init; } = new Vector3(0.62f, 0.66f, 0.74f) * 0.34f;

    /// <summary>Where the lamp's light falls: the middle (x, z), the radius of full light, the radius where it has faded.</summary>
    public Vector4 Pool { get; init; } = new(0, -0.005f, 0.05f, 0.43f);

    /// <summary>How dark the corners of the picture are.</summary>
    public float Vignette { get; init; } = 0.55f;

    /// <summary>
    /// The same light, evenly bright and without dark corners: for things that lie on the display, such as the chips to choose from.
    /// </summary>
    public TableLight Even => this with { Lamp = Lamp * 0.8f, Ambient = Ambient * 0.8f, Pool = new(0, 0, 50, 60), Vignette = 0 };

    /// <summary>What the surfaces' shaders are given, by name.</summary>
    public IReadOnlyDictionary<string, Vector4> Values => new Dictionary<string, Vector4>
    {
        ["toLight"] = new(Vector3.Normalize(Towards), 0),
        ["keyColor"] = new(Lamp, 0),
        ["ambientColor"] = new(Ambient, 0),
        ["pool"] = Pool,
        ["vignette"] = new(0.5f, 0.48f, Vignette, 0.3f),
    };
}
