namespace Engine;

/// <summary>A file that is made anew for everybody who asks for it.</summary>
/// <param name="Path">What follows the port in its address.</param>
/// <param name="Write">Called on other threads, several at a time.</param>
public sealed record OfferedDownload(string Path, string FileName, string ContentType, Action<Stream> Write);
