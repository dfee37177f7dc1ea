using System.Text.RegularExpressions;

namespace World.Filling;

/// <summary>The terms of the names that come from the tables; all of them belong to one category.</summary>
public static partial class Terms
{
    public const string Category = "Parameters";

    public static string Area(string localizationKey) => localizationKey["Parameters/".Length..];
    public static string Good(string type) => Of("TRANSPORTABLE", type);
    public static string Facility(string type) => Of("FACILITY", type);
    public static string Vehicle(string type) => Of("VEHICLE", type);
    public static string Ship(string type) => Of("SHIP", type);
    public static string TradeCity(string type) => Of("TRADE_CITY", type);
    public static string Decoration(string type) => Of("DECORATION", type);
    public static string ShopItem(string id) => Of("SHOP", id);
    public static string Item(string name) => Of("ITEM", name);
    public static string RoadLevel(int level) => $"ROAD_LEVEL_{level}";

    /// <summary>The game counts contracts from 0, in the order of the table.</summary>
    public static string Contract(int index) => $"CONTRACT_{index:000}";

    public static string Goal(int level, int goal) => $"GOAL_{level:00}_{goal + 1}";
    public static string Event(int theme) => $"EVENT_{theme:00}";
    public static string EventLeague(int league) => $"EVENT_LEAGUE_{league}";
    public static string EventTier(int tier) => $"EVENT_TIER_{tier}";

    public static string Full(string name) => $"{Category}/{name}";

    /// <summary>Blanks become underscores, marks such as an apostrophe disappear.</summary>
    private static string Of(string prefix, string type) => $"{prefix}_{Marks().Replace(type.ToUpperInvariant().Replace(' ', '_'), "")}";

    [GeneratedRegex("[^A-Z0-9_]")]
    private static partial Regex Marks();
}
