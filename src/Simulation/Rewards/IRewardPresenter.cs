using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Shopping;

namespace Simulation.Rewards;

/// <summary>What the player sees fly across the screen when a reward is claimed. It starts at the element that showed the reward.</summary>
public interface IRewardPresenter
{
    /// <summary>To its counter.</summary>
    void ResourceClaimed(SceneObject source, CardType type, IconNames icon, int amount) { }

    /// <summary>To the boosters, or to the inventory.</summary>
    void BoosterClaimed(SceneObject source, Parameters.PurchasedCurrencyConversion.CustomType type, bool toInventory) { }

    /// <summary>To the garage.</summary>
    void VehicleClaimed(SceneObject source, Sprite? picture) { }

    /// <summary>To the build button.</summary>
    void DecorationClaimed(SceneObject source, Sprite? picture) { }

    void EventTicketsChanged() { }

    /// <summary>While a station is placed, the others show how far they reach.</summary>
    void ShowGasStationRanges(bool show, GasStationData? except) { }
}
