/*
 * Finds the audio asset for an interface sound, facility, vehicle, town level, place or event, and
 * mostly loads its clip too. Names given as strings are first turned into enum values, which then
 * select the asset, and the result arrives through the loaded or failed callback. What happens
 * without a match differs: facilities and vehicles fall back to a general sound, towns and events
 * call failed, and interface and world sounds are looked up without a check here.
 */
using Engine.Sound;
using Simulation.Sounds;

namespace Client.Sounds;

/// <summary>Knows which sound belongs to what, and loads it when it's first wanted.</summary>
public sealed class AudioAssetManager : ComponentSingleton<AudioAssetManager>
{
    public WorldAudioAssets WorldAudio = SoundCatalog.OfWorld();
    public AudioMixerAssets AudioMixers = new();
    public InterfaceAudioAssets UIAudio = SoundCatalog.OfInterface();
    public List<CityAudioAsset> CityAudio = SoundCatalog.OfTowns();
    public FacilityAudioAssets FacilityAudio = SoundCatalog.OfFacilities();
    public VehicleAudioAssets VehicleAudio = SoundCatalog.OfVehicles();
    public BaseAddressableAudioAsset ShipAudioAmbient = new("ship-loop");
    /// <summary>
    /// AudioManager multiplies the volume by its master volume: at 0.5, a sound plays between 0.4
    /// and 0.5.
    /// </summary>
    public AudioVariance DefaultAudioVariance = new() { Volume = new(0.8f, 1), Pitch = new(0.95f, 1.06f) };
    public EventAudioAssets EventAudio = SoundCatalog.OfEvents();

    /// <summary>
    /// Names must match exactly, including case: "tap" gives None.
    /// </summary>
    public static EventAudioTypes GetEventType(string eventName) => eventName switch
    {
        "Tap" => EventAudioTypes.Tap,
        "Select route start (male)" => EventAudioTypes.SelectRouteStartMale,
        "Select route end (male)" => EventAudioTypes.SelectRouteEndMale,
        "Select route start (female)" => EventAudioTypes.SelectRouteStartFemale,
        "Select route end (female)" => EventAudioTypes.SelectRouteEndFemale,
        _ => EventAudioTypes.None,
    };

    /// <summary>
    /// An unknown type gives the enum's zero value instead of an exception.
    /// </summary>
    public static FacilityAudioTypes GetFacilityAudioTypeFromFacilityType(string type) => SoundCatalog.FacilityKinds.GetValueOrDefault(type);

    /// <summary>All sound alike, whatever they are.</summary>
    public static VehicleAudioTypes GetVehicleAudioTypeFromVehicleType(string type) => VehicleAudioTypes.Default;

    /// <summary>
    /// To be asked before GetUIAudioAsset, as AudioManager does. None is refused even if the
    /// collection has an entry for it.
    /// </summary>
    public bool UIAudioTypeHasValidAudioAsset(UIAudioTypes type) => type != UIAudioTypes.None && UIAudio.Collection.ContainsKey(type);
    public UIAudioAsset GetUIAudioAsset(UIAudioTypes type) => UIAudio[type];
    public void GetUIAudioClip(UIAudioTypes type, Action<AudioClip> loaded, Action failed) => GetUIAudioAsset(type).LoadAsset(loaded, failed);

    public void GetFacilityAudioClip(string type, Action<AudioClip> loaded, Action failed)
    {
        var kind = GetFacilityAudioTypeFromFacilityType(type);
        FacilityAudio[kind == FacilityAudioTypes.None ? FacilityAudioTypes.FactoryLoop : kind].LoadAsset(loaded, failed);
    }

    public void GetVehicleAudioClip(string type, Action<AudioClip> loaded, Action failed) =>
        GetVehicleAudioClip(GetVehicleAudioTypeFromVehicleType(type), loaded, failed);

    /// <summary>
    /// The fallback needs an entry for Default in the collection.
    /// </summary>
    public void GetVehicleAudioClip(VehicleAudioTypes type, Action<AudioClip> loaded, Action failed) =>
        VehicleAudio[VehicleAudio.Collection.ContainsKey(type) ? type : VehicleAudioTypes.Default].LoadAsset(loaded, failed);

    /// <summary>
    /// Where level ranges overlap, the first asset in the list wins; a level outside all of them
    /// gives null.
    /// </summary>
    public CityAudioAsset? GetCityAudioAsset(int level) => CityAudio.Find(asset => asset.Level.Contains(level));

    public void GetCityAudioClip(int level, Action<AudioClip> loaded, Action failed)
    {
        if (GetCityAudioAsset(level) is { } asset) asset.LoadAsset(loaded, failed);
        else failed();
    }

    public void GetShipAmbientAudio(Action<AudioClip> loaded, Action failed) => ShipAudioAmbient.LoadAsset(loaded, failed);

    public void GetWorldAudioClip(WorldAmbientAudioType clipName, Action<AudioClip> loaded, Action failed) => WorldAudio[clipName].LoadAsset(loaded, failed);

    public void GetWorldAudioClipAndMixer(WorldAmbientAudioType clipName, Action<AudioClip, MixerGroup> loaded, Action failed)
    {
        var asset = WorldAudio[clipName];
        // The mixer group is read when the clip has arrived, not when it was asked for.
        asset.LoadAsset(clip => loaded(clip, GetMixerGroup(asset.SubGroup)), failed);
    }

    public MixerGroup GetMixerGroup(OutputAudioMixerGroups group) => group switch
    {
        OutputAudioMixerGroups.Low => AudioMixers.Low,
        OutputAudioMixerGroups.High => AudioMixers.High,
        OutputAudioMixerGroups.UI => AudioMixers.UI,
        _ => AudioMixers.Default,
    };

    public void GetEventAudioVariantAsset(string eventName, Action<EventAudioVariantAsset> loaded, Action failed) =>
        GetEventAudioVariantAsset(GetEventType(eventName), loaded, failed);

    /// <summary>
    /// Hands over the variant, not a clip: the caller loads that itself and so can read the
    /// variant's pitch range. One of the callbacks runs before this returns. A type without an
    /// entry and an entry that yields no variant both end in failed.
    /// </summary>
    public void GetEventAudioVariantAsset(EventAudioTypes type, Action<EventAudioVariantAsset> loaded, Action failed)
    {
        if (EventAudio.Collection.TryGetValue(type, out var variants) && variants.GetVariant() is { } variant) loaded(variant);
        else failed();
    }
}
