namespace KestRune.Zendesk;

/// <summary>What support is told about the player who writes.</summary>
public interface IZendeskDataProvider
{
    /// <summary>By the names of the desk's fields.</summary>
    Dictionary<string, string> GetFields();

    UserCredentials GetUserCredentials();
}
