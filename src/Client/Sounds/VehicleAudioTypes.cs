/*
 * Keys of the vehicle sounds; SoundCatalog gives Default the engine loop.
 */
namespace Client.Sounds;

public enum VehicleAudioTypes { None, Default }
