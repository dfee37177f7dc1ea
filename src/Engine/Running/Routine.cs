namespace Engine.Running;

/// <summary>Steps of work spread over frames, started with <c>component.StartRoutine(...)</c>. It ends with its object's deactivation. Another routine can wait for it.</summary>
public sealed class Routine : Wait
{
    public bool IsRunning => false;
    public override bool KeepWaiting => IsRunning;

    public void Stop() { }
}
