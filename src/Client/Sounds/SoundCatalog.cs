/*
 * Builds the catalogues that tie sound types to addresses, volumes, mixer groups and variants.
 * Each Of method makes a new catalogue per call, whose assets load nothing until LoadAsset is
 * called on them. Interface, facility and world addresses are made from enum names, so renaming a
 * member changes the clip that is asked for. FacilityKinds leads from a facility type's name to
 * the key for OfFacilities. Static fields are set in the order of the text, so Lively must stay
 * above Quiet, which is built from it.
 */
using Simulation.Sounds;
using static Client.Sounds.FacilityAudioTypes;
using static Simulation.Sounds.UIAudioTypes;

namespace Client.Sounds;

/// <summary>The game's sounds, each by its address.</summary>
internal static class SoundCatalog
{
    /// <summary>The sounds of facilities, by the names of their types. Others rattle like a factory.</summary>
    public static readonly Dictionary<string, FacilityAudioTypes> FacilityKinds = ListKinds(
        (FactoryLoop, ["Oil refinery", "Wheat farm", "Sugar plantation", "Fruit plantation"]),
        (BakeryLoop, ["Cake Shop", "Bakery", "Acme Diner", "Picnic kitchen", "Jam kitchen", "Chocolate works", "Coffee roastery"]),
        (MineLoop, ["Limestone quarry", "Gravel pit", "Bauxite mine", "Sandpit", "Clay Pit", "Coal mine", "Iron mine", "Copper mine", "Salt works"]),
        (LumberMillLoop, ["Carpentry", "Lumber mill", "Toy workshop"]),
        (FarmLoop, ["Apple orchard", "Cotton farm", "Dairy", "BlueBerry Farm", "Coffee farm", "Honey farm", "Beet farm", "Cocoa farm", "Rubber farm"]),
        (FacilityAudioTypes.ConstructionSite,
        [
            "Engineering plant", "Construction yard", "Steel mill", "Airplane factory", "Consumer electronics factory", "Space factory", "Car factory",
            "Heavy industry factory", "Cannery", "Electronics factory",
        ]),
        (FarmMilk, ["Milk farm", "Cattle ranch"]),
        (Fishery, ["Fishery"]),
        (LoggingCamp, ["Logging camp"]),
        (OilWell, ["Oil well"]),
        (FacilityAudioTypes.ChickenFarm, ["Chicken farm"]));

    /// <summary>They come in quick succession, and would sound like a machine if they were all alike.</summary>
    private static readonly HashSet<UIAudioTypes> Lively =
    [
        Tap, Click, SequenceTickGoods, SequenceTickCoins, SequenceTickNotes, SequenceTickFuel, SequenceTickPlayerXp, SequenceTickCityXp,
        SequenceFlipCard, SequenceDealCard, SequenceGainStars, BuildRoadStep, StreetLampStep, RoadBuildMove, SliderTick, BuildingPopUp,
        CityReceivesGoods, FactoryReceivesGoods, GasStationRefuel, SelectVehicle, PlaceVehicle,
    ];

    /// <summary>Heard at every turn, or under something greater.</summary>
    private static readonly HashSet<UIAudioTypes> Quiet =
    [
        .. Lively.Except([SelectVehicle, GasStationRefuel]), Open, OpenVar1, Close, CloseVar1, ContextMenuOpen, ContextMenuClose, MenuSwipeLeft, MenuSwipeRight,
        ToggleOn, ToggleOff, SelectGeneric, SelectRoad, ChatChannelSelect, TutorialDialog, TradeDealTap, Error,
    ];

    /// <summary>Each delivery anywhere in the country: a good company must not drown everything else.</summary>
    private static readonly HashSet<UIAudioTypes> Faint = [CityReceivesGoods, FactoryReceivesGoods];

    /// <summary>
    /// Tap, for example, gets the address "ui/Tap", the volume 0.42 and RandomizeOnPlay, because it
    /// is in Lively and through it in Quiet.
    /// </summary>
    public static InterfaceAudioAssets OfInterface()
    {
        var assets = new InterfaceAudioAssets();
        foreach (var type in Enum.GetValues<UIAudioTypes>())
            if (type != UIAudioTypes.None) assets[type] = new($"ui/{type}") { Volume = VolumeOf(type), RandomizeOnPlay = Lively.Contains(type) };
        return assets;
    }

