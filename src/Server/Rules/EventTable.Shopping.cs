using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    private static EventRule[] ShoppingRows() =>
    [
        .. Ignore(
            Unbuilt,
            Types.ActivateSubscription, Types.CancelSubscription, Types.OfferwallCompletion,
            Types.PlayerProductPackPurchase, Types.PlayerProductPackSubscription, Types.ShowBundlePopup),
    ];
}
