/*
 * Lets the gallery settle for one second, then checks that another second of frames allocates not
 * one byte on this thread.
 */
using Tests.Gallery;
using Xunit;

namespace Engine.Tests;

public sealed class IdleDisplayTests
{
    [Fact]
    public void A_frame_in_which_nothing_changes_allocates_nothing()
    {
        using var game = HeadlessGame.Start();
        Gallery.Open(game.Game);
        game.Run(seconds: 1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(seconds: 1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
