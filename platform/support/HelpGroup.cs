namespace Platform;

/// <summary>Articles that stand together under the term "Text/Help_" and the group's name.</summary>
public sealed record HelpGroup(string Name, IReadOnlyList<HelpArticle> Articles);
