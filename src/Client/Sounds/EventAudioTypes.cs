/*
 * Keys of the event sounds; SoundCatalog.OfEvents lists them all but None.
 */
namespace Client.Sounds;

public enum EventAudioTypes { None, Tap, SelectRouteStartMale, SelectRouteEndMale, SelectRouteStartFemale, SelectRouteEndFemale }
