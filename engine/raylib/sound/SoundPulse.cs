using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Tells whether the speakers still ask for sound. The library calls a device ready also after it has gone.</summary>
static unsafe class SoundPulse
{
    const long LongestSilenceInMilliseconds = 1500;

    // The device belongs to the process, and so does its thread.
    static readonly long* lastBeat = (long*)NativeMemory.AllocZeroed(sizeof(long));

    public static bool HasStopped => Environment.TickCount64 - Volatile.Read(ref *lastBeat) > LongestSilenceInMilliseconds;

    public static void Listen()
    {
        Volatile.Write(ref *lastBeat, Environment.TickCount64);
        Raylib.DetachAudioMixedProcessor(&Beat);
        Raylib.AttachAudioMixedProcessor(&Beat);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Beat(void* samples, uint frames) => Volatile.Write(ref *lastBeat, Environment.TickCount64);
}
