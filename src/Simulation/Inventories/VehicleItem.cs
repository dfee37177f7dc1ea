using Simulation.Configuration;

namespace Simulation.Inventories;

public class VehicleItem : DataItem
{
    public string? VehicleType;
    public string? VehicleVariant;

    public override string GetHashID()
    {
        var info = Parameters.Current.VehicleInfos.GetValueOrDefault(VehicleType ?? "");
        var hash = $"{nameof(VehicleItem)}_{info?.Type}";
        return info is not null && VehicleVariant is not null && info.Variants.Contains(VehicleVariant) ? $"{hash}_{VehicleVariant}" : hash;
    }
}
