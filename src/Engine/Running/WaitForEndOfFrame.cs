namespace Engine.Running;

internal sealed class WaitForEndOfFrame : Wait
{
    // the loop itself knows when
    public override bool KeepWaiting => true;
}
