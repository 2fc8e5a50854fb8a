using System.Numerics;
using Engine;

namespace KestRune.UI;

/// <summary>Shows the particles of the effect on the same object as part of a canvas, so that they sort and mask like the rest.</summary>
public sealed class ParticleSystemCanvasRenderer : TriangleGraphic
{
    static readonly Vector4 WholeTexture = new(0, 0, 1, 1);

    public Texture? texture;

    [StartsFresh]
    ParticleEffect? emitter;

    [StartsFresh]
    Particle[]? particles;

    int numParticlesAlive;

    public override Texture? MainTexture => texture;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        emitter = Get<ParticleEffect>();
    }

    protected override void OnLateUpdate()
    {
        if (emitter == null) return;
        if (particles == null || particles.Length < emitter.MaxParticles) particles = new Particle[emitter.MaxParticles];
        numParticlesAlive = emitter.CopyTo(particles);
        SetVerticesDirty();
    }

    protected override void OnPopulateMesh(FlatTriangles builder)
    {
        if (emitter is { Playing: true } && particles != null) UpdateMesh(builder, emitter, particles);
        else builder.Clear();
    }

    void UpdateMesh(FlatTriangles builder, ParticleEffect effect, Particle[] alive)
    {
        if (builder.Corners.Length != 4 * effect.MaxParticles) CreateMesh(builder);
        for (var i = 0; i < effect.MaxParticles; i++)
        {
            if (i < numParticlesAlive) SetSquare(builder, i, alive[i], effect.Sheet.TileAt(alive[i].Age));
            else SetSquare(builder, i, default, WholeTexture);
        }
    }

    /// <summary>One square for every particle that there may be; those not needed shrink to a point.</summary>
    void CreateMesh(FlatTriangles builder)
    {
        builder.Clear();
        for (var i = 0; i < emitter!.MaxParticles; i++) AddPolygon(builder);
    }

    static void AddPolygon(FlatTriangles builder)
    {
        var first = builder.Corners.Length;
        for (var corner = 0; corner < 4; corner++) builder.AddCorner(default);
        builder.AddTriangle(first, first + 1, first + 3);
        builder.AddTriangle(first + 1, first + 2, first + 3);
    }

    /// <param name="builder">Holds the squares.</param>
    /// <param name="number">The index of the square.</param>
    /// <param name="particle">Shown by it.</param>
    /// <param name="tile">Left, top, width and height of its part of the texture, from the upper left corner.</param>
    void SetSquare(FlatTriangles builder, int number, in Particle particle, Vector4 tile)
    {
        var turn = Turn.Degrees(particle.Rotation.X, particle.Rotation.Y, particle.Rotation.Z);
        var (left, right, top, bottom) = (tile.X, tile.X + tile.Z, 1 - tile.Y, 1 - tile.Y - tile.W);
        Set(0, -1, 1, new(left, top), particle);
        Set(1, 1, 1, new(right, top), particle);
        Set(2, 1, -1, new(right, bottom), particle);
        Set(3, -1, -1, new(left, bottom), particle);

        void Set(int corner, int x, int y, Vector2 coordinate, in Particle shown)
        {
            var offset = Vector3.Transform(shown.Size * new Vector3(x, y, 1) / 2, turn);
            builder.SetCorner((4 * number) + corner, new(shown.Position + offset, shown.Color, coordinate));
        }
    }
}
