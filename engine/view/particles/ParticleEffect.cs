using System.Numerics;

namespace Engine;

/// <summary>
/// Many small pictures that fly and fade, such as fireworks or sparkles. It starts whenever its object is switched on. Cameras see it
/// only if it has a texture; without one, another component can show the particles on a canvas.
/// </summary>
public sealed class ParticleEffect : Visible
{
    static readonly Material Plain = new(PictureShader.Instance) { SeeThrough = true };

    [StartsFresh]
    Particle[]? particles;

    [StartsFresh]
    Chance? chance;

    [StartsFresh]
    Material? material;

    float due;
    float time;

    public int MaxParticles { get; set; } = 100;

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>Particles that fly off at once at the start.</summary>
    public int Burst { get; set; }

    /// <summary>For how many seconds it emits. The particles that exist by then finish their lives.</summary>
    public float Duration { get; set; } = float.PositiveInfinity;

    /// <summary>Seconds that a particle lives, at least and at most.</summary>
    public Vector2 Lifetime { get; set; } = new(1, 1);

    /// <summary>Units a second at the start, at least and at most.</summary>
    public Vector2 Speed { get; set; } = new(1, 1);

    /// <summary>The largest angle from straight up at which particles start, in degrees; 180 is every direction.</summary>
    public float Spread { get; set; } = 25;

    /// <summary>They start anywhere in a box of this size.</summary>
    public Vector3 SourceSize { get; set; }

    /// <summary>An acceleration, in units per second squared.</summary>
    public Vector3 Gravity { get; set; }

    /// <summary>The fraction of its speed that a particle loses per second.</summary>
    public float Drag { get; set; }

    /// <summary>Size at the start and at the end of a life.</summary>
    public Vector2 Size { get; set; } = new(1, 1);

    /// <summary>Colours over a life, evenly spread.</summary>
    public Color[] Colors { get; set; } = [Color.White, Color.White.Faded(0)];

    /// <summary>
    /// The fastest rotation in the picture's plane, in degrees a second. Each particle gets a random one, in either direction.
    /// </summary>
    public float Spin { get; set; }

    public SheetAnimation Sheet { get; set; }

    public Texture? Texture { get; set; }

    public bool Playing { get; private set; }

    public int Alive { get; private set; }

    public void Play()
    {
        Playing = true;
        (Alive, due, time) = (0, Burst, 0);
        chance ??= new Chance((int)Game.Clock.Frame);
    }

    /// <summary>Stops emitting and removes all particles at once.</summary>
    public void Stop()
    {
        Playing = false;
        Alive = 0;
    }

    /// <summary>Copies the living particles, as many as fit, and returns their number.</summary>
    public int CopyTo(Span<Particle> buffer)
    {
        var count = Math.Min(Alive, buffer.Length);
        particles.AsSpan(0, count).CopyTo(buffer);
        return count;
    }

    protected internal override void Show(CameraView view)
    {
        if (Texture == null) return;
        material ??= Plain.Copy();
        material.Texture = Texture;
        var facing = Matrix4x4.CreateFromQuaternion(view.Camera.Transform.Rotation);
        for (var i = 0; i < Alive; i++)
        {
            ref readonly var particle = ref particles![i];
            var place = Matrix4x4.CreateScale(particle.Size)
                * Matrix4x4.CreateRotationZ(float.DegreesToRadians(particle.Rotation.Z))
                * facing
                * Matrix4x4.CreateTranslation(Transform.ToWorld(particle.Position));
            var color = particle.Color.ToVector();
            view.Add(Mesh.Square, material, place, new(color.X * color.W, color.Y * color.W, color.Z * color.W, color.W), Sheet.TileAt(particle.Age));
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Play();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Stop();
    }

    protected override void OnUpdate()
    {
        if (!Playing) return;
        var seconds = Game.Clock.FrameSeconds;
        if (particles == null || particles.Length < MaxParticles) Array.Resize(ref particles, MaxParticles);
        for (var i = Alive - 1; i >= 0; i--) Age(i, seconds);

        time += seconds;
        if (time <= Duration) due += Rate * seconds;
        for (; due >= 1 && Alive < MaxParticles; due--) particles[Alive++] = Born();
        due = Math.Min(due, 1);
        if (time > Duration && Alive == 0) Playing = false;
    }

    void Age(int number, float seconds)
    {
        ref var particle = ref particles![number];
        particle.Remaining -= seconds;
        if (particle.Remaining <= 0)
        {
            particle = particles[--Alive];
            return;
        }

        particle.Velocity = (particle.Velocity * MathF.Max(0, 1 - (Drag * seconds))) + (Gravity * seconds);
        particle.Position += particle.Velocity * seconds;
        particle.Rotation += particle.Spin * seconds;
        Dress(ref particle);
    }

    Particle Born()
    {
        var around = chance!.Between(0, MathF.Tau);
        var off = float.DegreesToRadians(Spread) * MathF.Sqrt(chance.Between(0, 1));
        var way = new Vector3(MathF.Sin(off) * MathF.Cos(around), MathF.Cos(off), MathF.Sin(off) * MathF.Sin(around));
        var start = new Vector3(chance.Between(-0.5f, 0.5f), chance.Between(-0.5f, 0.5f), chance.Between(-0.5f, 0.5f));
        var life = chance.Between(Lifetime.X, Lifetime.Y);
        var born = new Particle
        {
            Position = start * SourceSize,
            Velocity = way * chance.Between(Speed.X, Speed.Y),
            Spin = new(0, 0, chance.Between(-Spin, Spin)),
            Remaining = life,
            Lifetime = life,
        };
        Dress(ref born);
        return born;
    }

    /// <summary>Sets a particle's size and colour for its age.</summary>
    void Dress(ref Particle particle)
    {
        var age = particle.Age;
        particle.Size = new(float.Lerp(Size.X, Size.Y, age));
        var place = age * (Colors.Length - 1);
        var first = Math.Min((int)place, Colors.Length - 1);
        var next = Math.Min(first + 1, Colors.Length - 1);
        particle.Color = Mixed(Colors[first], Colors[next], place - first);
    }

    static Color Mixed(Color from, Color to, float part)
    {
        var mixed = (Vector4.Lerp(from.ToVector(), to.ToVector(), part) * 255) + new Vector4(0.5f);
        return new((byte)mixed.X, (byte)mixed.Y, (byte)mixed.Z, (byte)mixed.W);
    }
}
