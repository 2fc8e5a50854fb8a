namespace Engine;

/// <summary>Marks a plain class whose objects each belong to one component, so that a copied component gets a copy of its own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PartOfOwnerAttribute : Attribute;
