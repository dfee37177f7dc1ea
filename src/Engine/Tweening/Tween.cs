using Engine.Running;

namespace Engine.Tweening;

/// <summary>
/// A change over time. It plays by itself, but nothing of it runs inside the call that makes it.
/// A routine can wait for it. Settings are extension methods in <see cref="TweenSettings"/>, so that a sequence stays a sequence.
/// </summary>
public abstract class Tween : Wait
{
    /// <summary>Neither ended nor killed; it may be paused.</summary>
    public bool IsActive => false;
    public bool IsPlaying => false;
    public bool IsComplete => false;

    /// <summary>How much of the whole has passed, loops included, 0 to 1.</summary>
    public float Elapsed => 0;

    public override bool KeepWaiting => IsActive;

    /// <summary>Seconds with all loops; infinite for an endless tween.</summary>
    public float FullDuration => 0;

    public void Play() { }
    public void Pause() { }

    /// <summary>Back to the start, and waits there.</summary>
    public void Rewind() { }

    /// <summary>Back to the start, and plays.</summary>
    public void Replay() { }

    /// <summary>Runs all that is left, once each and in order: start, inner callbacks, end values, completion. An endless one just stops.</summary>
    public void Complete() { }

    /// <summary>Ends it where it is; only its kill callback runs.</summary>
    public void Kill() { }
}
