/*
 * Carries either a value under OkCode or an error code with its source and summary; Success and
 * Failure each fill one of these forms and leave the other's members null.
 */
namespace Kestrune.AgeVerification;

/// <summary>The result of an evaluation, or why there is none.</summary>
public readonly record struct AgeVerificationInitResult(
    int ErrorCode, string Operation, string? Source, string? Summary, AgeVerificationResult? Value)
{
    public const int OkCode = 0;
    public const int FetcherFailedCode = 3;
    public const int GateFailedCode = 10;
    public const int UnexpectedFailureCode = 99;
    public const string OperationInitialize = "initialize";
    public const string SourceFetcher = "fetcher";
    public const string SourceGate = "gate";
    public const string SourceUnknown = "unknown";

    /// <summary>
    /// The code alone decides, whatever Value holds, so Failure must be given a code other than 0.
    /// </summary>
    public bool IsSuccess => ErrorCode == OkCode;

    public bool IsError => !IsSuccess;

    public static AgeVerificationInitResult Success(AgeVerificationResult result) => new(OkCode, OperationInitialize, null, null, result);

    public static AgeVerificationInitResult Failure(int errorCode, string source, string summary) =>
        new(errorCode, OperationInitialize, source, summary, null);
}
