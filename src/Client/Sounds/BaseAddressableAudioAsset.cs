using Engine.Logs;
using Engine.Sound;
using Engine.Storage;
using Engine.Time;

namespace Client.Sounds;

/// <summary>A sound that is loaded when somebody first wants it, and stays.</summary>
public class BaseAddressableAudioAsset(string address)
{
    private readonly List<(Action<AudioClip> Loaded, Action Failed)> _waiting = [];
    private AudioClip? _clip;
    private bool _hasFailed;

    public string Address { get; } = address;

    public virtual float GetVolume() => 1;
    public virtual float GetPitch() => 1;

    /// <summary>At once if the clip is there, else later. Everybody gets an answer, also after it has failed: some show nothing until then.</summary>
    public void LoadAsset(Action<AudioClip> onAssetLoaded, Action onAssetLoadFailed)
    {
        if (_clip is not null) onAssetLoaded(_clip);
        else if (_hasFailed) MainThread.Post(onAssetLoadFailed);
        else
        {
            _waiting.Add((onAssetLoaded, onAssetLoadFailed));
            if (_waiting.Count == 1) Resources.LoadAsync<AudioClip>(Address, Answer, () => Answer(null));
        }
    }

    private void Answer(AudioClip? clip)
    {
        (_clip, _hasFailed) = (clip, clip is null);
        var waiting = _waiting.ToArray();
        _waiting.Clear();
        foreach (var (loaded, failed) in waiting)
        {
            try
            {
                if (clip is null) failed();
                else loaded(clip);
            }
            catch (Exception e) { Log.Exception(e, Address); }
        }
    }
}
