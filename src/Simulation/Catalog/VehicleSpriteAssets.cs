namespace Simulation.Catalog;

/// <summary>The pictures of a vehicle by level; the first place stays empty, for there is no level 0.</summary>
public class VehicleSpriteAssets
{
    public List<BaseAddressableSpriteAsset?> VehicleLevels = [];

    public VehicleSpriteAssets() { }

    public VehicleSpriteAssets(int count) => VehicleLevels.AddRange(new BaseAddressableSpriteAsset?[count]);
}