    /// <summary>
    /// A new member of the enum gets its entry here by itself, but needs a clip at its address:
    /// FarmMilk asks for "facility/FarmMilk".
    /// </summary>
    public static FacilityAudioAssets OfFacilities()
    {
        var assets = new FacilityAudioAssets();
        foreach (var type in Enum.GetValues<FacilityAudioTypes>())
            if (type != FacilityAudioTypes.None) assets[type] = new($"facility/{type}");
        return assets;
    }

    /// <summary>
    /// The address is written out and doesn't follow the enum's name, unlike those of facilities.
    /// </summary>
    public static VehicleAudioAssets OfVehicles() => new() { [VehicleAudioTypes.Default] = new("engine-loop") };

    /// <summary>
    /// Both ends count, so the ranges must neither overlap nor leave gaps: level 3 is a village, 4
    /// a town, and 7 or more a city. A level below 1 fits none.
    /// </summary>
    public static List<CityAudioAsset> OfTowns() => [new("town/village", 1, 3), new("town/town", 4, 6), new("town/city", 7, int.MaxValue)];

    public static WorldAudioAssets OfWorld()
    {
        var assets = new WorldAudioAssets();
        foreach (var type in Enum.GetValues<WorldAmbientAudioType>())
        {
            // Wind goes to the group that AudioManager's HighCurve makes louder towards a zoom of
            // 1, and the rest to the one that LowCurve makes quieter.
            var group = type == WorldAmbientAudioType.Wind ? OutputAudioMixerGroups.High : OutputAudioMixerGroups.Low;
            if (type != WorldAmbientAudioType.None) assets[type] = new($"world/{type}", group);
        }
        return assets;
    }

    /// <summary>
    /// The three taps have the default weight of 1 each, so they are equally likely. None has no
    /// entry.
    /// </summary>
    public static EventAudioAssets OfEvents() => new()
    {
        [EventAudioTypes.Tap] = new(Tapping("event/tap-1"), Tapping("event/tap-2"), Tapping("event/tap-3")),
        [EventAudioTypes.SelectRouteStartMale] = Speak("start-male"),
        [EventAudioTypes.SelectRouteEndMale] = Speak("end-male"),
        [EventAudioTypes.SelectRouteStartFemale] = Speak("start-female"),
        [EventAudioTypes.SelectRouteEndFemale] = Speak("end-female"),
    };

    /// <summary>
    /// Faint has to be asked first, because its types are in Quiet as well: CityReceivesGoods gets
    /// 0.22, and would get 0.42 the other way round. SelectVehicle is lively but not quiet, so it
    /// gets 0.7.
    /// </summary>
    private static float VolumeOf(UIAudioTypes type) => Faint.Contains(type) ? 0.22f : Quiet.Contains(type) ? 0.42f : 0.7f;

    /// <summary>Rises along a list or a slider.</summary>
    private static EventAudioVariantAsset Tapping(string address) => new(address) { Variance = new() { Pitch = new(0.8f, 1.6f) } };

    /// <summary>
    /// "start-male" gives "voice/start-male-1" to "voice/start-male-4", so each cue needs four
    /// clips. Their default variance runs from 1 to 1, which leaves volume and pitch as they are.
    /// </summary>
    private static EventAudioVariants Speak(string cue) =>
        new([.. Enumerable.Range(1, 4).Select(phrase => new EventAudioVariantAsset($"voice/{cue}-{phrase}"))]);

    /// <summary>
    /// Turns each list around, so that "Bakery" leads to BakeryLoop. A name listed twice makes
    /// ToDictionary throw, and with it the first use of this class. Lookups heed upper and lower
    /// case, as in "Clay Pit".
    /// </summary>
    private static Dictionary<string, FacilityAudioTypes> ListKinds(params (FacilityAudioTypes Kind, string[] Types)[] kinds) =>
        kinds.SelectMany(static kind => kind.Types, static (kind, type) => (type, kind.Kind)).ToDictionary();
}
