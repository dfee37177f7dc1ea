using Client.Cameras;
using Client.Startup;
using Engine.Logs;
using Engine.Scenes;
using Engine.Sound;
using Engine.Storage;
using Engine.Time;

namespace Client.Sounds;

/// <summary>Plays everything that isn't tied to a place, keeps the player's volumes, and lets the world sound as near as it is.</summary>
public sealed partial class AudioManager : SceneSingleton<AudioManager>
{
    // They name both the player's setting and the mixer's parameter.
    public const string SFXValue = "volSFX", MusicValue = "volMusic";

    public const string SFXMuted = "mutedSFX", MusicMuted = "mutedMusic";
    public const int Muted = 1, UnMuted = 0;
    public const string AmbientLowKey = "ambientLow", AmbientHighKey = "ambientHigh";

    /// <summary>The volume of both layers, which step back while there is music.</summary>
    public const string AmbientKey = "ambient";

    /// <summary>In decibels, as is the next one.</summary>
    public const float NormalAudioValue = 0;
    public const float MutedAudioValue = -80;
    public const float ZoomLevelEpsilon = 0.0001f;
    private const float UnderMusic = -5, DecibelsInASecond = 2.5f;

    public AudioSource SoundEffectsSource = null!;
    public AudioSource MusicSource = null!;

    /// <summary>From the camera's zoom to the decibels of what is heard from nearby, and from high above.</summary>
    public AnimationCurve LowCurve = new();
    public AnimationCurve HighCurve = new();

    // Before the first frame, the camera's zoom counts as new.
    private float _currentZoomLevel = float.MaxValue;
    private bool _hearsWorld;
    private float _ambience;

    public bool IsSFXMuted { get; private set; }
    public bool IsMusicMuted { get; private set; }

    /// <summary>Reads in decibels, and takes a share of the full loudness: 0 to 1.</summary>
    [NotAuthored]
    public float SFXVolume
    {
        get => IsSFXMuted ? MutedAudioValue : GetSFXVol();
        set => SetVolume(SFXValue, value, IsSFXMuted);
    }

    /// <inheritdoc cref="SFXVolume"/>
    [NotAuthored]
    public float MusicVolume
    {
        get => IsMusicMuted ? MutedAudioValue : GetMusicVol();
        set => SetVolume(MusicValue, value, IsMusicMuted);
    }

    /// <summary>The player's choice, muted or not.</summary>
    public static float GetSFXVol() => Settings.GetFloat(SFXValue, NormalAudioValue);
    public static float GetMusicVol() => Settings.GetFloat(MusicValue, NormalAudioValue);

    /// <summary>Nothing is minus infinity.</summary>
    public static float LinearizeToDb(float ratio) => 20 * MathF.Log10(ratio);
    public static float LinearizeFromDb(float db) => MathF.Pow(10, db / 20);

    /// <summary>Before the player sees the world.</summary>
    public void Init()
    {
        _initDone = true;
        StartMusic();
    }

    public static void Cleanup() => Log.Line("AudioManager.Cleanup");

    public void ToggleSFX(bool isOn)
    {
        IsSFXMuted = !isOn;
        Keep(SFXMuted, IsSFXMuted);
        Mixer.SetDecibels(SFXValue, SFXVolume);
        EnableEffects();
    }

    /// <summary>At a zoom from 0 to 1; nothing before the world is there.</summary>
    public float GetLowAmbient(float zoom) => GetAmbient(LowCurve, zoom);
    public float GetHighAmbient(float zoom) => GetAmbient(HighCurve, zoom);

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        MusicSource.Enabled = false;
        _limited = new(number => AddEventSource(isLimited: true, number), () => MaxSources);
        _unlimited = new(number => AddEventSource(isLimited: false, number), static () => int.MaxValue);

        IsSFXMuted = Settings.GetInt(SFXMuted) == Muted;
        IsMusicMuted = Settings.GetInt(MusicMuted) == Muted;
        Mixer.SetDecibels(SFXValue, SFXVolume);
        Mixer.SetDecibels(MusicValue, MusicVolume);
        EnableEffects();
    }

    protected override void OnFrame()
    {
        PlayList(force: false);
        _ambience = Maths.MoveTowards(_ambience, MusicSource.IsPlaying ? UnderMusic : NormalAudioValue, DecibelsInASecond * Clock.UnscaledDelta);
        Mixer.SetDecibels(AmbientKey, _ambience);
        if (CameraScript.Current is not { } camera) return;

        var hasWorld = GameLoader.State == GameLoader.LoadingState.Loaded;
        if (_hearsWorld == hasWorld && MathF.Abs(camera.CurrentZoomLevel - _currentZoomLevel) <= ZoomLevelEpsilon) return;
        (_hearsWorld, _currentZoomLevel) = (hasWorld, camera.CurrentZoomLevel);
        Mixer.SetDecibels(AmbientLowKey, GetLowAmbient(_currentZoomLevel));
        Mixer.SetDecibels(AmbientHighKey, GetHighAmbient(_currentZoomLevel));
    }

    private static float GetAmbient(AnimationCurve curve, float zoom) =>
        GameLoader.State == GameLoader.LoadingState.Loaded ? curve.Evaluate(zoom) : MutedAudioValue;

    private static void SetVolume(string key, float ratio, bool isMuted)
    {
        var decibels = LinearizeToDb(ratio);
        Settings.Set(key, decibels);
        PrefsHelper.TrySave();
        if (!isMuted) Mixer.SetDecibels(key, decibels);
    }

    private static void Keep(string key, bool isMuted)
    {
        Settings.Set(key, isMuted ? Muted : UnMuted);
        PrefsHelper.TrySave();
    }

    private void EnableEffects()
    {
        SoundEffectsSource.Enabled = !IsSFXMuted;
        _limited.Enable(!IsSFXMuted);
        _unlimited.Enable(!IsSFXMuted);
    }
}
