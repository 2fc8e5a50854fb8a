/*
 * Indexes the pictures of an AVI file once and decodes them singly on demand. The constructor
 * walks the nested chunks, takes size and frame time from the main header and notes the byte range
 * of each picture; only then does it check the values. Decode reads just this finished index and
 * the file's bytes, which are kept without a copy and so must not be changed by the caller.
 */
using System.Buffers.Binary;
using SkiaSharp;

namespace Engine;

/// <summary>A film of JPEG pictures in an AVI file. Each picture stands alone, so any of them can be shown next. Sound is skipped.</summary>
sealed class MotionJpeg
{
    /// <summary>
    /// Bounds a decoded picture to 4096 × 4096 × 4 bytes, which is 64 MiB.
    /// </summary>
    const int LargestSide = 4096;
    const int DeepestList = 8;
    const int ChunkHead = 8;
    const int MainHeaderLength = 40;

    readonly byte[] file;
    readonly List<Range> frames = [];

    /// <exception cref="InvalidDataException">The file is not Motion-JPEG in AVI, or is incomplete.</exception>
    public MotionJpeg(byte[] file)
    {
        this.file = file;
        if (file.Length < 12 || !file.AsSpan().StartsWith("RIFF"u8) || !file.AsSpan(8).StartsWith("AVI "u8))
        {
            throw new InvalidDataException("The video is no Motion-JPEG in an AVI file.");
        }

        ReadChunks(12, EndOfChunk(0, file.Length), depth: 0);
        if (Width is < 1 or > LargestSide || Height is < 1 or > LargestSide) throw new InvalidDataException("The video has no usable size.");
        if (FrameSeconds is <= 0 or > 1) throw new InvalidDataException("The video has no usable frame rate.");
        if (frames.Count == 0) throw new InvalidDataException("The video has no pictures.");
    }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public double FrameSeconds { get; private set; }

    public int FrameCount => frames.Count;

    /// <summary>May be called on any thread.</summary>
    /// <exception cref="InvalidDataException">The picture is damaged.</exception>
    public TexturePixels Decode(int frame)
    {
        using var data = SKData.CreateCopy(file.AsSpan(frames[frame]));
        using var codec = SKCodec.Create(data);
        // The size must match the header, because the buffer below is allocated from Width and
        // Height and the codec writes straight into it.
        if (codec is not { EncodedFormat: SKEncodedImageFormat.Jpeg } || codec.Info.Size != new SKSizeI(Width, Height)) throw Damaged(frame);
        // On success the caller owns the pixels and disposes of them; on failure they are freed
        // here.
        var pixels = new TexturePixels(Width, Height, grey: false, withCopies: false);
        if (codec.GetPixels(new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels.Address) == SKCodecResult.Success)
        {
            return pixels;
        }

        pixels.Dispose();
        throw Damaged(frame);
    }

    static InvalidDataException Damaged(int frame) => new($"Picture {frame} of the video is damaged.");

    void ReadChunks(int at, int end, int depth)
    {
        if (depth > DeepestList) throw new InvalidDataException("The video's lists are nested too deeply.");
        while (at + ChunkHead <= end)
        {
            var (start, stop) = (at + ChunkHead, EndOfChunk(at, end));
            var name = file.AsSpan(at, 4);
            // A list's content begins with a four-byte type, which is skipped to reach its first
            // inner chunk.
            if (name.SequenceEqual("LIST"u8)) ReadChunks(start + 4, stop, depth + 1);
            else if (name.SequenceEqual("avih"u8) && stop - start >= MainHeaderLength) ReadMainHeader(start);
            else if (name.SequenceEqual("00dc"u8)) AddFrame(start..stop);
            // Chunks start at even offsets: one with 5 bytes of content from 20 to 25 is followed
            // by the next at 26.
            at = stop + ((stop - start) % 2);
        }
    }

    // An empty chunk repeats the picture before it.
    void AddFrame(Range frame)
    {
        // The repeat reuses the same byte range, so timing stays right; an empty chunk before the
        // first picture is dropped.
        if (!frame.Start.Equals(frame.End)) frames.Add(frame);
        else if (frames.Count > 0) frames.Add(frames[^1]);
    }

    /// <summary>
    /// The time is stored in microseconds: 40000 gives 0.04 seconds, or 25 pictures a second.
    /// </summary>
    void ReadMainHeader(int at) => (FrameSeconds, Width, Height) = (Number(at) / 1e6, Number(at + 32), Number(at + 36));

    /// <summary>
    /// Compares the length with the room left rather than adding first, so a huge length cannot
    /// overflow; a negative one is refused too.
    /// </summary>
    int EndOfChunk(int at, int limit) => Number(at + 4) is >= 0 and var length && length <= limit - at - ChunkHead
        ? at + ChunkHead + length
        : throw new InvalidDataException("The video is cut off.");

    int Number(int at) => BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at));
}
