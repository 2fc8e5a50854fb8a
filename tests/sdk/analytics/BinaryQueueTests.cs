/*
 * Checks the ring queue in its file against a plain list of the same records. Add and Dequeue
 * change both sides together, and AssertSameAfterReopening closes the file, opens it again and
 * compares contents, count and length. A queue needs Initialize before its use, which Open takes
 * care of.
 */
using Engine;
using KestRune.Analytics;
using Xunit;

namespace Tests.Sdk.Analytics;

public sealed class BinaryQueueTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<byte[]> expected = [];
    readonly Random chance = new(7);
    BinaryQueue queue;

    public BinaryQueueTests() => queue = Open();

    string FilePath => Path.Combine(game.Game.Files.DataFolder, "queue");

    /// <summary>
    /// Five longs: ring size without this header, offset of the oldest record, end of the records
    /// before the wrap, next write offset and count. Offsets count from the start of the file, so a
    /// new ring begins at 40.
    /// </summary>
    long[] Header => [.. SharedFile.ReadBytes(FilePath)[..40].Chunk(8).Select(bytes => BitConverter.ToInt64(bytes))];

    [Fact]
    public void A_record_that_does_not_fit_behind_the_others_goes_to_the_front_and_one_that_leaves_no_byte_free_doubles_the_ring()
    {
        Assert.Equal([102_400, 40, 40, 40, 0], Header);
        Assert.Equal(new byte[102_400], SharedFile.ReadBytes(FilePath)[40..]);

        Add(59_996);
        Add(39_996);
        Dequeue(1);
        // A record takes 4 more bytes for its length. These 3,000 do not fit between 100,040 and
        // the end at 102,440, so they go to 40.
        Add(2_996);
        Assert.Equal([102_400, 60_040, 100_040, 3_040, 2], Header);
        Assert.Equal([.. BitConverter.GetBytes(2_996), .. expected[^1]], SharedFile.ReadBytes(FilePath)[40..3_040]);

        // From 3,040 on, 57,000 bytes would end exactly at the oldest record, 60,040. The doubled
        // ring first gets the 3,000 moved behind 100,040, then the new record, which ends at
        // 160,040.
        Add(56_996);
        Assert.Equal([204_800, 60_040, 160_040, 160_040, 3], Header);
        AssertSameAfterReopening();

        Assert.Throws<ArgumentOutOfRangeException>(() => queue.Dequeue(4));
        Assert.Throws<ArgumentException>(() => queue.Dequeue(-1));
        Dequeue(3);
        Assert.Equal([204_800, 160_040, 160_040, 160_040, 0], Header);
    }

    [Fact]
    public void A_full_ring_whose_oldest_record_lies_at_its_end_grows_until_the_new_record_fits()
    {
        Add(102_196);
        Add(96);
        Dequeue(1);
        Add(102_096);
        // The records need 100 + 102,100 + 1,000 bytes from offset 102,240 on, up to 205,440. One
        // doubling ends at 204,840, so it takes a second.
        Add(996);
        Assert.Equal(409_600, Header[0]);
        AssertSameAfterReopening();
    }

    [Theory]
    [InlineData(3_000)]
    [InlineData(40_000)]
    [InlineData(300_000)]
    public void Driven_at_random_it_agrees_with_a_plain_list(int longest)
    {
        for (var step = 1; step <= 1_500; step++)
        {
            // The nested draw favours short records and can give length 0.
            if (chance.Next(4) > 0) Add(chance.Next(chance.Next(longest) + 1));
            else Dequeue(Math.Min(expected.Count, chance.Next(7)));
            if (step % 15 == 0) AssertSameAfterReopening();

            // Only a small ring wraps and grows often.
            if (step % 250 != 0) continue;
            queue.Delete();
            expected.Clear();
            queue = Open();
        }
    }

    public void Dispose() => game.Dispose();

    BinaryQueue Open()
    {
        var opened = new BinaryQueue(FilePath);
        opened.Initialize();
        return opened;
    }

    void Add(int length)
    {
        var record = new byte[length];
        Array.Fill(record, (byte)chance.Next(1, 256));
        expected.Add(record);
        queue.Add(new MemoryStream(record));
    }

    void Dequeue(int count)
    {
        expected.RemoveRange(0, count);
        queue.Dequeue(count);
    }

    void AssertSameAfterReopening()
    {
        queue.Dispose();
        queue = Open();
        var read = 0;
        // The first expected[read] is evaluated before read++, so both name the same record.
        queue.ForEach(reader => Assert.True(expected[read].AsSpan().SequenceEqual(reader.ReadBytes(expected[read++].Length))));
        Assert.Equal((expected.Count, queue.TotalFileSize), (read, new FileInfo(FilePath).Length));
    }
}
