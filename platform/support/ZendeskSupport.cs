using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>Sends a player's request, with the fields that the game adds, and remembers who wrote.</summary>
public sealed class ZendeskSupport
{
    const string EmailSetting = "Platform.SupportEmail";

    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(15);

    readonly ZendeskTemplate template;
    IReadOnlyDictionary<long, string> hiddenFields = new Dictionary<long, string>();
    string? userName;

    internal ZendeskSupport(ZendeskTemplate template) => this.template = template;

    /// <summary>Raised before the form for a new request is shown, so that the user and the fields can be set.</summary>
    public event Action? SupportOpened;

    public event Action? RequestSent;

    public bool WasUserAuthenticated => Game.Settings.Has(EmailSetting);

    public string? CustomFieldsFile => template.CustomFieldsFile is { } name ? Game.Resources.Text(name) : null;

    internal string Email { get; private set; } = Game.Settings.GetText(EmailSetting);

    /// <summary>Where requests go.</summary>
    internal Uri? Address => Uri.TryCreate(OwnServer.InPlaceOf(template.RequestUrl), UriKind.Absolute, out var address) ? address : null;

    static RunningGame Game => RunningGame.Current;

    public void SetUser(string email, string name) => (Email, userName) = (email, name);

    public void SetInvisibleCustomFields(IReadOnlyDictionary<long, string> fields) => hiddenFields = fields;

    public void DeleteUserInfo()
    {
        Game.Settings.Delete(EmailSetting);
        (Email, userName) = ("", null);
    }

    internal void BeginRequest() => SupportOpened?.Invoke();

    /// <summary>Sends the request, and returns its number; null when the server did not confirm it.</summary>
    /// <param name="key">The same for every try, so that the server keeps the request once.</param>
    internal async Task<int?> Send(Guid key, string email, string message)
    {
        var body = JsonConvert.SerializeObject(new { key, email, name = userName, message, custom_fields = hiddenFields });
        var call = new WebRequest($"{Address}", "POST") { TimeLimit = LongestWait };
        call.SetJsonBody(body);
        await call.Send();
        if (call.Result != WebResult.Success || NumberIn(call.ResponseText) is not { } number) return null;
        if (email != "") Game.Settings.SetText(EmailSetting, Email = email);
        RequestSent?.Invoke();
        return number;
    }

    static int? NumberIn(string answer)
    {
        try
        {
            return JObject.Parse(answer).ToObject<Receipt>()?.Number;
        }
        catch (JsonException)
        {
            // The answer is no JSON: the login page of a hotel's network, for instance.
            return null;
        }
    }

    sealed record Receipt(int? Number);
}
