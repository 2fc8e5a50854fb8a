/*
 * Plays each effect as a routine on a pooled source and decides within a group which effect may
 * sound. PlaySoundEffect takes a source, Play joins the group, starts the sound and watches it,
 * and End takes it off the lists and brings back the group's highest effect. The list started
 * holds what has begun and not yet ended; audioEvents holds the members of each group by its id.
 */
using Engine;

namespace Kestrune.Sound;

public partial class SoundManager
{
    readonly List<SoundSource> audioSourcePool = [];
    readonly Dictionary<string, List<AudioEvent>> audioEvents = [];
    readonly List<AudioEvent> started = [];

    /// <summary>Seconds in which an interrupted effect falls silent, and comes back.</summary>
    public float muteOnInterruptDuration = 0.15f;

    public void PlaySoundEffect(SoundEffect soundEffect, BaseSoundEffectPlayer.Data data)
    {
        // With a mixer, an effect starts even while effects are switched off, and the mixer's
        // volume keeps it silent. Without one nothing would silence it, so it isn't started.
        if (audioMixer == null && !soundEnabled) return;

        // An effect that has just ended may not have been released yet. It has to give up its source and its group first.
        foreach (var ended in started.FindAll(static played => !played.AudioSource.Playing)) End(ended);
        var source = GetAudioSource();
        source.Loop = data.Loop;
        // A loop without a group gets its own name as group, so that Find can reach it to pause or
        // stop it. Other effects without a group join none.
        StartRoutine(Play(new AudioEvent
        {
            GroupId = data.Loop ? GroupOf(soundEffect) : soundEffect.GroupId,
            SoundEffect = soundEffect,
            AudioSource = source,
            FadeInDuration = data.FadeInDuration,
            FadeOutDuration = data.FadeOutDuration,
        }));
    }

    public void PauseSoundEffect(SoundEffect soundEffect) => Find(soundEffect)?.AudioSource.Pause();

    public void StopSoundEffect(SoundEffect soundEffect) => Find(soundEffect)?.Stop();

    static string GroupOf(SoundEffect effect) => effect.GroupId == "" ? effect.Name : effect.GroupId;

    IEnumerator<Wait?> Play(AudioEvent played)
    {
        var (effect, source) = (played.SoundEffect, played.AudioSource);
        source.Clip = effect.AudioClip;
        source.Pitch = 1 + Game.Chance.Between(-effect.PitchVariation, effect.PitchVariation);
        source.Group = GroupInMixer(effect.MixerGroup);

        // A refused effect hasn't started its source, so the source stays free for the next one.
        if (played.GroupId != "" && !Join(played)) yield break;
        played.Start();
        started.Add(played);
        while (source.Playing && started.Contains(played)) yield return null;
        // If PlaySoundEffect has ended this effect first, the source may already play another one.
        // The loop then stops because the effect is no longer in started, and End does nothing.
        End(played);
    }

    /// <summary>False when the effect has to keep silent.</summary>
    bool Join(AudioEvent joining)
    {
        if (GetHighestPriorityAudioEvent(joining.GroupId) is { } highest)
        {
            // Priority 1 against 2 keeps silent. With 2 against 2 or 1, the new effect's behaviour
            // decides.
            if (joining.SoundEffect.PriorityInGroup < highest.SoundEffect.PriorityInGroup) return false;
            if (joining.SoundEffect.BehaviourOnPriorityCollision == Behaviour.DoNotPlay) return false;
            if (joining.SoundEffect.BehaviourOnPriorityCollision == Behaviour.Interrupt) highest.Mute(true, muteOnInterruptDuration);
        }

        if (!audioEvents.TryGetValue(joining.GroupId, out var group)) audioEvents[joining.GroupId] = group = [];
        group.Add(joining);
        return true;
    }

    void End(AudioEvent ended)
    {
        if (!started.Remove(ended)) return;
        ended.EndFade();
        if (!audioEvents.TryGetValue(ended.GroupId, out var group)) return;
        group.Remove(ended);
        if (group.Count == 0) audioEvents.Remove(ended.GroupId);
        // Whichever effect is now the highest fades back to full volume, unless it is already
        // fading out for good.
        if (GetHighestPriorityAudioEvent(ended.GroupId) is { } highest) highest.Mute(false, muteOnInterruptDuration);
    }

    /// <summary>The newest of those with the greatest priority; the oldest one where none has any.</summary>
    AudioEvent? GetHighestPriorityAudioEvent(string groupId)
    {
        if (!audioEvents.TryGetValue(groupId, out var group) || group.Count == 0) return null;
        var highest = group[0];
        var priority = 0;
        // Runs from the newest to the oldest. With priorities 0, 2, 1, 2 the last one wins, as the
        // earlier 2 isn't greater; with 0, 0 nothing exceeds 0 and group[0] stays.
        for (var i = group.Count - 1; i >= 0; i--)
        {
            if (group[i].SoundEffect.PriorityInGroup <= priority) continue;
            highest = group[i];
            priority = highest.SoundEffect.PriorityInGroup;
        }

        return highest;
    }

    AudioEvent? Find(SoundEffect effect) =>
        audioEvents.GetValueOrDefault(GroupOf(effect))?.Find(sounding => sounding.SoundEffect.Name == effect.Name);

    /// <summary>
    /// A group of another mixer is replaced by the one of the same name in audioMixer, so that the
    /// volume switches reach it.
    /// </summary>
    MixerGroup? GroupInMixer(MixerGroup? group) =>
        audioMixer == null || group == null || group.Mixer == audioMixer ? group : audioMixer.FindGroup(group.Name) ?? fallbackAudioGroup;

    SoundSource GetAudioSource()
    {
        foreach (var source in audioSourcePool)
        {
            if (!source.Playing) return source;
        }

        return CreateAudioSource();
    }

    SoundSource CreateAudioSource()
    {
        var added = new SoundSource();
        Object.Add(new SceneObject("AudioSource", added));
        audioSourcePool.Add(added);
        return added;
    }
}
