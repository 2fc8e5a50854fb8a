/*
 * Keeps the first 16 bytes of the digest as a big-endian number, so that Text writes the digits in
 * the digest's own order.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;

namespace KestRune.LiveOps;

/// <summary>The first 128 bits of a bundle's SHA-256, written as 32 hexadecimal digits.</summary>
static class BundleHash
{
    public static UInt128 Of(byte[] content) => BinaryPrimitives.ReadUInt128BigEndian(SHA256.HashData(content));

    public static string Text(UInt128 hash) => hash.ToString("x32", CultureInfo.InvariantCulture);

    /// <summary>
    /// The length is tested first because TryParse would also take fewer digits; null gives null.
    /// </summary>
    public static UInt128? Parse(string? text) =>
        text?.Length == 32 && UInt128.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var hash) ? hash : null;
}
