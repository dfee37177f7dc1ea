using System.Diagnostics.CodeAnalysis;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Client.Hud.Offers;

/// <summary>The offer to bring all vehicles of one type up to date, for notes and at a discount.</summary>
public sealed partial class UIOfferElement : OfferSlot
{
    public static UIOfferElement Create(Spot column)
    {
        var slot = Create<UIOfferElement>(column, "General/VEHICLE_UPGRADE_OFFER_TITLE");
        // other offers show a vehicle too, but one to buy
        Part.Picture(slot.IconImage, "solid/ArrowUpBold/green").At(Alignment.LowerRight, -4, -4, 28, 28);
        return slot;
    }

    /// <summary>None while the game makes no such offers.</summary>
    public static List<VehicleOffer>? GetVehicleOffers()
    {
        var rules = Parameters.Current.VehicleOffer;
        if (!rules.IsEnabled || SandboxData.Client is not { Player.LevelInfo.Level: var level } sandbox) return null;

        List<VehicleOffer> offers = [];
        foreach (var type in Parameters.Current.VehicleInfos.Values)
        {
            var target = type.LevelInfos.FindLast(info => info.UnlockPlayerLevel <= level && info.UnlockPlayerLevel >= level - rules.LevelFalloff);
            if (type.IsPremium || target is null) continue;

            var lagging = sandbox.VehicleList.Where(vehicle => vehicle.TypeInfo == type && vehicle.Level < target.Level).ToList();
            if (lagging.Count >= rules.CountRequirement) offers.Add(new(type, lagging, target.Level));
        }

        return offers;
    }

    /// <summary>Also gives the best one to a company that is still too small for it.</summary>
    public static bool AreVehicleOffersAvailable([NotNullWhen(true)] out VehicleOffer? vehicleOffer)
    {
        vehicleOffer = GetVehicleOffers()?.MaxBy(static offer => offer.GetPriority());
        return vehicleOffer is not null && PlayerData.Client?.LevelInfo.Level >= Parameters.Current.VehicleOffer.EnabledPlayerLevel;
    }

    public void SetData(VehicleOffer? offer, Action? action)
    {
        if (offer is null)
        {
            Clear();
            return;
        }

        Fill(offer.GetOfferSprite(), offer.ID, action);
        NewNotification.SetActive(IsReminded(Parameters.UIReminderType.Glow, offer.ID));
    }
}
