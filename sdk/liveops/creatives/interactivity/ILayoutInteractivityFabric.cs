namespace KestRune.LiveOps;

/// <summary>Makes the interactivity for each creative of one kind.</summary>
public interface ILayoutInteractivityFabric
{
    ILayoutInteractivity CreateLayoutInteractivity(CreativeModel model);
}
