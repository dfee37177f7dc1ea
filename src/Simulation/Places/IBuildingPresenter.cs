using Simulation.Model.Entities;

namespace Simulation.Places;

/// <summary>What the player sees of factories, warehouses, stations, stops and whatever else stands beside the roads.</summary>
public interface IBuildingPresenter
{
    void LevelChanged(SandboxDataChildEntity building) { }

    /// <summary>The building stands somewhere else now. A decoration may have been in the store until then.</summary>
    void Moved(SandboxDataChildEntity building) { }

    /// <summary>A road came or went; the yard beside it follows, and without a road the building stands straight.</summary>
    void LoadingStationChanged(SandboxDataChildFacility building) { }

    /// <summary>The player drags the end of a road here; the building turns its back to where the road comes from.</summary>
    void RoadEndSnapped(SandboxDataChildFacility building, Vector3 from) { }

    /// <summary>The end of the road was dragged away again; the building stands straight.</summary>
    void RoadEndReleased(SandboxDataChildFacility building) { }

    /// <summary>Work on it begins or is over.</summary>
    void ConstructionChanged(FacilityData facility) { }

    /// <summary>The player has begun or stopped the work on a factory, or asked for its end.</summary>
    void WorkOrdered(FacilityData facility) { }

    /// <summary>The player owns one more decoration.</summary>
    void Claimed(PlaceableBuildingData building) { }

    void Stashed(PlaceableBuildingData building) { }

    /// <summary>Asks the player whether to pay what the ruin costs.</summary>
    void ConfirmPayment(EntityContainerData container, Action pay) { }
}
