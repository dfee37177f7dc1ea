/*
 * Asks AudioAssetManager for a clip and its mixer group whenever it is enabled, then gives both to
 * the source on the same object and starts it.
 */
using Engine.Logs;
using Engine.Scenes;
using Engine.Sound;

namespace Client.Sounds;

/// <summary>Lets the source beside it sound like a part of the world.</summary>
public sealed class WorldAudioClipFetcher : Component
{
    public AudioHelper.SFX3DAmbientClipName Clip;

    private AudioSource? _source;

    /// <summary>
    /// Adding 1 steps over None, so the clip of value 0 becomes Shore.
    /// </summary>
    protected override void OnEnabled() =>
        AudioAssetManager.Instance.GetWorldAudioClipAndMixer((WorldAmbientAudioType)(Clip + 1), Play, () => Log.Error($"Audio clip not found for {Clip}"));

    private void Play(AudioClip clip, MixerGroup group)
    {
        _source ??= Get<AudioSource>();
        // The source may be gone by the time the clip arrives.
        if (!_source.IsAlive()) return;
        (_source.Clip, _source.Group) = (clip, group);
        _source.Play();
    }
}
