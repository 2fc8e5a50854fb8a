namespace KestRune.LiveOps;

/// <summary>Names the chapter of the programmers' handbook in which a type is described.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class DocumentationAttribute(DocumentationSection section) : Attribute
{
    public DocumentationSection Section => section;
}
