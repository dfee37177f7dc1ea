/*
 * Holds the sounds of vehicles by type; SoundCatalog.OfVehicles fills in only Default.
 */
using Simulation.Catalog;

namespace Client.Sounds;

public sealed class VehicleAudioAssets : AssetCatalog<VehicleAudioTypes, BaseAddressableAudioAsset>;
