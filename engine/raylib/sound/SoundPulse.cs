using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Tells whether the speakers still ask for sound. The library calls a device ready also after it has gone.</summary>
static unsafe class SoundPulse
{
    const long LongestSilenceInMilliseconds = 1500;

    // Any signal that has a handler and does no harm: a change of the terminal's size.
    const int WakeSignal = 28;

    // The device belongs to the process, and so does its thread.
    static readonly LastBeat* last = (LastBeat*)NativeMemory.AllocZeroed((nuint)sizeof(LastBeat));

    public static bool HasStopped => Environment.TickCount64 - Volatile.Read(ref last->Time) > LongestSilenceInMilliseconds;

    public static void Listen()
    {
        *last = new() { Time = Environment.TickCount64 };
        Raylib.DetachAudioMixedProcessor(&Beat);
        Raylib.AttachAudioMixedProcessor(&Beat);
    }

    /// <summary>The device's thread waits for a sound server that has gone, and only a signal makes it look up.</summary>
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
