using Engine.Running;

namespace Client.Placement.Roads;

/// <summary>Lets the player lay a road. Not there yet.</summary>
public static class RoadBuildNodeTappingScript
{
    public static bool IsActive => false;

    /// <summary>A road is being drawn over the ground, so that drag doesn't move the view.</summary>
    public static bool TerrainDragRoadCreation { get; set; }

    static RoadBuildNodeTappingScript() => Statics.AtReload(static () => TerrainDragRoadCreation = false);
}
