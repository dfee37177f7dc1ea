namespace Simulation.Events;

/// <summary>What concerns the player's own record.</summary>
public partial class SandboxEventSender
{
    public void CheckHasNoAdsSubscription(string playerID) { }

    /// <summary>Buys coins that the player lacks for something.</summary>
    public void PlayerConvertNotesToCoins(long coins) => SandboxEventProcessor.ConvertPlayerNotesToCoins(Sandbox, coins);
}
