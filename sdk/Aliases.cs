// Types that are named like their namespace go by another name.
global using CommandLineArguments = Kestrune.CommandLine.CommandLine;
global using EventPipeline = KestRune.Analytics.Analytics;
global using GameServerClient = KestRune.GameServer.GameServer;
global using LiveOpsClient = KestRune.LiveOps.LiveOps;
global using RemoteConfiguration = KestRune.RemoteConfig.RemoteConfig;

// The base library has a type of this name too.
global using TimeProvider = Kestrune.Time.TimeProvider;
