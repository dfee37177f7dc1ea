using Client.Garage;
using Player.Piloting;
using Simulation.Configuration;

namespace Play.Tests.Garage;

public sealed class VehicleShopTests : PlayedTest
{
    private static UILoopListItemVehicleInfoItem FrontCard =>
        UIVehicleSelectorPanel.Instance.LoopList.GetVehicleListInfoItems().Single(card => card.IsFocused);

    [Test]
    public void ANewCompanyBuysASparrowOnceForADoubleClick()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true });
        var (coins, count) = (pilot.Owner.Coins, pilot.World.VehicleList.Count);
        OpenShop(pilot);
        TurnTo(pilot, card => card.NameText.Text == "Sparrow");

        pilot.DoubleClick(pilot.Locate(FrontCard.PurchaseButton.Button.Object));
        var price = FrontCard.TypeInfo.GetPrice().Amount;
        pilot.Sees($"{count + 1}/{pilot.Owner.GarageLevelInfo.Capacity}");

        pilot.Restart();
        Assert.That((pilot.Owner.Coins, pilot.World.VehicleList.Count), Is.EqualTo((coins - price, count + 1)));
    }

    [Test]
    public void TypesAreUnlockedEarlyAloneAndTogether()
    {
        var pilot = Start(new PilotOptions { Company = 6, Arrange = world => world.Player!.Notes = 5000 });
        OpenShop(pilot);
        TurnTo(pilot, card => card.UnlockLevelElement.Object.ActiveSelf);
        var next = FrontCard.TypeInfo;

        // while the answer is on its way, more clicks pay nothing
        pilot.CutLink();
        var key = pilot.Locate(FrontCard.UnlockLevelElement.Object);
        for (var i = 0; i < 4; i++) pilot.Tap(key);
        Assert.That(pilot.Owner.Notes, Is.EqualTo(5000 - next.LevelInfos[0].UnlockHardCurrencyCost));
        pilot.MendLink();
        pilot.PlayUntil(() => FrontCard.PurchaseButton.Button.Object.ActiveSelf);
        Assert.That(FrontCard.TypeInfo, Is.SameAs(next));

        TurnTo(pilot, card => card.LockedButton.Button.Object.ActiveSelf);
        var (far, notes) = (FrontCard.TypeInfo, pilot.Owner.Notes);
        List<Parameters.VehicleInfo> all = [.. pilot.Owner.IsPreviousTypeUnlockedList(far), far];
        pilot.Click(FrontCard.LockedButton.Button);
        var dialog = UIVehicleUnlockDialog.Instance;
        pilot.Click(dialog.IAPElement);
        pilot.Click(dialog.IAPElement);
        pilot.PlayUntil(() => !dialog.IsVisible);

        Assert.That(all.TrueForAll(type => type.IsUnlocked(pilot.Owner, 1)));
        Assert.That(notes - pilot.Owner.Notes, Is.InRange(1, all.Sum(type => type.LevelInfos[0].UnlockHardCurrencyCost) - 1));
        Assert.That(FrontCard.PurchaseButton.Button.Object.ActiveSelf);
    }

    [Test]
    public void EmptyTanksAreFilledAndAFullGarageGrows()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = CrowdTheGarage });
        var (fuel, notes, garage) = (pilot.Owner.Fuel, pilot.Owner.Notes, pilot.Owner.GarageLevelInfo);
        OpenGarage(pilot);
        pilot.Click("UI/GARAGE_TAB_TEXT_IN_GARAGE");
        pilot.Click("RefuelButton");
        pilot.Click("Fill up (2)");
        Assert.That(pilot.Owner.Fuel, Is.EqualTo(fuel - 2));
        Assert.That(pilot.World.VehicleList.Count(vehicle => vehicle.Route is null && vehicle.Fuel < vehicle.LevelInfo.MaxFuel), Is.EqualTo(1));

        // the offer leaps over the levels that wouldn't be enough
        var count = pilot.World.VehicleList.Count;
        pilot.Click("BuyKey");
        TurnTo(pilot, card => card.PurchaseButton.Button.Object.ActiveSelf);
        pilot.Click(FrontCard.PurchaseButton.Button);
        pilot.Sees("General/GARAGE_FULL_TITLE");
        Upgrade();
        var passed = Parameters.Current.GarageLevelInfos[garage.Level..pilot.Owner.GarageLevelInfo.Level];
        Assert.That((passed.Count > 1, pilot.Owner.Notes), Is.EqualTo((true, notes - passed.Sum(level => level.NoteCost))));
        pilot.Click(FrontCard.PurchaseButton.Button);
        Assert.That(pilot.World.VehicleList, Has.Count.EqualTo(count + 1));

        pilot.Press("Escape");
        pilot.Click("Garage/MORE_ROOM");
        Upgrade();
        pilot.Sees($"{count + 1}/{passed[^1].NextLevel!.Capacity}");

        void Upgrade()
        {
            pilot.Click("General/UPGRADE_TEXT");
            pilot.Click("General/UPGRADE_TEXT");
        }
    }

    private static void CrowdTheGarage(Simulation.Model.SandboxData world)
    {
        var (player, type) = (world.Player!, world.VehicleList[0].TypeInfo.Type);
        (player.Notes, player.GarageLevelInfo) = (5000, Parameters.Current.GarageLevelInfos[0]);
        foreach (var share in (float[])[0, 0.25f, 0.4f])
        {
            var vehicle = Simulation.Vehicles.VehicleData.Create(world, world.AllocateUniqueNodeID(), type, "", 1, null, markAsNew: false);
            vehicle.Fuel = share * vehicle.LevelInfo.MaxFuel;
        }
    }

    private static void OpenGarage(Pilot pilot) => pilot.Click("Garage/TITLE");

    private static void OpenShop(Pilot pilot)
    {
        OpenGarage(pilot);
        pilot.Click("BuyKey");
    }

    /// <summary>Back to the first card, then on to the first that fits.</summary>
    private static void TurnTo(Pilot pilot, Predicate<UILoopListItemVehicleInfoItem> isWanted)
    {
        if (isWanted(FrontCard)) return;
        while (pilot.CanSee("BackKey")) pilot.Click("BackKey");
        while (!isWanted(FrontCard)) pilot.Click("OnKey");
    }
}
