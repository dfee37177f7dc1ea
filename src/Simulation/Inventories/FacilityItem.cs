using Simulation.Configuration;

namespace Simulation.Inventories;

public class FacilityItem : DataItem
{
    public string FacilityID = "";

    public override string GetHashID() => $"{nameof(FacilityItem)}_{Parameters.Current.FacilityInfos.GetValueOrDefault(FacilityID)?.Type}";
}
