namespace Engine;

/// <summary>A picture that a camera draws. Its texture can be shown like any other.</summary>
public sealed class RenderTarget(string name, int width, int height)
{
    public int Width => width;

    public int Height => height;

    /// <summary>Transparent until the camera has drawn.</summary>
    public Texture Texture { get; } = new(name, width, height, static _ => { });
}
