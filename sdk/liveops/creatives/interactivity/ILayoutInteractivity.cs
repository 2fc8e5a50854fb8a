namespace KestRune.LiveOps;

/// <summary>What it means when the player uses an element of one creative.</summary>
public interface ILayoutInteractivity
{
    void Interact(string layoutComponentInternalName, ElementTypeManifest elementTypeManifest);
}
