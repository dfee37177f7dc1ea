/*
 * Turns each claim into a flight that starts at the source object and is spawned by the current
 * ParticleAttractorGlobal. Nothing is granted here, and where there is no current attractor the
 * claim passes without a flight. Tickets and station ranges don't fly: they go straight to
 * UIEventPanel and Placeable.
 */
using Client.LiveEvents;
using Client.Placement.Buildings;
using Client.Rewards.Flights;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Rewards;

/// <summary>Lets what the player claims fly to its place.</summary>
internal sealed class RewardPresenter : IRewardPresenter
{
    private static ParticleAttractorGlobal? Flights => ParticleAttractorGlobal.Current;

    public void ResourceClaimed(SceneObject source, CardType type, IconNames icon, int amount) =>
        Flights?.SpawnCalendarResource(source, type, AssetManager.Instance.Graphic.GetIcon(icon), amount);

    public void BoosterClaimed(SceneObject source, Parameters.PurchasedCurrencyConversion.CustomType type, bool toInventory)
    {
        // Both ways pass the same source and type, so the flag decides only which flight is
        // spawned.
        if (toInventory) Flights?.SpawnToInventory(source, type, -1);
        else Flights?.SpawnCalendarBooster(source, type, -1);
    }

    public void VehicleClaimed(SceneObject source, Sprite? picture) => Flights?.SpawnCalendarVehicle(source, picture, 1);
    public void DecorationClaimed(SceneObject source, Sprite? picture) => Flights?.SpawnCalendarDecoration(source, picture, 1);
    public void EventTicketsChanged() => UIEventPanel.Current?.RefreshEventTickets();
    public void ShowGasStationRanges(bool show, GasStationData? except) => Placeable.ShowGasStationRanges(show, except);
}
