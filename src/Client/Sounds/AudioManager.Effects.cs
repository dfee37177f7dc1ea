using Engine.Logs;
using Engine.Sound;
using Engine.Time;
using Simulation.Sounds;

namespace Client.Sounds;

public sealed partial class AudioManager
{
    /// <summary>Seconds in which the same sound again would only be the same one, louder.</summary>
    private const double Together = 0.05;

    /// <summary>So many short sounds at a time.</summary>
    public int MaxSources = 5;

    // one for short sounds, one for those that somebody stops
    private AudioSourcePool _limited = null!;
    private AudioSourcePool _unlimited = null!;

    private readonly Dictionary<UIAudioTypes, double> _lastPlayed = [];
    private double _lastEventTime = double.NegativeInfinity;

    private static AudioAssetManager Assets => AudioAssetManager.Instance;

    /// <summary>Once, also if several things that happen together ask for it.</summary>
    public void PlayOneShot(UIAudioTypes type)
    {
        if (Clock.Realtime < _lastPlayed.GetValueOrDefault(type, double.NegativeInfinity) + Together) return;
        _lastPlayed[type] = Clock.Realtime;
        Load(type, (asset, clip) =>
        {
            if (asset.RandomizeOnPlay) PlayAudioEvent(clip, asset.GetVolume());
            else SoundEffectsSource.PlayOneShot(clip, asset.GetVolume());
        });
    }

    /// <summary>Always the same, however often.</summary>
    public void PlayRepeat(UIAudioTypes type) => Load(type, (asset, clip) => SoundEffectsSource.PlayOneShot(clip, asset.GetVolume()));

    /// <param name="type">The sound that shall go on and on.</param>
    /// <param name="callback">Gets what plays it, to stop it later; none if there is no such sound.</param>
    public void PlayLooping(UIAudioTypes type, Action<AudioSource?> callback)
    {
        if (Assets.UIAudioTypeHasValidAudioAsset(type))
            Load(type, (asset, clip) => callback(PlayLoopingAudioEvent(clip, asset.GetVolume(), asset.RandomizeOnPlay)), () => callback(null));
        else callback(null);
    }

    /// <summary>A little different each time.</summary>
    public void PlayAudioEvent(AudioClip clip, float masterVolume)
    {
        var source = _limited.GetEventAudioSource();
        if (!source.Enabled) return;
        Vary(source, masterVolume);
        Play(source, clip);
    }

    public AudioSource PlayLoopingAudioEvent(AudioClip clip, float masterVolume, bool randomize)
    {
        var source = _unlimited.GetEventAudioSource();
        if (!source.Enabled) return source;
        source.Loop = true;
        if (randomize) Vary(source, masterVolume);
        else (source.Pitch, source.Volume) = (1, masterVolume);
        Play(source, clip);
        return source;
    }

    public void PlayAudioEvent(string eventName) => PlayVariant(eventName, static _ => 1);

    /// <param name="eventName">The event that happened.</param>
    /// <param name="deltaPitch">From the lowest (0) to the highest (1).</param>
    public void PlayAudioEvent(string eventName, float deltaPitch) =>
        PlayVariant(eventName, variance => Maths.Lerp(variance.MinPitch, variance.MaxPitch, deltaPitch));

    /// <summary>Drops sounds of lists and sliders, which would rattle: those that come too soon after the last one, whatever that was.</summary>
    public void BufferAudioEvent(string eventName, float pitch, float eventsPerSec)
    {
        if (Clock.Realtime <= _lastEventTime + 1 / eventsPerSec) return;
        _lastEventTime = Clock.Realtime;
        PlayAudioEvent(eventName, pitch);
    }

    public void PlayTest() => PlayAudioEvent("Test");

    private static void Load(UIAudioTypes type, Action<UIAudioAsset, AudioClip> loaded, Action? failed = null)
    {
        if (!Assets.UIAudioTypeHasValidAudioAsset(type)) return;
        var asset = Assets.GetUIAudioAsset(type);
        asset.LoadAsset(clip => loaded(asset, clip), () =>
        {
            Log.Error($"Missing UI Audio! : {type}");
            failed?.Invoke();
        });
    }

    private static void Vary(AudioSource source, float masterVolume)
    {
        var variance = Assets.DefaultAudioVariance;
        (source.Pitch, source.Volume) = (variance.GetPitch(), variance.GetVolume() * masterVolume);
    }

    private static void Play(AudioSource source, AudioClip clip)
    {
        source.Clip = clip;
        source.Play();
    }

    private void PlayVariant(string eventName, Func<AudioVariance, float> pitch) => Assets.GetEventAudioVariantAsset(
        eventName,
        variant => variant.LoadAsset(
            clip =>
            {
                var source = _limited.GetEventAudioSource();
                if (!source.Enabled) return;
                (source.Pitch, source.Volume) = (pitch(variant.Variance), 1);
                Play(source, clip);
            },
            () => Log.Error($"PlayAudioEvent Error, attempted to play {eventName} event, missing audio!")),
        () => Log.Error($"PlayAudioEvent Error, attempted to play {eventName} event, not found!"));

    private AudioSource AddEventSource(bool isLimited, int number)
    {
        var copy = SoundEffectsSource.Object.Copy(Object);
        copy.Name = $"AudioEventSource_limited_{isLimited}:{number}";
        var source = copy.Get<AudioSource>()!;
        source.Enabled = !IsSFXMuted;
        return source;
    }
}
