using Simulation.Configuration;

namespace Simulation.Inventories;

public class DecorationItem : DataItem
{
    public string DecorationID = "";

    public override string GetHashID() => $"{nameof(DecorationItem)}_{(Parameters.Current.PlaceableBuildingInfos.ContainsKey(DecorationID) ? DecorationID : "")}";
}
