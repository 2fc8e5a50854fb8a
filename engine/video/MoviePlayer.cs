namespace Engine;

/// <summary>
/// Plays a film from a file into a texture, once and without sound. The clock chooses the picture, and another thread decodes it:
/// a slow machine leaves pictures out instead of falling behind.
/// </summary>
public sealed class MoviePlayer : Component
{
    [StartsFresh]
    MotionJpeg? film;
    double seconds;
    bool decoding;
    int plays;

    /// <summary>The last picture was shown for its time.</summary>
    public event Action? Ended;

    /// <summary>Raised with the reason when the film cannot be played to its end.</summary>
    public event Action<string>? Errored;

    /// <summary>A "file://" address.</summary>
    public string Url { get; set; } = "";

    /// <summary>Takes the size of the film with its first picture.</summary>
    public Texture? Target { get; set; }

    public bool IsPlaying => film != null;

    /// <summary>The number of the picture that is shown; -1 before the first.</summary>
    public int Frame { get; private set; } = -1;

    public void Play()
    {
        const string Scheme = "file://";
        Stop();
        (seconds, Frame) = (0, -1);
        var path = Url.StartsWith(Scheme, StringComparison.Ordinal) ? Url[Scheme.Length..] : Url;
        Work(() => new MotionJpeg(SharedFile.ReadBytes(path)), read => film = read);
    }

    public void Stop()
    {
        film = null;
        decoding = false;
        plays++;
    }

    protected override void OnUpdate()
    {
        if (film is not { } playing) return;
        if (Frame >= 0) seconds += Game.Clock.FrameSeconds;
        if (decoding) return;
        var due = (int)(seconds / playing.FrameSeconds);
        var next = Math.Min(due, playing.FrameCount - 1);
        if (next != Frame)
        {
            decoding = true;
            Work(() => playing.Decode(next), pixels => Show(next, pixels));
        }
        else if (due > next)
        {
            Stop();
            Ended?.Invoke();
        }
    }

    protected override void OnDestroyed() => Stop();

    void Show(int frame, TexturePixels pixels)
    {
        (decoding, Frame) = (false, frame);
        if (Target != null) Target.Show(pixels);
        else pixels.Dispose();
    }

    /// <summary>What comes of the work is dropped when the film was stopped meanwhile.</summary>
    async void Work<T>(Func<T> work, Action<T> then)
    {
        var play = plays;
        try
        {
            var result = await Game.Background.Run(work);
            if (play == plays) then(result);
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException or ArgumentException)
        {
            if (play != plays) return;
            Stop();
            Errored?.Invoke(error.Message);
        }
    }
}
