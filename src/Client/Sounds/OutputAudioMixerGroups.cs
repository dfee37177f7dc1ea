/*
 * Mixer groups that a world sound can ask for; SoundCatalog gives High to wind and Low to the
 * others.
 */
namespace Client.Sounds;

public enum OutputAudioMixerGroups { None, Low, High, UI }
