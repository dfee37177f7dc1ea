/*
 * Drives the build menu of a running game through a Pilot, which clicks and reads the interface by
 * text paths, and checks the outcome against interface singletons and the owner's record. The
 * first test walks through the tabs and then hands its pilot to two helpers, which buy room for a
 * store and a decoration in that same game. The other two tests start games of their own, one as a
 * new company and one with an extra warehouse already standing. Balances are read before the
 * clicks and compared afterwards.
 */
using Client.Placement;
using Client.Shopping;
using Client.Shopping.Cards;
using Client.Tutorial;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;

namespace Play.Tests.Shopping;

public sealed class BuildMenuTests : PlayedTest
{
    [Test]
    public void EachCardStartsItsToolOrBuysWhatItShows()
    {
        var pilot = Start(company: 20);
        (string Tab, string Card)[] cards =
        [
            ("BuildTab", "Road"), ("BuildTab", "Bus stop"), ("BuildTab", "Petrol station"), ("BuildTab", "Alliance office"),
            ("WarehouseTab", "Industrial store"), ("FacilityTab", "Picnic kitchen"),
        ];
        pilot.Click("Build");
        foreach (var (tab, card) in cards)
        {
            pilot.Click(tab);
            // The kitchen lies behind a tier key of its tab, so that key has to be pressed before
            // the card can be clicked.
            if (tab == "FacilityTab") pilot.Click("Tier 4");
            pilot.Click(card);
            // Choosing a card has to hide the shop and name the card in the placement panel.
            // Cancelling brings the shop back with the card in view, and the next round starts
            // from there.
            Assert.That((UIGameShop.Instance.IsVisible, pilot.Read("UIPlacementPanel > CardName")), Is.EqualTo((false, card)));
            pilot.Click("UIPlacementPanel > CancelButton");
            pilot.Sees($"UIGameShop > {card}");
        }

        pilot.Click("FacilityTab");
        pilot.Click("Tier 2");
        pilot.Click("Brickworks > InfoFlipButton");
        pilot.Click("BackProductsList[0]");
        pilot.Sees("Bricks");
        pilot.Click("RecipeParent > Back");
        pilot.Click("ProductsParent > Back");
        pilot.Sees("Brickworks > InfoFlipButton");

        // the views have shown many other cards meanwhile
        pilot.Click("BuildTab");
        var roadCard = TutorialTrigger.EntityDatabase.GetDbEntity("Build_card")!.GetAsSceneObject!.Get<UILoopListItemCard>()!;
        Assert.That(roadCard.ProductID, Is.EqualTo("RoadCard"));

        BuyRoomForAStore(pilot);
        BuyADecoration(pilot);
        // The wheel is still being placed at this point, so the restart falls into the middle of a
        // placement.
        pilot.Restart();
    }

    [Test]
    public void ANewCompanyBuildsRoadsAndGetsNothingElseEarly()
    {
        var pilot = Start(new PilotOptions { DisableTutorial = true });
        pilot.Click("ResourcesCoins.CustomButton");
        Assert.That(UIGameShop.Instance.IsVisible, Is.False);

        pilot.Click("Build");
        pilot.Click("Bus stop");
        pilot.Sees("From level 6");
        Assert.That(pilot.Owner.BusStopBuildLimit, Is.Zero);

        // a second orchard stands in land that is far off
        pilot.Click("FacilityTab");
        Assert.That(pilot.Read("Apple orchard > General/PLACED_TEXT"), Is.EqualTo("Placed"));

        pilot.Click("BuildTab");
        pilot.Click("Road");
        pilot.Sees("UIPlacementPanel > CancelButton");
    }

    /// <summary>One that came in a pack has been placed beyond the limit.</summary>
    [Test]
    public void RoomForOneMoreIsSoldAtOnceHoweverManyStand()
    {
        var pilot = Start(new PilotOptions
        {
            Company = 20,
            Arrange = static world =>
            {
                var first = world.Warehouses[0];
                WarehouseData.Create(world, new WarehouseCreationParam
                {
                    ID = world.AllocateUniqueNodeID(),
                    Position = first.Position + new Vector3(60, 0, 60),
                    Category = first.TypeInfo.Category,
                });
            },
        });
        var notes = pilot.Owner.Notes;
        pilot.Click("Build");
        pilot.Click("WarehouseTab");
        Shopper.Buy(pilot, "Cold store");
        pilot.Sees("Cold store > PurchaseButton");
        // A single Buy takes 25 and 35 notes, 60 together, and leaves the limit at 3. Without the
        // extra store, BuyRoomForAStore pays 25 for a limit that is one higher.
        Assert.That((pilot.Owner.Notes, pilot.Owner.ColdStorageWarehouseBuildLimit), Is.EqualTo((notes - 25 - 35, 3)));
    }

    /// <summary>Its picture takes the two clicks as its key does.</summary>
    private static void BuyRoomForAStore(Pilot pilot)
    {
        var (notes, limit) = (pilot.Owner.Notes, pilot.Owner.ColdStorageWarehouseBuildLimit);
        pilot.Click("WarehouseTab");
        // Locate gives a point on the screen, so both later clicks hit the same spot whatever is
        // drawn there by then. The first must leave the notes alone, the second takes 25.
        var card = pilot.Locate("Cold store");
        pilot.Click("Cold store > WarehouseTooltipTarget");
        pilot.Sees("General/WAREHOUSE_STORES_TITLE");
        pilot.Click(card);
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes));

        pilot.Click(card);
        pilot.Sees("Cold store > PurchaseButton");
        Assert.That((pilot.Owner.Notes, pilot.Owner.ColdStorageWarehouseBuildLimit), Is.EqualTo((notes - 25, limit + 1)));
    }

    private static void BuyADecoration(Pilot pilot)
    {
        var notes = pilot.Owner.Notes;
        pilot.Click("DecorationTab");
        pilot.Click("Big wheel > ConfirmElement");
        pilot.Click("Big wheel > ConfirmElement");
        var first = UIGameShop.Instance.LoopList.LoopListView.GetItem(0)!.Get<UILoopListItemCard>()!;
        Assert.That((first.ProductID, first.IsPending), Is.EqualTo(("Ferriswheel", false)));

        pilot.Click("Big wheel > PurchaseButton");
        Assert.That(PlacementController.Instance.IsActive);
        // The balance was read before the first of the three clicks, so a difference of one cost
        // shows that confirming and then placing charge once between them.
        Assert.That(pilot.Owner.Notes, Is.EqualTo(notes - Parameters.Current.PlaceableBuildingInfos["Ferriswheel"].Cost));
    }
}
