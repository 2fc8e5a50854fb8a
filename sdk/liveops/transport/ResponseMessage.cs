using System.Diagnostics.CodeAnalysis;

namespace KestRune.LiveOps;

/// <summary>What came of one call to the live-ops server.</summary>
public sealed class ResponseMessage<TSuccessData, TErrorData>
{
    public StatusCode StatusCode { get; set; } = StatusCode.Failed;

    /// <summary>0 while no answer has come.</summary>
    public int HttpStatusCode { get; set; }

    public TSuccessData? Data { get; set; }

    public TErrorData? ErrorData { get; set; }

    public DateTime RequestStartTime { get; init; }

    /// <summary>An empty answer is no success, whatever its status.</summary>
    [MemberNotNullWhen(true, nameof(Data))]
    public bool IsSuccessful => HttpStatusCode < 300 && StatusCode == StatusCode.Completed && Data != null;
}
