using Engine;

namespace Platform;

/// <summary>Knows the id that all games of one maker share on a device.</summary>
public static class AppSetId
{
    public static readonly Answer<string> Id = new(
        "app_set_id", "the id shared by the maker's games; one made for this machine",
        () => RunningGame.Current.Device.KeptId("Platform.AppSetId"));

    public static readonly Answer<double> Delay = new("app_set_id_delay", "seconds until that id comes, or Infinity; 0", () => 0);

    public static string? Cached() => Delay.Value > 0 ? null : Id.Value;

    public static void Request() => LateAnswer.Send(Delay.Value, "SetAppIdPluginAndroidCallback", "OnCompleted", Id.Value);
}
