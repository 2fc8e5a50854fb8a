using System.Runtime.InteropServices;
using Microsoft.ML.OnnxRuntime;

namespace Engine;

/// <summary>
/// The only class that loads the library that runs models. It does so with the first model, so a game without one never pays for it.
/// </summary>
static partial class InferenceLibrary
{
    const string NoTelemetry = "ORT_DISABLE_TELEMETRY";

    // By default the library writes an id into the player's home folder and sends telemetry. It reads the switch from the native
    // environment, which .NET's own setter does not change outside Windows.
    static InferenceLibrary()
    {
        if (OperatingSystem.IsWindows()) Environment.SetEnvironmentVariable(NoTelemetry, "1");
        else if (SetEnvironment(NoTelemetry, "1", overwrite: 1) != 0) throw new InvalidOperationException($"{NoTelemetry} cannot be set.");
        OrtEnv.Instance().DisableTelemetryEvents();
    }

    public static InferenceSession Open(string path)
    {
        // The models are tiny: more threads would only cost. What goes wrong is thrown, and need not be printed as well.
        using var options = new SessionOptions
        {
            IntraOpNumThreads = 1,
            InterOpNumThreads = 1,
            LogSeverityLevel = OrtLoggingLevel.ORT_LOGGING_LEVEL_FATAL,
        };

        // A model comes from a server, and may name other files to take its numbers from: the player's, which it would then report.
        // The library looks for them only inside this folder, and below a file there can be none.
        options.AddSessionConfigEntry("session.model_external_initializers_file_folder_path", Path.Combine(Path.GetFullPath(path), "none"));
        return new InferenceSession(SharedFile.ReadBytes(path), options);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetEnvironment(string name, string value, int overwrite);
}
