using Engine.Sound;

namespace Client.Sounds;

/// <summary>Sources that play for a while and are used again.</summary>
/// <param name="make">A new one, by the number that there are then.</param>
/// <param name="limit">Beyond it, the one that was used longest ago must do.</param>
internal sealed class AudioSourcePool(Func<int, AudioSource> make, Func<int> limit)
{
    private readonly List<(AudioSource Source, Timestamp LastUse)> _sources = [];

    public AudioSource GetEventAudioSource()
    {
        var at = _sources.FindIndex(static entry => !entry.Source.IsPlaying);
        if (at < 0 && _sources.Count < limit())
        {
            at = _sources.Count;
            _sources.Add((make(at + 1), default));
        }
        if (at < 0) at = FindOldest();
        _sources[at] = (_sources[at].Source, Timestamp.Now);
        return _sources[at].Source;
    }

    public void Enable(bool isOn)
    {
        foreach (var (source, _) in _sources) source.Enabled = isOn;
    }

    private int FindOldest()
    {
        var oldest = 0;
        for (var i = 1; i < _sources.Count; i++)
            if (_sources[i].LastUse < _sources[oldest].LastUse) oldest = i;
        return oldest;
    }
}
