using Simulation.Boosters;
using Simulation.Model.Timed;
using Simulation.Shopping;

namespace Simulation.Players;

public sealed partial class PlayerData
{
    /// <summary>A newer record from the server takes the place of this one, in a world that goes on.</summary>
    internal void HandOverTo(Serialized record)
    {
        var sandbox = Sandbox!;
        var next = new PlayerData(record, IsClient, Alliance, AllianceApplications) { Sandbox = sandbox };
        next.KeepUnsaved(this);
        sandbox.Player = next;

        // The fuel of subscriptions goes on as it is: it outlives them, on the server as well.
        sandbox.TimedEvents.RemoveAll(pending => pending
            is BoosterTimedEvent or IAPRewardTrickleTimedEvent or SubscriptionEndTimedEvent or IAPBundleTimedEvent or IAPBundleCooldownTimedEvent
            or DynamicScoreData.DynamicScoreTimedEvent);
        FuelGenerationTimedEvent.FollowRecord(sandbox);
        next.Join(sandbox);
    }

    /// <summary>Takes over what only this end knows, or what no saved record holds.</summary>
    private void KeepUnsaved(PlayerData old)
    {
        UIReminders = old.UIReminders;
        Sessions = old.Sessions;
        Messages = old.Messages;
        FirebaseToken = old.FirebaseToken;
        LastUnlockedShipType = old.LastUnlockedShipType;
        OfflineCoinsGained = old.OfflineCoinsGained;
    }
}
