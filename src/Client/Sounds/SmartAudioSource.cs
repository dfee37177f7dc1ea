/*
 * Tells AudioManager how loud a place is while the camera is within Radius, as places with the
 * same clip share one source there. From frame to frame it enters with AddWorldSource, then
 * reports through ModifySource, and leaves through Remove. _isAdded keeps the manager's count
 * balanced, with one removal for each addition.
 */
using Client.Cameras;
using Engine.Scenes;
using Engine.Sound;
using Engine.Time;

namespace Client.Sounds;

/// <summary>A place in the world that sounds when the camera looks near it.</summary>
public sealed class SmartAudioSource : Component
{
    private const float FadeInSeconds = 2;

    private float _timer;
    private bool _isAdded;

    /// <summary>Silent without one.</summary>
    [Optional]
    public AudioClip? Audio
    {
        get;
        set
        {
            if (field == value) return;
            // Before the field changes, because Remove must take the old clip off the manager's
            // count.
            Remove();
            field = value;
        }
    }

    /// <summary>Metres.</summary>
    public float Radius { get; set; }

    protected override void OnFrame()
    {
        if (Audio is null || AudioManager.Current is not { } manager || CameraScript.Current is not { } camera) return;

        var distance = Vector3.Distance(camera.Object.Position, Object.Position);
        // A Radius of 0 ends here too, so the division below never meets it.
        if (distance >= Radius) Remove();
        else if (_isAdded)
        {
            _timer += Clock.Delta;
            // With a radius of 130, a distance of 65 and one second since entering, this is 0.5 *
            // 0.5 = 0.25.
            manager.ModifySource(Audio, (1 - distance / Radius) * MathF.Min(_timer / FadeInSeconds, 1));
        }
        else
        {
            manager.AddWorldSource(Audio);
            _isAdded = true;
        }
    }

    protected override void OnDisabled() => Remove();

    private void Remove()
    {
        if (!_isAdded) return;
        (_isAdded, _timer) = (false, 0);
        AudioManager.Current?.RemoveAudioSource(Audio!);
    }
}
