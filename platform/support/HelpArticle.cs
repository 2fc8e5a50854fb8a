namespace Platform;

/// <summary>An article of the help center. Its words are the terms "Text/Help_", its name, and "_Title" or "_Text".</summary>
public sealed record HelpArticle(string Name, string Icon);
