using System.Text;
using Newtonsoft.Json;

namespace Backend;

/// <summary>The status and the body with which the server answers a request.</summary>
public sealed record ServerAnswer(int Status, byte[] Body)
{
    /// <summary>Only browsers need it.</summary>
    public string? ContentType { get; init; }

    public static ServerAnswer Json(object content, int status = 200) =>
        new(status, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(content)));

    /// <summary>The request was understood, and the answer is no.</summary>
    public static ServerAnswer Refusal(long code, string message) => Json(new { code, message }, 422);

    public static ServerAnswer Empty(int status = 200) => new(status, []);
}
