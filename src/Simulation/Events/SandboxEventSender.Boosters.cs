namespace Simulation.Events;

public sealed partial class SandboxEventSender
{
    /// <summary>Asks whether the player has paid for a game without advertisements.</summary>
    public void CheckHasNoAdsSubscription(string playerID) { }
}
