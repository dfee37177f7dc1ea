using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Shopping;

namespace Simulation.Events;

/// <summary>The server's answer to a purchase in the store.</summary>
public sealed partial class SandboxEventReceiver
{
    /// <summary>After that the company has earned things that the record in the answer doesn't know of.</summary>
    private static readonly QelTimespan LongestFreshAnswer = QelTimespan.FromSeconds(1);

    private void ReceiveFromStore(Parameters.InAppProduct product, StorePurchaseParam answer)
    {
        var isFresh = IsFresh(answer);
        Sandbox.SendEvent.StoreOrder = null;
        var purchase = new StorePurchase(product, Parameters.Current.FindBundle(answer.BundleID), answer.Source ?? "", answer.Stamp, answer.IsDoubled);
        try
        {
            if (answer.IsRefused) TakeBack(answer.CoinsPaid);
            else if (product.ProductType == StoreProductType.Subscription) _processor.PlayerIAPSubscribed(purchase, answer.ValidUntil);
            else ReceiveProduct(purchase, isFresh ? answer.Player : null);
        }
        finally { Presenters.Shop.Released(); }
    }

    /// <summary>
    /// Whether the server's record knows all that this end does. After a broken link it doesn't, and would undo what the player
    /// has done since; his own record, with the same grant, goes on then.
    /// </summary>
    private bool IsFresh(StorePurchaseParam answer) =>
        Sandbox.SendEvent.StoreOrder is var (number, stamp) && number == Sandbox.PacketQueuePointerOut
        && Timekeeper.CurrentPhysicsStamp - stamp <= LongestFreshAnswer && answer.Player?.Level == Player.LevelInfo.Level;

    private void TakeBack(int coins)
    {
        Player.Coins += coins;
        Presenters.Shop.PurchaseRefused();
    }

    private void ReceiveProduct(StorePurchase purchase, PlayerData.Serialized? record)
    {
        var bonus = _processor.PlayerIAPComplete(purchase);
        if (record is not null) Player.HandOverTo(record);
        // Their panel may lie open under the shop, with the old record's entries.
        Presenters.DailyRewards.Checked();
        Presenters.Shop.ProductReceived(purchase, bonus);
        Presenters.Shop.ProductGranted();
        _processor.PlayerIAPCompleteAfter(purchase);
    }
}
