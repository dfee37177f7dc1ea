/*
 * Finds the picture of an event from the icon name in its configuration. GetCurrentEventIcon takes
 * the name from the event on display, GetEventIconFromString looks it up in a fixed table, and the
 * asset manager supplies the sprite for the icon found.
 */
using Engine.Pictures;
using Simulation.Catalog;

namespace Simulation.LiveEvents;

public static class EventUtilities
{
    /// <summary>
    /// The keys must equal the HUDIcon texts letter for letter, with case and spaces, since a
    /// string dictionary compares ordinally: "Easter" is found, "easter" is not. A key respelled
    /// only here would leave its event with the default icon.
    /// </summary>
    private static readonly Dictionary<string, IconNames> Icons = new()
    {
        ["4thOfJuly"] = IconNames.FourthOfJulyEventIcon,
        ["ApocalypsePunk"] = IconNames.ApocalypsePunkEventIcon,
        ["Area51"] = IconNames.AreaFiftyOneEventIcon,
        ["Birthday Gift"] = IconNames.BirthdayGiftEventIcon,
        ["CardsClubs"] = IconNames.CardsClubsEventIcon,
        ["CardsDiamonds"] = IconNames.CardsDiamondsEventIcon,
        ["CardsHearts"] = IconNames.CardsHeartsEventIcon,
        ["CardsSpades"] = IconNames.CardsSpadesEventIcon,
        ["ChampionsBronze"] = IconNames.ChampionsBronzeEventIcon,
        ["ChampionsSilver"] = IconNames.ChampionsSilverEventIcon,
        ["ChampionsGold"] = IconNames.ChampionsGoldEventIcon,
        ["Christmass JingleBells"] = IconNames.XmasJingleBellsEventIcon,
        ["Colors Holi v2"] = IconNames.ColorConesEventIcon,
        ["Easter"] = IconNames.EasterEventIcon,
        ["Ecology"] = IconNames.EcologyEventIcon,
        ["Generic LogoBadge"] = IconNames.LogoBadgeEventIcon,
        ["Halloween Pumpkin"] = IconNames.HalloweenPumpkinEventIcon,
        ["HeavyMetal"] = IconNames.HeavyMetalEventIcon,
        ["IceBlast Crown"] = IconNames.IceBlastCrownEventIcon,
        ["Jerez DancingHorses"] = IconNames.JerezDancingHorsesEventIcon,
        ["May1st"] = IconNames.MayFirstEventIcon,
        ["MazuGoddess"] = IconNames.MazuGoddessEventIcon,
        ["MidsummerEve"] = IconNames.MidsummerEveEventIcon,
        ["MothersDay"] = IconNames.MothersDayEventIcon,
        ["PowerfulEngines"] = IconNames.PowerfulEnginesEventIcon,
        ["RushHour"] = IconNames.RushHourEventIcon,
        ["SakuraMatsuri"] = IconNames.SakuraMatsuriEventIcon,
        ["StPatricks Clover"] = IconNames.StPatricksCloverEventIcon,
        ["SteelHeart"] = IconNames.SteelHeartEventIcon,
        ["Thanksgiving Corn"] = IconNames.ThanksgivingCornEventIcon,
    };

    /// <summary>
    /// A name that the table lacks gives DefaultEventIcon instead of an exception, so a new event
    /// can run before it has an entry here. The name itself must not be null, which a dictionary
    /// refuses as a key.
    /// </summary>
    public static IconNames GetEventIconFromString(string hudIcon) => Icons.GetValueOrDefault(hudIcon, IconNames.DefaultEventIcon);

    /// <summary>
    /// Works without a client player or a displayed event too, as the null checks then put an empty
    /// name in place of the missing one. The sprite may be null, and callers have to allow for
    /// that.
    /// </summary>
    public static Sprite? GetCurrentEventIcon() =>
        AssetManager.Instance.Graphic.GetIcon(GetEventIconFromString(Presenters.LiveEvents.DisplayedEvent?.Info.HUDIcon ?? ""));
}
