using Simulation.Configuration;

namespace Simulation.Catalog;

/// <summary>From a record of the configuration to the one that says how the thing looks.</summary>
public static class Looks
{
    public static ObjectParams.TransportableInfo? GetObjectInfo(this Parameters.TransportableInfo info) =>
        ObjectParams.Current.TransportableInfos.Find(look => look.Type == info.Type);

    /// <summary>The look of the variant, or of the type itself when it has no such variant.</summary>
    public static ObjectParams.VehicleInfo GetObjectInfo(this Parameters.VehicleInfo info, string variant = "")
    {
        var look = ObjectParams.Current.VehicleInfos.Find(look => look.Type == info.Type)
            ?? throw new KeyNotFoundException($"{ObjectParams.AssetName} has no look for {info.Type}");
        return look.VariantInfos.Find(other => other.Type == variant) ?? look;
    }

    public static ObjectParams.ShipInfo? GetObjectInfo(this ShipInfo info) => ObjectParams.Current.ShipInfos.Find(look => look.Type == info.Type);
    public static ObjectParams.EntityContainerInfo? GetObjectInfo(this EntityContainerInfo info) =>
        ObjectParams.Current.EntityContainerInfos.Find(look => look.Type == info.Type);

    /// <summary>The building that the container becomes once it is open.</summary>
    public static ObjectParams.SeaportInfo GetTargetObjectInfo(this EntityContainerInfo _) => ObjectParams.Current.SeaportInfo1;
}
