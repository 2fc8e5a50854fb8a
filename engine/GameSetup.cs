using System.Numerics;

namespace Engine;

/// <summary>What a game is started with. A test gives it a stepped clock, a seed and folders of its own.</summary>
public sealed record GameSetup
{
    /// <summary>Where the packaged fonts, texts, sounds and configuration lie.</summary>
    public required string ResourceFolder { get; init; }

    /// <summary>Where progress is kept.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The stored settings; outside the data folder, since that one may be handed to others.</summary>
    public required string SettingsFile { get; init; }

    /// <summary>The name by which stores and servers know the game.</summary>
    public string BundleIdentifier { get; init; } = "com.kestrune.blackjack";

    /// <summary>Never below 1.8.0: records of earlier versions are converted at the next update, and ours need none of that.</summary>
    public string AppVersion { get; init; } = "1.8.0";

    /// <summary>Grows with every build that is given to players.</summary>
    public int BuildNumber { get; init; } = 1;

    public bool Stepped { get; init; }

    public DateTimeOffset? StartTime { get; init; }

    public int? Seed { get; init; }

    public IReadOnlyList<string> Arguments { get; init; } = [];

    /// <summary>The deep link that started the game, if any.</summary>
    public string LaunchAddress { get; init; } = "";

    /// <summary>Answers web requests in the place of the network. Without one a game on a stepped clock is offline.</summary>
    public HttpMessageHandler? WebHandler { get; init; }

    /// <summary>Called with the path before each step of reading or writing a save. A test throws here, as a bad disk would.</summary>
    public Action<string>? DiskTrouble { get; init; }

    public Vector2 WindowSize { get; init; } = new(1280, 800);

    public IGraphics Graphics { get; init; } = new HeadlessGraphics();

    public ISoundDevice SoundDevice { get; init; } = new SilentDevice();
}
