/*
 * Plays the scripted ten rounds, whose own steps check the credits, and expects a journal without
 * errors.
 */
using Engine;
using Xunit;

namespace Tests.Play;

public sealed class PlayTests
{
    [Fact]
    public void Ten_rounds_pay_what_the_cards_say_while_the_window_takes_every_shape()
    {
        using var game = TenRounds.Play();
        Assert.DoesNotContain(game.Lines, line => line.Kind is JournalKind.Error or JournalKind.Exception);
    }
}
