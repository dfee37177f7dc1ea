using Engine.Time;

namespace Engine.Running;

/// <summary>Only says how long: each routine counts for itself, so one of these may serve many.</summary>
internal sealed class WaitForSeconds(float seconds, bool isReal) : Wait
{
    public override bool KeepWaiting => false;
    public double End => Now + seconds;
    public double Now => isReal ? Clock.Realtime : Clock.Now;
}
