/*
 * Checks sources, mixer groups and pausing by letting game time pass and reading the voices in a
 * recording device. The constructor hands that device to the headless game, so what the game
 * starts ends up in its list. Tests run at least a frame after Play before they look at the
 * voices.
 */
using Xunit;

namespace Engine.Tests;

public sealed class SoundTests : IDisposable
{
    readonly RecordingDevice device = new();
    readonly HeadlessGame game;
    readonly SoundMixer mixer = new();
    readonly MixerGroup music;

    public SoundTests()
    {
        game = HeadlessGame.Start(setup => setup with { SoundDevice = device });
        music = mixer.AddGroup("Music", "MusicVolume");
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("card-deal-1", 0.50)]
    [InlineData("music", 116.36)]
    [InlineData("ambience", 47.30)]
    public void The_length_of_a_sound_is_read_from_its_file(string name, double seconds) =>
        Assert.Equal(seconds, SoundClip.Find(name)!.Seconds, 0.01);

    [Fact]
    public void A_sound_plays_for_its_own_time_also_when_nobody_hears_it()
    {
        // This clip lasts 0.50 seconds. It plays for 0.4, stands still for a second that must not
        // count, plays on to 0.45 and is over by 0.55. The single voice shows that it was resumed,
        // not started anew.
        var source = Source("card-deal-1");
        source.Volume = 0;
        source.Play();
        game.Run(seconds: 0.4);
        Assert.True(source.Playing);

        source.Pause();
        game.Run(seconds: 1);
        Assert.False(source.Playing);

        source.Play();
        game.Run(seconds: 0.05);
        Assert.True(source.Playing);
        game.Run(seconds: 0.1);
        Assert.False(source.Playing);
        Assert.Single(device.Voices);
    }

    [Fact]
    public void A_group_that_is_off_from_the_start_is_silent_and_comes_up_without_a_jump()
    {
        // At -80 the group gives volume 0, and at 0 it gives 1. A tenth of a second after the
        // change the volume must lie between 0.2 and 0.5, which a jump would miss, and after 0.4
        // seconds it is full.
        mixer.SetFloat("MusicVolume", -80);
        var source = Source("music", loop: true);
        source.Group = music;
        source.Play();
        game.Frame();
        var voice = Assert.Single(device.Voices);
        Assert.Equal(0, voice.Volume);

        mixer.SetFloat("MusicVolume", 0);
        game.Run(seconds: 0.1);
        Assert.InRange(voice.Volume, 0.2f, 0.5f);
        game.Run(seconds: 0.3);
        Assert.Equal(1, voice.Volume);
    }

    [Fact]
    public void A_paused_game_is_silent_and_what_the_game_had_paused_itself_stays_so()
    {
        var (loop, held) = (Source("music", loop: true), Source("ambience", loop: true));
        loop.Play();
        held.Play();
        game.Frame();
        // The game itself pauses this one before the whole game is paused, so lifting the pause
        // may bring back the music alone.
        held.Pause();

        game.Game.Lifecycle.SetPaused(true);
        Assert.DoesNotContain(device.Voices, voice => voice.Sounds);
        game.Game.Lifecycle.SetPaused(false);
        Assert.Equal(["music"], device.Voices.Where(voice => voice.Sounds).Select(voice => voice.Clip));
    }

    [Fact]
    public void Loops_go_on_through_new_speakers()
    {
        var told = 0;
        game.Game.Sounds.DeviceChanged += () => told++;
        Source("music", loop: true).Play();
        game.Frame();
        // The voice on the old device is lost, so the loop needs a second voice for the same clip,
        // and listeners are told once.
        device.PlugIn();
        game.Frame();
        Assert.Equal(["music", "music"], device.Voices.Select(voice => voice.Clip));
        Assert.Equal(1, told);
    }

    [Fact]
    public void A_missing_sound_is_told_once_and_harms_nothing()
    {
        // Asked twice, reported once: the second call must stay quiet and still return an empty
        // list.
        for (var i = 0; i < 2; i++) Assert.Empty(SoundClip.Variations("bell"));
        Assert.Equal(["There is no sound \"bell-1\": add bell-1.wav to resources/sounds."], game.Lines.Select(line => line.Text));
    }

    static SoundSource Source(string clip, bool loop = false) =>
        SceneObject.Create(clip, new SoundSource { Clip = SoundClip.Find(clip), Loop = loop }).Get<SoundSource>()!;
}
