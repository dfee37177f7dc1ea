/*
 * Holds each interface sound with its volume; SoundCatalog.OfInterface fills it.
 */
using Simulation.Catalog;
using Simulation.Sounds;

namespace Client.Sounds;

public sealed class InterfaceAudioAssets : AssetCatalog<UIAudioTypes, UIAudioAsset>;
