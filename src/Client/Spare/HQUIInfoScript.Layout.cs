/*
 * Builds the panel as a column of three fact rows and hands their value labels to the script. The
 * optional labels and image stay null, and SetInfo passes over them.
 */
using Client.Widgets;

namespace Client.Spare;

public sealed partial class HQUIInfoScript
{
    public static HQUIInfoScript Create(Spot parent)
    {
        var column = Part.Column(parent, "headquarters", 8).StretchingChildren();
        return column.Object.Add(new HQUIInfoScript
        {
            HQLevelText = FactRow.Create(column, "OfficeBuilding", "EntityDialogs/HEADQUARTERS").Value,
            VehicleCountText = FactRow.Create(column, "Truck", "EntityDialogs/DRIVERS").Value,
            RoadCountText = FactRow.Create(column, "RoadVariant", "General/OBJECTIVE_TARGET_ROADS_TEXT").Value,
        });
    }
}
