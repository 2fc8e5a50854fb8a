using Engine;
using Kestrune.Sound;
using Xunit;

namespace KestRune.Tests;

public sealed class SoundManagerTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly SoundMixer mixer = new();
    readonly MixerGroup group;
    readonly SoundManager manager;

    public SoundManagerTests()
    {
        group = mixer.AddGroup("SoundEffects", "SoundEffectsVolume");
        manager = new SoundManager { audioMixer = mixer };
        game.Game.Scenes.First.Add(new SceneObject("Sounds", manager));
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, Behaviour.Overlap, 2, true, 1)]
    [InlineData(1, Behaviour.Interrupt, 2, true, 0)]
    [InlineData(1, Behaviour.DoNotPlay, 2, false, 1)]
    [InlineData(2, Behaviour.Interrupt, 1, false, 1)]
    [InlineData(1, Behaviour.Interrupt, 1, true, 0)]
    public void Effects_of_one_group_heed_each_other(int sounding, Behaviour behaviour, int next, bool plays, float volumeOfFirst)
    {
        Play("ambience", sounding);
        Play("blackjack-1", next, behaviour);
        game.Run(0.2);
        Assert.Equal(plays ? 2 : 1, Sources.Count(static source => source.Playing));
        Assert.Equal(volumeOfFirst, Sources[0].Volume);

        game.Run(3);
        Assert.Equal((true, 1f), (Sources[0].Playing, Sources[0].Volume));
    }

    [Fact]
    public void A_player_that_gets_other_effects_stops_the_old_one_and_starts_at_the_first()
    {
        var player = new SoundEffectPlayerFromProvider { playOrder = Order.Sequential, loop = true };
        game.Game.Scenes.First.Add(new SceneObject("Player", player));
        foreach (var names in new[] { ["ambience", "blackjack-1"], new[] { "blackjack-1", "ambience" } })
        {
            SoundEffect[] effects = [.. names.Select(name => new SoundEffect(name, SoundClip.Find(name), group))];
            player.SoundEffectsProvider = new SoundEffectsProvider(effects);
            player.Play();
            game.Run(0.2);
            Assert.Same(effects[0].AudioClip, Assert.Single(Sources, static source => source.Playing).Clip);
        }
    }

    [Fact]
    public void A_stopped_effect_fades_out_and_leaves_its_source_in_good_order()
    {
        var effect = Play("ambience", 0, fade: 1);
        manager.StopSoundEffect(effect);

        // As this one ends, it may not bring the stopped one back.
        Play("button-1", 0);
        game.Run(0.5);
        Assert.InRange(Sources[0].Volume, 0.01f, 0.99f);
        game.Run(0.6);
        Assert.False(Sources[0].Playing);

        Play("ambience", 0);
        game.Run(1);
        Assert.Equal((2, 1f), (Sources.Count, Sources[0].Volume));
    }

    [Theory]
    [InlineData(1, Behaviour.Interrupt, 0)]
    [InlineData(0, Behaviour.Overlap, 0)]
    [InlineData(1, Behaviour.Overlap, 0.5f)]
    public void An_effect_that_has_just_ended_does_nothing_to_the_next(int priority, Behaviour behaviour, float fadeOut)
    {
        var first = Play("ambience", 1, fade: fadeOut);
        if (fadeOut > 0) manager.StopSoundEffect(first);
        Sources[0].Stop();

        Play("ambience", priority, behaviour);
        game.Run(1);
        Assert.Equal((true, 1f), (Assert.Single(Sources).Playing, Sources[0].Volume));
    }

    [Fact]
    public void The_switches_are_kept_and_silence_the_mixer()
    {
        manager.SoundEnabled = false;
        Assert.Equal(-80, mixer.GetFloat("SoundEffectsVolume"));
        Assert.Equal(0, game.Game.Settings.GetInt("KRN_SoundManager_SoundEnabled"));

        game.Game.Settings.SetInt("KRN_SoundManager_MusicEnabled", 2);
        var next = new SoundManager();
        game.Game.Scenes.First.Add(new SceneObject("Next", next));
        Assert.Equal((false, false), (next.SoundEnabled, next.MusicEnabled));
    }

    [Fact]
    public void Players_that_share_an_id_go_through_their_effects_together()
    {
        var (first, second) = (Player("one", "two", "three"), Player("one", "two", "three"));
        for (var i = 0; i < 2; i++)
        {
            first.Play();
            second.Play();
        }

        Assert.Equal(
            ["0 of First", "1 of First", "2 of First", "0 of First"],
            game.Lines.Where(static line => line.Kind == JournalKind.Error).Select(static line => line.Text[29..39]));
    }

    List<SoundSource> Sources => manager.Object.GetBelow<SoundSource>();

    SoundEffect Play(string clip, int priority, Behaviour behaviour = Behaviour.Overlap, float fade = 0)
    {
        var effect = new SoundEffect(clip, SoundClip.Find(clip)!, group)
        {
            GroupId = "table",
            PriorityInGroup = priority,
            BehaviourOnPriorityCollision = behaviour,
        };
        manager.PlaySoundEffect(effect, new(Loop: clip.StartsWith("ambience", StringComparison.Ordinal), 0, fade));
        return effect;
    }

    /// <summary>Its effects have no sound, so that each play names its slot in the journal.</summary>
    SoundEffectPlayer Player(params string[] effects)
    {
        var player = new SoundEffectPlayer([.. effects.Select(static name => new SoundEffect(name, null, null))])
        {
            playOrder = Order.Sequential,
            staticId = "deal",
        };
        game.Game.Scenes.First.Add(new SceneObject("First", player));
        return player;
    }
}
