using System.Diagnostics.CodeAnalysis;
using Engine;

namespace Kestrune.Ads.Http;

/// <summary>What came of a request to a server of the ads. Only <see cref="IsSuccessful"/> tells whether it went well.</summary>
public sealed class ResponseMessage<TSuccessData, TErrorData>
{
    public DateTime RequestStartTime { get; } = RunningGame.Current.Clock.UtcNow;

    public StatusCode StatusCode { get; internal set; } = StatusCode.Failed;

    /// <summary>0 when no answer came.</summary>
    public int HttpStatusCode { get; internal set; }

    /// <summary>The answer, for a status below 400.</summary>
    public TSuccessData? Data { get; internal set; }

    /// <summary>The answer, for a status from 400 to 499.</summary>
    public TErrorData? ErrorData { get; internal set; }

    [MemberNotNullWhen(true, nameof(Data))]
    public bool IsSuccessful => this is { HttpStatusCode: 200, StatusCode: StatusCode.Completed, Data: not null };
}
