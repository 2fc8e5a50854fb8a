using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Engine;

/// <summary>One HTTP request and its answer, held in memory. Headers and body are sent exactly as they are set.</summary>
public sealed class WebRequest(string address, string verb = "GET")
{
    public const int UsualLongestAnswer = 64 << 20;

    long receivedBytes;
    long expectedBytes;
    WebAnswer? answer;

    public string Address { get; } = address;

    public string Verb { get; } = verb;

    public byte[]? Body { get; set; }

    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Gives up after this time, as with a broken connection. Without it there is no limit.</summary>
    public TimeSpan? TimeLimit { get; set; }

    /// <summary>In bytes. A longer answer counts as a broken connection, before it fills the memory.</summary>
    public int LongestAnswer { get; set; } = UsualLongestAnswer;

    public bool IsDone => answer != null;

    public WebResult Result => answer switch
    {
        null => WebResult.InProgress,
        { Error: not null } => WebResult.ConnectionError,
        { Code: >= 400 } => WebResult.ProtocolError,
        _ => WebResult.Success,
    };

    /// <summary>The part of the answer that has come, from 0 to 1. It stays 0 until the end when the server names no length.</summary>
    public float Progress => IsDone ? 1 : Interlocked.Read(ref expectedBytes) is > 0 and var all ? Math.Min(1, (float)ReceivedBytes / all) : 0;

    public long ReceivedBytes => Interlocked.Read(ref receivedBytes);

    /// <summary>The HTTP status; 0 while there is no answer.</summary>
    public int ResponseCode => answer?.Code ?? 0;

    public byte[] ResponseBytes => answer?.Body ?? [];

    public string ResponseText => SharedFile.Decode(ResponseBytes);

    /// <summary>Why no answer came.</summary>
    public string? Error => answer?.Error;

    /// <summary>Makes a JSON text the body, and says so in the headers.</summary>
    [MemberNotNull(nameof(Body))]
    public void SetJsonBody(string json)
    {
        Body = Encoding.UTF8.GetBytes(json);
        Headers["Content-Type"] = "application/json";
    }

    /// <summary>Ends when the request is done, however it went: look at <see cref="Result"/>. It throws only when it is cancelled.</summary>
    public Task Send(CancellationToken cancel = default) => RunningGame.Current.Web.Send(this, cancel);

    internal void Finish(WebAnswer with) => answer = with;

    internal void Expect(long bytes) => Interlocked.Exchange(ref expectedBytes, bytes);

    internal void Receive(int bytes) => Interlocked.Add(ref receivedBytes, bytes);
}
