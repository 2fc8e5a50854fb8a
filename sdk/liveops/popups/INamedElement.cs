namespace KestRune.LiveOps;

/// <summary>What the author of a template says of every element.</summary>
interface INamedElement
{
    string InternalName { get; set; }

    string Description { get; set; }
}
