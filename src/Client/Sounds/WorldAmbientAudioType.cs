/*
 * Kinds of ambient sounds, whose order matters: WorldAudioClipFetcher gets them by adding 1 to
 * another enum's value.
 */
namespace Client.Sounds;

public enum WorldAmbientAudioType { None, Shore, Forest, WindTurbine, Sand, Wind, Volcano }
