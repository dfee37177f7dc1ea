namespace Engine.Running;

/// <summary>Something that a routine can wait for; none stands for the next frame. Derive from it for waits of your own: they are asked once a frame.</summary>
public abstract class Wait
{
    public abstract bool KeepWaiting { get; }

    /// <summary>Until this frame has been drawn.</summary>
    public static Wait EndOfFrame { get; } = new WaitForEndOfFrame();

    /// <summary>Scaled seconds. They never end in the frame in which they began.</summary>
    public static Wait Seconds(float seconds) => new WaitForSeconds(seconds, isReal: false);

    /// <summary>Seconds that pass whatever the time scale.</summary>
    public static Wait RealSeconds(float seconds) => new WaitForSeconds(seconds, isReal: true);
    public static Wait Until(Func<bool> condition) => new WaitForCondition(condition, ends: true);
    public static Wait While(Func<bool> condition) => new WaitForCondition(condition, ends: false);

    public static implicit operator Wait(Task task) => new WaitForTask(task);
}
