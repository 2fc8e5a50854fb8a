using Engine;
using Platform;

/// <summary>Every launch argument. One that is neither listed here nor a stand-in's answer is refused as a typing error.</summary>
static class LaunchOptions
{
    public const string Players = "Players";
    public const string Debug = "--debug";
    public const string AdsExample = "--ads_example";
    public const string Script = "--script";

    const string Cards = "--cards";

    /// <summary>
    /// An option's name is its usage up to the first space, so the argument has to come first:
    /// "--adlogs 1" is known as "--adlogs". The order here is the order in the help.
    /// </summary>
    static readonly LaunchOption[] Own =
    [
        new(Players, $"{GameFolders.Argument} FOLDER", "keeps another player's progress"),
        new(Players, $"{Script} FILE", "lets the game play itself, one step a line"),
        new(Players, "--help testers", "lists the arguments for testers"),

        new("Testing", Debug, "the game's own server switches debug mode on, with the developer screens; off"),
        new("Testing", $"{Cards} A,10,K,9", $"the first cards, with {Debug} or {Script}; as shuffled"),
        new("Testing", "--getsnapshot", "offers the player's data to anybody on the network, on port 8080; nothing listens"),
        new("Testing", "--setsnapshot ADDRESS", "takes the player's data from a server that has such a snapshot unpacked; as saved"),
        new("Testing", "--telemetry_config JSON",
            "how often performance is reported, with the members of the class LaunchConfig; about once a minute"),

        new("Ads", AdsExample, "the game's own server sends ads of every kind, and often; best with a new player's folder; off"),
        new("Ads", "--adlogs 1", "the mediation logs what it does, from now on; off"),
        new("Ads", "--fakeads 1", $"fake ads before all others, with {Debug}; as last chosen"),
        new("Ads", "--adoverlay", $"a button that opens the ads' debug screen, with {Debug}; none"),
        new("Ads", "--adoverlay_position centerright", "that button at the right edge; at the left"),
        new("Ads", "--qvmurl ADDRESS", "holds the auctions for ads on this server; the game's own"),

        new("Servers", "--gsurl ADDRESS", "asks this game server; the game's own"),
        new("Servers", "--server_env NAME", "asks the servers for \"production\" or \"staging\"; the game's own"),
        new("Servers", "--idfa ID", "tells servers this advertising id; the system's"),
        new("Servers", "--idfv ID", "tells servers this id of the device; the system's"),
    ];

    // Groups the stand-ins by topic for "--help testers". Those not listed here come under the device.
    static readonly (string Group, string[] StandIns)[] Topics =
    [
        ("Ads", [nameof(AdMarket), nameof(AmazonAds), nameof(MaxSdk)]),
        ("Servers", [nameof(OwnServer)]),
        ("Store, dialogs and support", [nameof(StoreBilling), nameof(SystemDialogs), nameof(ZendeskMain)]),
        ("Notifications", [nameof(NotificationPermission), nameof(NotificationManager), nameof(PushToken)]),
        ("Age and consent", [nameof(AgeVerificationBridge), nameof(AgeVerificationGateNative), nameof(GoogleCMPPlugin)]),
        ("Analytics and ids", [nameof(Adjust), nameof(FirebaseAnalytics), nameof(AdvertisingId), nameof(AppSetId)]),
        ("The install", [nameof(InstallData), nameof(InstallSource), nameof(InstalledApps), nameof(PackageManager), nameof(ProgramFolder)]),
        ("Performance", [nameof(Battery), nameof(MachineMemory), nameof(Processor), nameof(ThermalSensor)]),
        ("Performance", [nameof(ProcessAge), nameof(ResumeWatch), nameof(ScreenRefresh)]),
    ];

    public static IEnumerable<LaunchOption> All => Own.Concat(
        from one in Answers.All
        let topic = Array.FindIndex(Topics, topic => topic.StandIns.Contains(one.Service))
        orderby topic < 0, topic
        select new LaunchOption(topic < 0 ? "The device" : Topics[topic].Group, $"{one.Answer.Argument} {one.Answer.Form}", one.Answer.Meaning));

    /// <exception cref="ArgumentException">An argument is unknown, or is not for players.</exception>
    public static void Check(string[] arguments)
    {
        for (var i = 0; i < arguments.Length; i++)
        {
            var argument = arguments[i];
            var known = argument.StartsWith("--", StringComparison.Ordinal)
                ? Own.Any(Is) || All.Any(Is)
                : i > 0 || argument.Contains("://", StringComparison.Ordinal);
            if (!known) throw new ArgumentException($"\"{argument}\" means nothing to the game: --help shows what does.");

            bool Is(LaunchOption option) => option.Name == argument;
        }

        // Reached only when each argument is known, so a typing error is reported before this.
        if (arguments.Contains(Cards) && !arguments.Contains(Debug) && !arguments.Contains(Script))
        {
            throw new ArgumentException($"{Cards} is for testers: add {Debug}.");
        }
    }
}
