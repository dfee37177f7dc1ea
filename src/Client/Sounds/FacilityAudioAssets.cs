/*
 * Holds one sound for each kind of facility; SoundCatalog.OfFacilities fills it.
 */
using Simulation.Catalog;

namespace Client.Sounds;

public sealed class FacilityAudioAssets : AssetCatalog<FacilityAudioTypes, BaseAddressableAudioAsset>;
