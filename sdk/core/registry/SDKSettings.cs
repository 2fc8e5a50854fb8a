namespace KestRune;

/// <summary>What a game tells the SDK about itself.</summary>
public sealed class SDKSettings
{
    /// <summary>Makes the encrypted files of one game unreadable for another.</summary>
    public string LocalFileEncryptionKey { get; set; } = "";
}
