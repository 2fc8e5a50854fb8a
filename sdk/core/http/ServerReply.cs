using System.Diagnostics.CodeAnalysis;
using Engine;
using Newtonsoft.Json;

namespace KestRune.Network;

/// <summary>
/// What came of a request, whether it went to the game server, to live-ops or to an ad auction. Nothing is thrown for a broken
/// connection or an answer that cannot be read.
/// </summary>
public abstract class ServerReply<TSuccessData, TErrorData>
{
    public DateTime RequestStartTime { get; } = Clock.UtcNow;

    /// <summary>0 while no answer has come.</summary>
    public int HttpStatusCode { get; set; }

    /// <summary>The answer, for a status below 400.</summary>
    public TSuccessData? Data { get; set; }

    /// <summary>Why the server refused, for a status from 400 to 499.</summary>
    public TErrorData? ErrorData { get; set; }

    /// <summary>An answer without data is no success, whatever its status.</summary>
    [MemberNotNullWhen(true, nameof(Data))]
    public bool IsSuccessful => HasGoodStatus && Data != null;

    internal double MillisecondsSinceStart => (Clock.UtcNow - RequestStartTime).TotalMilliseconds;

    protected abstract bool HasGoodStatus { get; }

    static GameClock Clock => RunningGame.Current.Clock;

    /// <summary>Fills <see cref="Data"/> or <see cref="ErrorData"/> from the answer's text.</summary>
    /// <returns>Why the text could not be read, or null when it could.</returns>
    internal async Task<Exception?> Read(string json, JsonSerializerSettings settings)
    {
        // The two waits give a large answer a frame of its own.
        await Clock.Delay(1);
        try
        {
            if (HttpStatusCode >= 400) ErrorData = JsonConvert.DeserializeObject<TErrorData>(json, settings);
            else Data = JsonConvert.DeserializeObject<TSuccessData>(json, settings);
        }
        catch (Exception error)
        {
            return error;
        }

        await Clock.Delay(1);
        return null;
    }
}
