using Engine;

namespace Platform;

/// <summary>The packaged settings of the support desk.</summary>
/// <param name="RequestUrl">Takes the players' requests.</param>
/// <param name="CustomFieldsFile">The name of a packaged text with a line "name,id" for each field of a request.</param>
/// <param name="Groups">The articles of the help center.</param>
public sealed record ZendeskTemplate(string RequestUrl, string? CustomFieldsFile, IReadOnlyList<HelpGroup> Groups)
{
    /// <summary>A new desk, which is ready some frames later.</summary>
    public ZendeskMain Instantiate()
    {
        var main = new ZendeskMain(this);
        RunningGame.Current.Scenes.First.Add(new SceneObject("Zendesk", main));
        return main;
    }
}
