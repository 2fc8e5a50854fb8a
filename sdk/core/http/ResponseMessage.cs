using System.Diagnostics.CodeAnalysis;

namespace KestRune.Network;

/// <summary>What came of a request. Nothing is thrown for a line that broke or an answer that makes no sense.</summary>
public sealed class ResponseMessage<TSuccessData, TErrorData>
{
    public StatusCode StatusCode { get; set; } = StatusCode.Failed;

    /// <summary>0 while no answer has come.</summary>
    public int HttpStatusCode { get; set; }

    public TSuccessData? Data { get; set; }

    /// <summary>Why the server refused.</summary>
    public TErrorData? ErrorData { get; set; }

    public DateTime RequestStartTime { get; init; }

    /// <summary>Only a plain 200 with something in it counts.</summary>
    [MemberNotNullWhen(true, nameof(Data))]
    public bool IsSuccessful => HttpStatusCode == 200 && StatusCode == StatusCode.Completed && Data != null;
}
