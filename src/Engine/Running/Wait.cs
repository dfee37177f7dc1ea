namespace Engine.Running;

/// <summary>What a routine can wait for. None stands for the next frame. Derive from it for waits of your own: they are asked once a frame.</summary>
public abstract class Wait
{
    public abstract bool KeepWaiting { get; }

    public static Wait EndOfFrame => throw new NotSupportedException();

    /// <summary>Scaled seconds. They never end in the frame in which they began.</summary>
    public static Wait Seconds(float seconds) => throw new NotSupportedException();

    /// <summary>Seconds that pass whatever the time scale.</summary>
    public static Wait RealSeconds(float seconds) => throw new NotSupportedException();
    public static Wait Until(Func<bool> condition) => throw new NotSupportedException();
    public static Wait While(Func<bool> condition) => throw new NotSupportedException();

    public static implicit operator Wait(Task task) => throw new NotSupportedException();
}
