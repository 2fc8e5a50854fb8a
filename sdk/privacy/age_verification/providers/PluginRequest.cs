using Engine;

namespace Kestrune.AgeVerification;

/// <summary>A request to the system whose answer comes through a callback. The first of answer, failure and cancellation counts.</summary>
static class PluginRequest
{
    public const int JniDispatchErrorCode = -200;
    public const int JniUnexpectedErrorCode = -100;

    /// <param name="ask">Gets the function to answer with.</param>
    /// <param name="failed">Gives what stands for the answer when asking throws.</param>
    public static async Task<T> Ask<T>(Action<Action<T>> ask, Func<Exception, T> failed, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        var answer = new Completion<T>();
        using var calledOff = ct.Register(() => answer.Cancel());
        try
        {
            ask(result => answer.Complete(result));
        }
        catch (Exception error)
        {
            answer.Complete(failed(error));
        }

        return await answer.Task;
    }

    /// <summary>Logs why a provider could not ask, and gives the code for it. The system's own refusal is no fault of the game.</summary>
    public static int Report(string provider, Exception error)
    {
        if (error is InvalidOperationException)
        {
            AgeLog.Logger.Warning?.Log(
                $"{provider}: JNI dispatch failed → ApiUnavailable (errCode={JniDispatchErrorCode}). Message: {error.Message}");
            return JniDispatchErrorCode;
        }

        AgeLog.Logger.Error?.Log($"{provider}: unexpected throwable → ApiUnavailable (errCode={JniUnexpectedErrorCode}): {error}");
        return JniUnexpectedErrorCode;
    }
}
