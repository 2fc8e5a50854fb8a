using System.Text;

namespace Engine;

/// <summary>The body of an HTTP answer whose length is not known beforehand.</summary>
sealed class ChunkedStream(Stream line) : Stream
{
    public override bool CanRead => false;

    public override bool CanSeek => false;

    public override bool CanWrite => true;

    public override long Length => throw new NotSupportedException();

    public override long Position
    {
        get => throw new NotSupportedException();
        set => throw new NotSupportedException();
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        if (count == 0) return;
        line.Write(Encoding.ASCII.GetBytes($"{count:X}\r\n"));
        line.Write(buffer, offset, count);
        line.Write("\r\n"u8);
    }

    /// <summary>Without this the receiver knows that the body was cut short.</summary>
    public void End() => line.Write("0\r\n\r\n"u8);

    public override void Flush() => line.Flush();

    public override int Read(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();

    public override void SetLength(long value) => throw new NotSupportedException();
}
