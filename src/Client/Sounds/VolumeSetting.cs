using Client.Startup;
using Engine.Interface;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Sounds;

namespace Client.Sounds;

/// <summary>A slider and a switch for one of the two volumes.</summary>
public sealed partial class VolumeSetting : Component
{
    public VolumeTypes Type;
    public Label Label = null!;
    public Slider VolumeSlider = null!;

    /// <summary>On while there is sound.</summary>
    public Toggle MuteToggle = null!;
    public Signal OnLocked = new();
    public Signal OnUnlocked = new();

    private bool _locked;
    private float _previousValue;

    /// <summary>The stored setting with what the player comes back to after he has dragged the sound down to nothing.</summary>
    private string AudibleVolume => $"audible{Type}";

    public static void PlayToggleSound(bool isOn)
    {
        if (GameLoader.State == GameLoader.LoadingState.Loaded) AudioManager.Current?.PlayOneShot(isOn ? UIAudioTypes.ToggleOn : UIAudioTypes.ToggleOff);
    }

    /// <summary>Each time that its screen opens.</summary>
    public void Init()
    {
        VolumeSlider.ValueChanged.Remove(OnValueChanged);
        MuteToggle.Changed.Remove(OnMuteStateChanged);
        VolumeSlider.HandleReleased.Remove(Remember);
        ShowVolume();
        MuteToggle.IsChecked = GetMuteState();
        VolumeSlider.ValueChanged.Add(OnValueChanged);
        MuteToggle.Changed.Add(OnMuteStateChanged);
        VolumeSlider.HandleReleased.Add(Remember);
    }

    /// <summary>While locked, the slider only shows the volume.</summary>
    public void SetLockState(bool isLocked) => _locked = isLocked;

    /// <summary>In decibels.</summary>
    public float GetVolume() => Type switch
    {
        VolumeTypes.Music => AudioManager.Instance.MusicVolume,
        VolumeTypes.SFX => AudioManager.Instance.SFXVolume,
        _ => 0,
    };

    /// <summary>Whether there is sound.</summary>
    public bool GetMuteState() => Type switch
    {
        VolumeTypes.Music => !AudioManager.Instance.IsMusicMuted,
        VolumeTypes.SFX => !AudioManager.Instance.IsSFXMuted,
        _ => true,
    };

    /// <param name="volume">0 to 1.</param>
    public void SetVolume(float volume)
    {
        if (Type == VolumeTypes.Music) AudioManager.Instance.MusicVolume = volume;
        if (Type == VolumeTypes.SFX) AudioManager.Instance.SFXVolume = volume;
    }

    public void OnValueChanged(float volume)
    {
        var previous = _previousValue;
        _previousValue = volume;
        if (_locked) return;

        SetVolume(volume);
        if (volume <= VolumeSlider.Min) MuteToggle.IsChecked = false;
        else if (previous <= VolumeSlider.Min) MuteToggle.IsChecked = true;
    }

    /// <param name="isMuted">The switch's state, so true is with sound.</param>
    public void OnMuteStateChanged(bool isMuted)
    {
        ToggleSound(isMuted);
        PlayToggleSound(isMuted);
        // or the slider, following, would overwrite the volume that the player comes back to
        SetLockState(true);
        OnLocked.Raise();
        ShowVolume();
        SetLockState(false);
        OnUnlocked.Raise();
    }

    public void ToggleSound(bool isMuted)
    {
        if (isMuted && GetChosenVolume() <= AudioManager.MutedAudioValue) SetVolume(Settings.GetFloat(AudibleVolume, 1));
        if (Type == VolumeTypes.Music) AudioManager.Instance.ToggleMusic(isMuted, isSystem: false);
        if (Type == VolumeTypes.SFX) AudioManager.Instance.ToggleSFX(isMuted);
    }

    /// <summary>In decibels, muted or not.</summary>
    private float GetChosenVolume() => Type == VolumeTypes.Music ? AudioManager.GetMusicVol() : AudioManager.GetSFXVol();

    /// <summary>On the way to silence the slider goes through all that is nearly silent, so only where it was let go counts.</summary>
    private void Remember()
    {
        if (VolumeSlider.Value > VolumeSlider.Min) Settings.Set(AudibleVolume, VolumeSlider.Value);
    }

    /// <summary>Muted counts as the lowest, so that whoever raises it from there hears something.</summary>
    private void ShowVolume()
    {
        var decibels = GetVolume();
        VolumeSlider.Value = decibels <= AudioManager.MutedAudioValue ? VolumeSlider.Min : AudioManager.LinearizeFromDb(decibels);
        _previousValue = VolumeSlider.Value;
    }
}
