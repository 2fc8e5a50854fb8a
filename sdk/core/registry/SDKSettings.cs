namespace KestRune;

/// <summary>What a game tells the SDK about itself.</summary>
public sealed class SDKSettings
{
    /// <summary>Makes the encrypted files of one game unreadable for another.</summary>
    public string LocalFileEncryptionKey { get; set; } = "";

    /// <summary>16 bytes, the same for all encrypted files of a game.</summary>
    public byte[] LocalFileEncryptionVector { get; set; } = new byte[16];
}
