using Engine.Scenes;

namespace Engine.Sound;

/// <summary>Plays clips at its object's place. Switched off, it is silent and starts nothing.</summary>
public sealed class AudioSource : Component
{
    // one-shots sound on beside the clip, each at a volume of its own
    private readonly List<(IVoice Voice, float Volume)> _shots = [];
    private IVoice? _voice;

    [Optional] public AudioClip? Clip { get; set; }
    [Optional] public MixerGroup? Group { get; set; }

    /// <summary>0 to 1, before the mixer.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Also the speed.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>Starts by itself whenever it is switched on.</summary>
    public bool PlaysAtOnce { get; set; }

    /// <summary>0 sounds the same everywhere; 1 fades with the distance and comes from its side.</summary>
    public float SpatialBlend { get; set; }

    /// <summary>Metres up to which it keeps its full volume, and from which on it can't be heard.</summary>
    public float NearDistance { get; set; } = 10;
    public float FarDistance { get; set; } = 200;

    public bool IsPlaying => _voice is { IsPlaying: true };

    /// <summary>From the start, also when it was playing already.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null || !IsActiveAndEnabled) return;
        _voice = Ears.Speaker.Play(Clip, Loop);
        Tune();
    }

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
    }

    /// <summary>Once, over whatever it plays.</summary>
    public void PlayOneShot(AudioClip? clip, float volume = 1)
    {
        if (clip is null || !IsActiveAndEnabled) return;
        _shots.Add((Ears.Speaker.Play(clip, false), volume));
        Tune();
    }

    protected internal override void OnEnabled()
    {
        if (PlaysAtOnce) Play();
    }

    protected internal override void OnDisabled()
    {
        Stop();
        foreach (var (voice, _) in _shots) voice.Stop();
        _shots.Clear();
    }

    protected internal override void OnAfterWorld()
    {
        if (_voice is null && _shots.Count == 0) return;
        for (var i = _shots.Count - 1; i >= 0; i--)
            if (!_shots[i].Voice.IsPlaying) _shots.RemoveAt(i);
        Tune();
    }

    private void Tune()
    {
        var (near, pan) = Hear();
        var loudness = Maths.Clamp01(Volume) * (Group ?? MixerGroup.Default).Loudness * near;
        _voice?.Tune(loudness, Pitch, pan);
        foreach (var (voice, volume) in _shots) voice.Tune(loudness * volume, Pitch, pan);
    }

    private (float Near, float Pan) Hear()
    {
        if (SpatialBlend <= 0 || Ears.At is not { } ears) return (1, 0);
        var way = Object.Position - ears.Position;
        var near = 1 - Maths.InverseLerp(NearDistance, FarDistance, way.Length);
        // never quite from one side: a town at the edge of the picture would sound as if behind the ear
        var pan = Vector3.Dot(way.Normalized, ears.Right) * 0.8f;
        return (Maths.Lerp(1, near * near, SpatialBlend), pan * Maths.Clamp01(SpatialBlend));
    }
}
