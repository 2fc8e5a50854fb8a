using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>The game's sounds, their three channels, and which sound gives way to which.</summary>
public static class GameSounds
{
    const string Results = "result";

    static readonly PerGame<SoundMixer> mixer = new(MakeMixer);

    public static SoundMixer Mixer => mixer.Value;

    public static MixerGroup Effects => Mixer.Groups[0];

    public static MixerGroup Music => Mixer.Groups[1];

    public static MixerGroup Ambience => Mixer.Groups[2];

    /// <summary>Plays one of the recordings of that name, each time at a slightly different pitch.</summary>
    public static SoundEffectPlayer Player(string name) => new([.. SoundClip.Variations(name).Select(clip => Effect(name, clip))]);

    static SoundEffect Effect(string name, SoundClip clip)
    {
        // Several bars that fill together would hiss.
        if (name == "quest-fill")
        {
            return new(clip.Name, clip, Effects)
            {
                PitchVariation = 0.03f,
                GroupId = "fill",
                PriorityInGroup = 1,
                BehaviourOnPriorityCollision = Behaviour.DoNotPlay,
            };
        }

        var priority = PriorityOf(name);
        return new(clip.Name, clip, Effects)
        {
            PitchVariation = PitchOf(name),
            GroupId = priority > 0 ? Results : "",
            PriorityInGroup = priority,
            BehaviourOnPriorityCollision = priority > 0 ? Behaviour.Interrupt : Behaviour.Overlap,
        };
    }

    // Two results at once would be noise; the better news wins.
    static int PriorityOf(string name) => name switch
    {
        "lost" or "push" => 1,
        "won" => 2,
        "blackjack" => 3,
        "challenge-won" => 4,
        "level-up" or "level-up-quests" => 5,
        _ => 0,
    };

    // Sounds with a musical tone keep their pitch, to stay in tune with the music.
    static float PitchOf(string name) => name switch
    {
        "shuffle-card" => 0.08f,
        "card-discard" or "chip-tap" or "chip-pass" or "chip-on-felt" or "chip-on-chip" or "chip-on-stack" or "chip-arrive" => 0.06f,
        "card-deal" or "card-flip" or "chips-push" or "chips-away" => 0.05f,
        "hands-split" or "chips-fly" => 0.04f,
        "shuffle-start" or "shuffle-stop" => 0.03f,
        "button" => 0.02f,
        _ => 0,
    };

    static SoundMixer MakeMixer()
    {
        var made = new SoundMixer();
        made.AddGroup("SoundEffects", "SoundEffectsVolume");
        made.AddGroup("Music", "MusicVolume");
        made.AddGroup("Ambience", "AmbienceVolume");

        // It begins before the player's settings are there.
        made.SetFloat("AmbienceVolume", -80);
        return made;
    }
}
