namespace KestRune.LiveOps;

/// <summary>The player used an element of a popup.</summary>
public class CreativeActionTrigger : BaseTrigger
{
    public CreativeActionTrigger(int creativeId, string? layoutInternalName)
        : base("creative_action", hasArguments: true)
    {
        Set("id", creativeId);
        Set("layout_internal_name", layoutInternalName);
    }
}
