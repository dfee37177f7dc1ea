/*
 * Builds the rows for the shop, each tying a packet type to an answer and, but for
 * ShowBundlePopup, to a ShopRules method. Only subscribing and the popup are Shared; the rest are
 * Own.
 */
using Server.Rules.Goods;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// Both renewal types carry the same payload, so the lambdas supply the direction:
    /// ActivateSubscription passes true, CancelSubscription false.
    /// </summary>
    private static EventRule[] ShoppingRows() =>
    [
        // The same type comes back, but the store has more to say in it.
        Own<StorePurchaseParam>(Types.PlayerProductPackPurchase, Other, ShopRules.Buy),
        Shared<TypeStampParam>(Types.PlayerProductPackSubscription, Same, ShopRules.Subscribe),
        Own<IDTimestampParam<string>>(Types.ActivateSubscription, Same, static (world, data) => ShopRules.SwitchRenewal(world, data, isOn: true)),
        Own<IDTimestampParam<string>>(Types.CancelSubscription, Same, static (world, data) => ShopRules.SwitchRenewal(world, data, isOn: false)),
        Own<AmountParam<List<int>>>(Types.OfferwallCompletion, Never, ShopRules.CollectOfferwall),
        Shared(Types.ShowBundlePopup, None),
    ];
}
