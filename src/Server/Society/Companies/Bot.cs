using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol;

namespace Server.Society.Companies;

/// <summary>A company that nobody plays, and that says so. All about it follows from its number and the time, so nothing is saved.</summary>
public sealed class Bot
{
    public const string Mark = "[bot]";

    private const string Prefix = "bot-";
    private const int Count = 60;
    private const int Seed = 4711;

    /// <summary>In the league of an event, besides the players.</summary>
    private const int RivalCount = 49;
    private const int NumbersOfALeague = 1000;

    /// <summary>So that each league has other names, and none of those that are in use elsewhere.</summary>
    private const int NewNamesOfALeague = 5;
    private const int LowestLevel = 2;

    /// <summary>Every sixth one works wherever the player does, so that no region is empty.</summary>
    private const int StrideOfNeighbours = 6;

    /// <summary>About what a company is worth that has just played through a level, for each point of experience that the level takes.</summary>
    private const double ValuePerExperience = 1.5;

    /// <summary>How far its value goes up and down, in good and bad days.</summary>
    private const double Swing = 0.15;

    private static readonly string[] Regions = ["DE", "FR", "GB", "JP", "US"];
    private static readonly string[] Trades = ["Haulage", "Freight", "Express", "Cargo", "Lines", "Carriers", "& Sons"];

    private static readonly string[] Families =
    [
        "Acorn", "Bramble", "Clover", "Dapple", "Ember", "Fennel", "Gosling", "Hazel", "Inkwell", "Juniper",
        "Kestrel", "Lantern", "Marigold", "Nettle", "Otter", "Pebble", "Quince", "Rowan", "Sorrel", "Thistle",
    ];

    private readonly CompanyLogoData.Serialized _logo;
    private readonly string? _region;
    private readonly double _usualValue;
    private readonly double _cycleDays;

    private Bot(int number, int name, Func<Dice, int> drawLevel)
    {
        var dice = new Dice(Seed + number);
        var levels = Parameters.Current.PlayerLevelInfos;
        Number = number;
        ID = $"{Prefix}{number:00}";
        // Both lists come round at different times, so no name is there twice.
        Name = $"{Families[name % Families.Length]} {Trades[name % Trades.Length]} {Mark}";
        Level = drawLevel(dice);
        _logo = DrawLogo(dice);
        _region = number % StrideOfNeighbours == 0 ? null : Regions[number % StrideOfNeighbours - 1];
        _usualValue = levels[Level - 1].Experience * ValuePerExperience * dice.Range(0.7f, 1.3f);
        _cycleDays = dice.Range(3f, 9f);
    }

    /// <summary>From 1.</summary>
    public int Number { get; }

    /// <summary>No player's can look like it.</summary>
    public string ID { get; }

    public string Name { get; }
    public int Level { get; }

    public static List<Bot> CreateAll() => [.. Enumerable.Range(1, Count).Select(number => new Bot(number, number, dice => DrawLevel(number, dice)))];

    /// <summary>Companies of a league's own levels, which are met only there.</summary>
    /// <param name="league">From 1.</param>
    public static List<Bot> CreateRivals(int league)
    {
        var leagues = Parameters.Current.EventParameters.EventLeagues;
        var lowest = leagues[league - 1].MinimumLevel;
        var end = league < leagues.Count ? leagues[league].MinimumLevel : Parameters.Current.PlayerLevelInfos.Count + 1;
        var firstName = Count + 1 + (league - 1) * NewNamesOfALeague;
        return [.. Enumerable.Range(0, RivalCount).Select(place => new Bot(league * NumbersOfALeague + place, firstName + place, dice => dice.Range(lowest, end)))];
    }

    /// <summary>Whether the ID, which must be that of a company, is a bot's.</summary>
    public static bool Owns(string id) => id.StartsWith(Prefix, StringComparison.Ordinal);

    /// <summary>A name that would be taken for a bot's, also with wide letters or gaps.</summary>
    public static bool IsImitatedBy(string name) =>
        string.Concat(name.Normalize(System.Text.NormalizationForm.FormKC).Where(sign => !char.IsWhiteSpace(sign)))
            .Contains(Mark, StringComparison.OrdinalIgnoreCase);

    /// <param name="now">Its value changes slowly.</param>
    /// <param name="homeRegion">The region of the player who looks.</param>
    public Company Describe(Timestamp now, string homeRegion = "") => new()
    {
        Region = _region ?? homeRegion,
        Profile = new()
        {
            Border = ProfileBorder.Default,
            CompanyLogo = _logo,
            CompanyName = Name,
            CompanyValue = GetValue(now),
            ID = ID,
            IsOnline = true,
            Level = Level,
            OnlineUpdated = now,
            SimulationVersion = SimulatorProtocol.SimulationVersion,
        },
    };

    /// <summary>Most companies are small, as most players' are.</summary>
    private static int DrawLevel(int number, Dice dice) =>
        LowestLevel + (int)(MathF.Pow((number - dice.Value) / Count, 1.6f) * (Parameters.Current.PlayerLevelInfos.Count - LowestLevel));

    private static CompanyLogoData.Serialized DrawLogo(Dice dice)
    {
        var parts = Parameters.Current.CompanyLogo;
        var ground = Draw(parts.BackgroundColors);
        return new()
        {
            Background = Draw(parts.Backgrounds)?.ID,
            BackgroundColor = ground?.ID,
            ForegroundColor = Draw(parts.ForegroundColors.FindAll(colour => colour.Color != ground?.Color))?.ID,
            Illustration = Draw(parts.Illustrations)?.ID,
        };

        T? Draw<T>(List<T> choice) => choice.ElementAtOrDefault(dice.Range(0, choice.Count));
    }

    private long GetValue(Timestamp now)
    {
        var days = now.ToUnixTimeDouble() / TimeSpan.SecondsPerDay;
        return (long)(_usualValue * (1 + Swing * Math.Sin(days / _cycleDays * Math.Tau)));
    }
}
