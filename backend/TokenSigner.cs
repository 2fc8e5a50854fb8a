using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;

namespace Backend;

/// <summary>Signs claims as JSON Web Tokens and verifies them. The key is not saved, so tokens are valid only while this server runs.</summary>
class TokenSigner<TClaims>
    where TClaims : class
{
    const string Header = """{"alg":"HS256","typ":"JWT"}""";

    readonly byte[] key = RandomNumberGenerator.GetBytes(32);

    public string Sign(TClaims claims)
    {
        var content = $"{Encode(Header)}.{Encode(JsonConvert.SerializeObject(claims))}";
        return $"{content}.{SignatureOf(content)}";
    }

    /// <summary>Null for a token that was not signed here. The algorithm named in its header is ignored.</summary>
    public TClaims? Read(string? token)
    {
        if (token?.Split('.') is not [var header, var claims, var signature]) return null;
        var expected = Encoding.UTF8.GetBytes(SignatureOf($"{header}.{claims}"));
        if (!CryptographicOperations.FixedTimeEquals(expected, Encoding.UTF8.GetBytes(signature))) return null;
        return JsonConvert.DeserializeObject<TClaims>(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(claims)));
    }

    static string Encode(string json) => Base64Url.EncodeToString(Encoding.UTF8.GetBytes(json));

    string SignatureOf(string content) => Base64Url.EncodeToString(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(content)));
}
