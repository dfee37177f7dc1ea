/*
 * Holds the ambient sounds by type; SoundCatalog.OfWorld fills it.
 */
using Simulation.Catalog;

namespace Client.Sounds;

public sealed class WorldAudioAssets : AssetCatalog<WorldAmbientAudioType, WorldAudioAsset>;
