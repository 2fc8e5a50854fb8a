using System.Security.Cryptography;
using System.Text;
using Engine;

namespace KestRune;

/// <content>
/// Files that a curious player cannot simply read or change. The key can be worked out from the game, so they are no place for
/// a secret. After a byte with the version follows the text, filled up with zeros to whole blocks.
/// </content>
public static partial class JSON
{
    const byte EncryptedVersion = 1;

    /// <inheritdoc cref="SerializeToFile"/>
    public static void SerializeToEncryptedFile(string filePath, object? o)
    {
        using var aes = CreateAes();
        var text = aes.EncryptCbc(Encoding.UTF8.GetBytes(Serialize(o)), aes.IV, PaddingMode.Zeros);
        SafeFile.WriteBytes(filePath, [EncryptedVersion, .. text]);
    }

    /// <summary>The text of the file; null when it is of no known version.</summary>
    /// <exception cref="CryptographicException">The file has been cut off.</exception>
    public static string? ReadEncryptedFile(string filePath) => Decrypt(SharedFile.ReadBytes(filePath));

    public static T DeserializeFromEncryptedFile<T>(string filePath, T defaultValue)
    {
        var value = defaultValue;
        SafeFile.ReadBytes(filePath, content => TryDeserialize(() => Decrypt(content), $"encrypted json file \"{filePath}\"", ref value));
        return value;
    }

    static string? Decrypt(byte[] content)
    {
        if (content is [] or [< EncryptedVersion, ..]) return null;
        using var aes = CreateAes();
        var text = aes.DecryptCbc(content.AsSpan(1), aes.IV, PaddingMode.None);
        return Encoding.UTF8.GetString(text.AsSpan().TrimEnd((byte)0));
    }

    static Aes CreateAes()
    {
        var settings = SDKCore.Settings;
        var key = Encoding.UTF8.GetBytes(settings.LocalFileEncryptionKey + RunningGame.Current.Device.BundleIdentifier);
        for (var round = 0; round < 10; round++) key = SHA256.HashData(key);

        var aes = Aes.Create();
        aes.Key = key;
        aes.IV = settings.LocalFileEncryptionVector;
        return aes;
    }
}
