/*
 * Groups the pictures of vehicles and ships by type, and hands a requested one to a callback
 * instead of returning it.
 */
using Engine.Pictures;

namespace Simulation.Catalog;

public class BuildableAssets
{
    public const string AssetName = "Buildables";

    public VehicleIconAssets VehicleIcons = new();
    public ShipIconAssets ShipIcons = new();
    public ShipIconAssets ShipSideIcons = new();

    /// <summary>
    /// The level is used as the index unchanged, with no offset. The entry there must not be null,
    /// since the ! only quiets the compiler and the call would throw.
    /// </summary>
    public void GetVehicleIcon(string vehicleType, int level, Action<Sprite> OnGet) => VehicleIcons[vehicleType].VehicleLevels[level]!.LoadAsset(OnGet, null);
    public void GetShipIcon(string vehicleType, Action<Sprite> OnGet) => ShipIcons[vehicleType].LoadAsset(OnGet, null);
}
