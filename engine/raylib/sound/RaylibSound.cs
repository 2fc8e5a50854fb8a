using Raylib_cs;

namespace Engine;

/// <summary>Plays through the speakers. Without any it logs one warning and stays silent until some are found.</summary>
public sealed class RaylibSound : ISoundDevice
{
    /// <summary>In seconds. Longer sounds are streamed from their files.</summary>
    const double LongestEffect = 10;

    /// <summary>In samples: enough for a frame that takes a quarter of a second, as when a table is loaded.</summary>
    const int StreamBuffer = 16384;

    static readonly TimeSpan LongestClosing = TimeSpan.FromSeconds(0.3);

    readonly Dictionary<SoundClip, Sound> effects = [];
    readonly List<RaylibVoice> voices = [];
    int tenthsOfVolume;
    bool opened;
    bool ready;
    Task closing = Task.CompletedTask;

    public event Action? Changed;

    public ISoundVoice? Start(SoundClip clip, bool loop, float volume, float pitch)
    {
        OpenOnce();
        if (!ready) return null;
        RaylibVoice? voice = loop || clip.Seconds > LongestEffect ? StreamVoice.Open(clip, loop) : EffectVoice.Of(Effect(clip));
        if (voice == null) return null;
        voices.Add(voice);
        voice.Change(volume, pitch);
        voice.Play();
        return voice;
    }

    public void Run()
    {
        OpenOnce();
        if (tenthsOfVolume < 10) Raylib.SetMasterVolume(++tenthsOfVolume / 10f);
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            if (voices[i].Run()) continue;
            voices[i].Free();
            voices.RemoveAt(i);
        }
    }

    public void FadeOut()
    {
        while (ready && tenthsOfVolume > 0)
        {
            Raylib.SetMasterVolume(--tenthsOfVolume / 10f);
            Thread.Sleep(5);
        }
    }

    public void LookAgain()
    {
        if (ready && SoundPulse.HasStopped) Close();
        if (!opened || ready || !closing.IsCompleted) return;
        ready = Open();
        if (ready) Changed?.Invoke();
    }

    public void Dispose() => Close();

    // The device is closed on another thread: when its sound server has gone, closing may hang, and that must not freeze the window.
    void Close()
    {
        if (!ready) return;
        ready = false;
        foreach (var voice in voices) voice.Free();
        foreach (var effect in effects.Values) Raylib.UnloadSound(effect);
        voices.Clear();
        effects.Clear();
        closing = Task.Run(Raylib.CloseAudioDevice);
        if (!closing.Wait(LongestClosing)) SoundPulse.WakeThread(LongestClosing, until: closing);
    }

    void OpenOnce()
    {
        if (opened) return;
        opened = true;
        ready = Open();
        if (!ready) RunningGame.Current.Journal.Warning("No sound: there are no speakers. Connect some and come back to the window.");
    }

    bool Open()
    {
        // Silence the libraries, so that a machine without speakers gets only the game's one warning.
        SoundSystemChatter.Hush();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetAudioStreamBufferSizeDefault(StreamBuffer);
        if (!Raylib.IsAudioDeviceReady()) return false;
        Raylib.SetMasterVolume(tenthsOfVolume = 0);
        SoundPulse.Listen();
        return true;
    }

    Sound Effect(SoundClip clip)
    {
        if (!effects.TryGetValue(clip, out var effect)) effects[clip] = effect = Raylib.LoadSound(clip.File);
        return effect;
    }
}
