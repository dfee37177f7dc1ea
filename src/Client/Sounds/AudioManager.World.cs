using Client.Cameras;
using Engine.Scenes;
using Engine.Sound;
using Engine.Time;

namespace Client.Sounds;

public sealed partial class AudioManager
{
    /// <summary>Through which the places of the world are heard.</summary>
    [Optional] public MixerGroup Group = MixerGroup.Default;

    private readonly Dictionary<AudioClip, int> _audioCounts = [];
    private readonly Dictionary<AudioClip, AudioSource> _audioSources = [];
    private readonly Dictionary<AudioClip, long> _lastModified = [];

    /// <summary>Somebody who sounds like this has come into earshot.</summary>
    public void AddWorldSource(AudioClip clip) => UpdateSources(clip, GetOrAddSource(clip), state: true);

    /// <summary>And has left it.</summary>
    public void RemoveAudioSource(AudioClip clip) => UpdateSources(clip, _audioSources.GetValueOrDefault(clip), state: false);

    /// <summary>The nearest of all places that sound alike counts in each frame.</summary>
    public void ModifySource(AudioClip clip, float volume)
    {
        var source = GetOrAddSource(clip);
        var isFirst = _lastModified.GetValueOrDefault(clip) != Clock.FrameCount;
        _lastModified[clip] = Clock.FrameCount;
        source.Volume = isFirst ? volume : MathF.Max(source.Volume, volume);
    }

    /// <summary>All places that sound alike share one, which is always where the camera looks.</summary>
    public AudioSource GetOrAddSource(AudioClip clip)
    {
        if (_audioSources.GetValueOrDefault(clip) is { } known && known.IsAlive()) return known;

        var source = new SceneObject($"WorldAudio_{clip.Name}", CameraScript.Current?.Object).Add<AudioSource>();
        (source.Clip, source.Group, source.Loop, source.Volume, source.SpatialBlend) = (clip, Group, true, 0, 0);
        source.Play();
        return _audioSources[clip] = source;
    }

    public void UpdateSources(AudioClip clip, AudioSource? source, bool state)
    {
        if (!source.IsAlive()) return;
        if (ModifyAudioCount(clip, state) < 1) source.Volume = 0;
        else if (!source.IsPlaying) source.Play();
    }

    public int ModifyAudioCount(AudioClip clip, bool add) => _audioCounts[clip] = _audioCounts.GetValueOrDefault(clip) + (add ? 1 : -1);
}
