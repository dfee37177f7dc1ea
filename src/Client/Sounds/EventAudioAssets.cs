/*
 * Holds the variants of each event sound by type; SoundCatalog.OfEvents fills it.
 */
using Simulation.Catalog;

namespace Client.Sounds;

public sealed class EventAudioAssets : AssetCatalog<EventAudioTypes, EventAudioVariants>;
