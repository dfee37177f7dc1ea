using Simulation.Model;

namespace Simulation.Places;

/// <summary>What the player sees of factories, warehouses, stations, stops and whatever else stands beside the roads.</summary>
public interface IBuildingPresenter
{
    void LevelChanged(SandboxDataChildEntity building) { }

    /// <summary>It stands somewhere else now.</summary>
    void Moved(SandboxDataChildEntity building) { }

    /// <summary>A road came or went; the yard beside it follows.</summary>
    void LoadingStationChanged(SandboxDataChildFacility building) { }

    /// <summary>Work on it begins or is over.</summary>
    void ConstructionChanged(FacilityData facility) { }

    /// <summary>The player owns one more decoration.</summary>
    void Claimed(PlaceableBuildingData building) { }

    void Stashed(PlaceableBuildingData building) { }
}
