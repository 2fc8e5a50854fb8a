using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace KestRune.Network;

/// <summary>
/// What every client for JSON over HTTP does alike: it sends a request, tells the log, and reads the answer. What a status means is up to
/// each of them.
/// </summary>
public abstract class JsonHttpClient
{
    protected abstract JsonSerializerSettings Settings { get; }

    /// <summary>Read in place of an answer without text. If this is empty too, nothing is read.</summary>
    protected virtual string EmptyAnswer => "{}";

    /// <summary>Null while nobody reads such lines.</summary>
    protected virtual Action<string>? Info => Log.Logger.Info is { } info ? line => info.Log($"[RORIDU][Http] {line}") : null;

    /// <inheritdoc cref="Info"/>
    protected virtual Action<string>? Error => Log.Logger.Error is { } error ? line => error.Log($"[RORIDU][Http] {line}") : null;

    protected virtual string Outcome(WebRequest request) => $"result: {request.Result}";

    /// <summary>Null when the record cannot be written as JSON.</summary>
    protected string? Serialize(object? request)
    {
        try
        {
            return JsonConvert.SerializeObject(request, Settings);
        }
        catch (Exception error)
        {
            ReportUnwritable(error);
            return null;
        }
    }

    protected virtual void ReportUnwritable(Exception error)
    {
        Error?.Invoke("Failed to serialize request");
        RunningGame.Current.Journal.Exception(error);
    }

    /// <param name="content">What the request says, for the log.</param>
    /// <param name="asReported">Makes a report of the reason why an answer cannot be read.</param>
    /// <returns>False when no answer came, or one that cannot be read.</returns>
    protected async Task<bool> Exchange<TSuccessData, TErrorData>(
        WebRequest request, string content, ServerReply<TSuccessData, TErrorData> reply, Func<Exception, Exception> asReported)
    {
        var name = $"{request.Verb} \"{Secrets.HideInAddress(request.Address)}\"";
        Info?.Invoke($"Request {name}\n{Secrets.HideInJson(content)}\n");
        await request.Send();

        var text = request.ResponseText;
        var code = reply.HttpStatusCode = request.ResponseCode;
        var outcome = $"{name} {code} isDone: {request.IsDone} {Outcome(request)}";
        Info?.Invoke($"Response {outcome} time: {reply.MillisecondsSinceStart} ms\n{Secrets.HideInJson(text)}\n");
        if (request.Result == WebResult.ConnectionError)
        {
            Info?.Invoke($"webRequest failed with error code: {code}");
            return false;
        }

        var json = string.IsNullOrWhiteSpace(text) ? EmptyAnswer : text;
        if (code >= 500 || json == "" || await reply.Read(json, Settings) is not { } error) return true;
        Error?.Invoke($"Failed to deserialize response {outcome}\n{Secrets.HideInJson(text)}\n");
        RunningGame.Current.Journal.Exception(asReported(error));
        return false;
    }
}
