namespace Kestrune.Ads.Http;

/// <summary>Whether an answer came and could be read. A refusal counts as completed.</summary>
public enum StatusCode
{
    Completed = 0,
    Failed = 1,
    ServerError = 2,
}
