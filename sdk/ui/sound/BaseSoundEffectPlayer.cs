/*
 * Chooses an effect from the list that a subclass supplies and hands it to the SoundManager.
 * Pointer and life cycle callbacks become Occurrence flags, and On compares these with playOn,
 * pauseOn and stopOn to call Play, Pause or Stop. currentIndex remembers the last choice, which is
 * what Pause and Stop act on. Players that share a staticId also share their place in the order,
 * through StaticIndices.
 */
using Engine;

namespace Kestrune.Sound;

/// <summary>
/// Picks one of its effects each time and plays it, when it is told to or when something happens to its object.
/// </summary>
public abstract class BaseSoundEffectPlayer : Component, IPointerDown, IPointerClick, IPointerUp
{
    static readonly PerGame<Dictionary<string, int>> StaticIndices = new(() => []);

    public Order playOrder;
    public Occurrence playOn;
    public Occurrence pauseOn;
    public Occurrence stopOn;
    public bool loop;

    /// <summary>Players with the same id go through their effects together.</summary>
    public string staticId = "";

    public float fadeInDuration;
    public float fadeOutDuration;

    /// <summary>
    /// It is -1 before the first Play and after ResetIndex. Pause and Stop do nothing then, and a
    /// sequential player without a shared place begins at slot 0.
    /// </summary>
    int currentIndex = -1;
    Selectable? selectable;
    bool isQuitting;

    public bool HasStaticIndex => staticId != "";

    protected abstract IReadOnlyList<SoundEffect> SoundEffects { get; }

    public static bool HasFlag(Occurrence state, Occurrence flag) => (state & flag) != 0;

    public static bool IsValid(SoundEffect? effect) => effect is { AudioClip: not null, MixerGroup: not null };

    public void Play()
    {
        if (SoundEffects.Count == 0) return;
        currentIndex = NextIndex();
        var effect = SoundEffects[currentIndex];
        if (IsValid(effect)) SoundManager.Instance.PlaySoundEffect(effect, new Data(loop, fadeInDuration, fadeOutDuration));
        else Game.Journal.Error($"Invalid Sound Effect in slot {currentIndex} of {Name}'s Sound Effect Player.");
    }

    public void Pause()
    {
        if (currentIndex != -1) SoundManager.Instance.PauseSoundEffect(SoundEffects[currentIndex]);
    }

    public void Stop()
    {
        if (currentIndex != -1) SoundManager.Instance.StopSoundEffect(SoundEffects[currentIndex]);
    }

    public void ResetIndex()
    {
        currentIndex = -1;
        if (HasStaticIndex && StaticIndices.Value.ContainsKey(staticId)) StaticIndices.Value[staticId] = -1;
    }

    public virtual void OnPointerDown(PointerEvent pointer) => OnTouched(Occurrence.Down);

    public virtual void OnPointerClick(PointerEvent pointer) => OnTouched(Occurrence.Click);

    public virtual void OnPointerUp(PointerEvent pointer) => OnTouched(Occurrence.Release);

    protected override void OnEnabled() => On(Occurrence.Enable);

    protected override void OnStart() => selectable = Get<Selectable>();

    protected override void OnDisabled()
    {
        // Once OnQuit has run, being disabled no longer plays, pauses or stops a sound.
        if (!isQuitting) On(Occurrence.Disable);
    }

    protected override void OnQuit() => isQuitting = true;

    void OnTouched(Occurrence occurrence)
    {
        // The selectable is looked up in OnStart. Without one, or while it can't be used, touches
        // make no sound.
        if (selectable.Exists() && selectable.IsInteractable()) On(occurrence);
    }

    void On(Occurrence occurrence)
    {
        // The order counts where one occurrence is set for several actions: with Click in both
        // playOn and stopOn, the effect starts and is told to stop at once.
        if (HasFlag(playOn, occurrence)) Play();
        if (HasFlag(pauseOn, occurrence)) Pause();
        if (HasFlag(stopOn, occurrence)) Stop();
    }

    int NextIndex()
    {
        if (SoundEffects.Count < 2) return 0;
        if (playOrder == Order.Random) return Game.Chance.Int(SoundEffects.Count);
        // A shared id without an entry goes on from this player's own index. With three effects, 0
        // leads to 1 and 2, and then 3 wraps to 0; the same check catches a shared index from a
        // player with a longer list.
        var next = (HasStaticIndex ? StaticIndices.Value.GetValueOrDefault(staticId, currentIndex) : currentIndex) + 1;
        if (next >= SoundEffects.Count) next = 0;
        if (HasStaticIndex) StaticIndices.Value[staticId] = next;
        return next;
    }

    /// <summary>How an effect is to be played.</summary>
    public readonly record struct Data(bool Loop, float FadeInDuration, float FadeOutDuration);
}
