using Engine.Sound;
using Engine.Time;
using Engine.Tweening;
using Simulation.Players;

namespace Client.Sounds;

public sealed partial class AudioManager
{
    /// <summary>Beginners hear the first piece first.</summary>
    public int StartRandomizeLevel = 3;

    /// <summary>Seconds.</summary>
    public float MusicFadeInTime = 5;
    public bool RandomizeMusicClip = true;
    public List<AudioClip> MusicClips = [];

    private int _clipIndex;
    private double _nextStartTime;
    private bool _initDone;

    /// <param name="isOn">Whether the player hears music.</param>
    /// <param name="isSystem">Not the player's choice, and not remembered.</param>
    public void ToggleMusic(bool isOn, bool isSystem)
    {
        if (!isSystem)
        {
            IsMusicMuted = !isOn;
            Keep(MusicMuted, IsMusicMuted);
            Mixer.SetDecibels(MusicValue, MusicVolume);
        }
        if (isOn)
        {
            MusicSource.Enabled = true;
            ChooseClip();
            PlayList(force: true);
        }
        else
        {
            MusicSource.Stop();
            MusicSource.Enabled = false;
        }
    }

    protected override void OnPaused(bool paused)
    {
        if (!_initDone) return;
        if (paused) ToggleMusic(false, isSystem: true);
        else if (!IsMusicMuted) ToggleMusic(true, isSystem: true);
    }

    private void StartMusic()
    {
        MusicSource.Enabled = !IsMusicMuted;
        if (IsMusicMuted) return;

        if (PlayerData.Client is { } player && player.LevelInfo.Level > StartRandomizeLevel) ChooseClip();
        PlayList(force: true);
        MusicSource.Volume = 0;
        Tweens.To(MusicSource, static source => source.Volume, static (source, volume) => source.Volume = volume, 1, MusicFadeInTime);
    }

    private void ChooseClip() => _clipIndex = RandomizeMusicClip ? Dice.Shared.Range(0, MusicClips.Count) : 0;

    /// <summary>One piece after the other. The first may still be on its way.</summary>
    private void PlayList(bool force)
    {
        if (!MusicSource.Enabled || MusicClips.Count == 0) return;
        if (!force && Clock.AudioTime <= _nextStartTime) return;

        // wraps here, not when it advances: by now there may be pieces that weren't there then
        if (_clipIndex >= MusicClips.Count) _clipIndex = 0;
        var clip = MusicClips[_clipIndex++];
        MusicSource.Clip = clip;
        MusicSource.Play();
        _nextStartTime = Clock.AudioTime + clip.Length;
    }
}
