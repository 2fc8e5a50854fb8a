namespace KestRune.LiveOps;

/// <summary>Names the chapter of the artists' handbook in which a popup element is described.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class TechArtistDocumentationAttribute(DocumentationSection section) : Attribute
{
    public DocumentationSection Section => section;
}
