using System.Buffers.Binary;
using Engine;

namespace KestRune.Analytics;

/// <summary>
/// A few numbers in a tiny file, for what a kill must not lose although the stored settings follow only later. Changing one
/// allocates nothing. While the file fails they live in memory, and the next run goes by the stored settings.
/// </summary>
sealed class NoteFile
{
    readonly byte[] numbers;
    readonly OpenFile? file;

    /// <param name="count">How many numbers there are. Each is 0 until it is set.</param>
    public NoteFile(string name, int count)
    {
        numbers = new byte[count * sizeof(long)];
        try
        {
            file = new OpenFile(Path.Combine(RunningGame.Current.Files.DataFolder, name));
            if (file.Length == numbers.Length) file.Read(0, numbers);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            file?.Dispose();
            file = null;
        }
    }

    public long this[int index]
    {
        get => BinaryPrimitives.ReadInt64LittleEndian(numbers.AsSpan(index * sizeof(long)));
        set
        {
            BinaryPrimitives.WriteInt64LittleEndian(numbers.AsSpan(index * sizeof(long)), value);
            try
            {
                file?.Write(0, numbers);
                file?.Flush();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // The next change writes all numbers again.
            }
        }
    }
}
