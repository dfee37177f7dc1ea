/*
 * Runs rounds of random purchases and checks after each that server and client agree and that
 * neither coins nor notes fall below zero. A round grants money, may cut the link, buys without
 * waiting for answers, and then lets hours pass, with or without a restart. Every choice draws
 * from the same dice, so one draw more or less changes all that follow.
 */
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Server.Tests.Goods;

/// <summary>A rich company buys whatever there is, in any order and without waiting, over a link that breaks.</summary>
public sealed class ShoppingSpreeTests : DuetTest
{
    private const int Rounds = 12, MostAtOnce = 5;

    private readonly Dice _dice = new(8);

    [Test]
    public void EverythingIsPaidAndGrantedOnceAtBothEnds()
    {
        World.SendEvent.PlayerResetOrEnableCheats(Duet.CheatWord);
        for (var round = 0; round < Rounds; round++)
        {
            World.SendEvent.PlayerCheatResources(10_000_000, Currency.Coins, 0);
            World.SendEvent.PlayerCheatResources(300, Currency.Notes, 0);
            Agree();
            var isCut = _dice.Range(0, 3) == 0;
            if (isCut) Duet.Wire.Cut();
            // Range leaves out its upper end, so i starts at 0 to 4 and the round makes one to
            // five purchases.
            for (var i = _dice.Range(0, MostAtOnce); i >= 0; i--) Buy();
            // Purchases made during the cut are still on their way, and comparing before the store
            // is done would find false differences.
            if (isCut) Duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && !Store.IsPending);
            Agree();
            Assert.That(Math.Min(Company.Coins, Company.Notes), Is.Not.Negative);

            var hours = QelTimespan.FromHours(_dice.Range(1, 200));
            if (_dice.Range(0, 3) == 0) Restart(hours);
            else Sleep(hours);
        }
    }

    private void Buy()
    {
        var (shop, sender) = (Parameters.Current, World.SendEvent);
        // Packs have two of the seven numbers. When a guard below fails, as with no bundle on
        // offer, nothing is bought this time.
        switch (_dice.Range(0, 7))
        {
            case 0 or 1:
                var pack = Pick(shop.CurrencyShopItems);
                if (!pack.RepeatPurchase) sender.PlayerProductPackTryPurchase(pack, false, CardType.Boost, "test", null);
                else if (!Company.HasHCSubscription(pack.ID)) sender.PlayerProductPackTrySub(pack, false, CardType.Boost, "test", null);
                break;
            case 2:
                Store.BuyConfirmed(Pick(shop.InAppProducts), "test");
                break;
            // The list pattern lets only a list with at least one bundle through, because Pick
            // needs something to choose from.
            case 3 when new List<Parameters.BundleBase>([.. shop.Bundles, .. shop.StarterBundles, .. shop.ThemeBundles]).FindAll(Company.IsOffered) is [_, ..] offered:
                var bundle = Pick(offered);
                Store.BuyConfirmed(shop.InAppProducts.Find(product => bundle.GetVariant(product.ID) is not null)!, "test", bundle);
                break;
            case 4 when Company.SubBoosters.Count > 0:
                var booster = Pick(Company.SubBoosters).Booster!;
                if (_dice.Range(0, 2) == 0) booster.CancelSubscription();
                else booster.ActivateSubscription();
                break;
            case 5:
                sender.CoinPurchase(Pick(shop.CoinOfferings), CardType.SC, "test", null);
                break;
            case 6:
                sender.FuelPurchase(Pick(shop.FuelOfferings), CardType.Fuel, "test", null);
                break;
        }
    }

    private T Pick<T>(List<T> things) => things[_dice.Range(0, things.Count)];
}
