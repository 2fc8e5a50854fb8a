using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Tells whether the sound device still asks for samples. Raylib reports a device as ready even after it has gone.</summary>
static unsafe class SoundPulse
{
    const long LongestSilenceInMilliseconds = 1500;

    // SIGWINCH, a change of the terminal's size: a signal that does no harm.
    const int WakeSignal = 28;

    // Static, because the whole process has one device and one sound thread.
    static readonly LastBeat* last = (LastBeat*)NativeMemory.AllocZeroed((nuint)sizeof(LastBeat));

    public static bool HasStopped => Environment.TickCount64 - Volatile.Read(ref last->Time) > LongestSilenceInMilliseconds;

    public static void Listen()
    {
        *last = new() { Time = Environment.TickCount64 };
        Raylib.DetachAudioMixedProcessor(&Beat);
        Raylib.AttachAudioMixedProcessor(&Beat);
    }

    /// <summary>Sends a signal to the device's thread, which would otherwise wait for ever for a sound server that has gone.</summary>
    public static void WakeThread(TimeSpan patience, Task until)
    {
        if (!OperatingSystem.IsLinux() || last->Thread == 0) return;
        using var handler = PosixSignalRegistration.Create(PosixSignal.SIGWINCH, static _ => { });
        _ = tgkill(Environment.ProcessId, last->Thread, WakeSignal);
        until.Wait(patience);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Beat(void* samples, uint frames)
    {
        Volatile.Write(ref last->Time, Environment.TickCount64);
        if (OperatingSystem.IsLinux()) last->Thread = gettid();
    }

    [DllImport("libc")]
    static extern int gettid();

    [DllImport("libc")]
    static extern int tgkill(int process, int thread, int signal);

    struct LastBeat
    {
        public long Time;
        public int Thread;
    }
}
