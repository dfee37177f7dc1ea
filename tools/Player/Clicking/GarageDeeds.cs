/*
 * Gives the pilot its moves in the garage and at the dealer as extension methods. They end with a
 * click and don't wait for its effect, so the caller must check the world afterwards. BuyLorry
 * works on the open dealer and therefore needs OpenDealer first.
 */
using Client.Garage;
using Player.Piloting;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Player.Clicking;

/// <summary>All that a player does in the garage and at its dealer.</summary>
public static class GarageDeeds
{
    /// <summary>
    /// Throws unless exactly one card is focused.
    /// </summary>
    public static UILoopListItemVehicleInfoItem FrontCard => Dealer.GetVehicleListInfoItems().Single(card => card.IsFocused);

    private static UILoopListViewVehicleSelector Dealer => UIVehicleSelectorPanel.Instance.LoopList;

    public static void OpenDealer(this Pilot pilot)
    {
        pilot.Click("GarageIcon");
        pilot.Click("BuyKey");
    }

    /// <summary>At the dealer.</summary>
    public static void BuyLorry(this Pilot pilot, Parameters.VehicleInfo type)
    {
        // The sign gives the direction: from index 2 to 5 the on key is clicked three times, from
        // 2 to 0 the back key twice.
        for (var turns = Dealer.ResolveIndex(type) - Dealer.ResolveIndex(FrontCard.TypeInfo); turns != 0; turns -= Math.Sign(turns))
            pilot.Click(turns > 0 ? Dealer.OnKey : Dealer.BackKey);
        // Checked before the purchase, so that no other lorry is bought.
        if (FrontCard.TypeInfo != type) throw pilot.Fail($"The dealer's keys don't lead to the {type.Type}");
        pilot.Click(FrontCard.PurchaseButton.Button);
    }

    public static void OpenMenuOf(this Pilot pilot, VehicleData lorry)
    {
        pilot.Click("GarageIcon");
        pilot.ClickIn<UILoopListItemVehicleBase>(cell => cell.Data?.Data == lorry ? cell.Button : null);
    }
}
