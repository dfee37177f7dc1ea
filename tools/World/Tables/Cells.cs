/*
 * Turns the text of a table cell into a value of the column's type, and says in words what such a
 * cell may hold. `TryRead` and `Expected` choose the same way: enums by their names, then lists by
 * their element, then the `Kinds` table. Lists call back into both for their elements, so whatever
 * can stand alone can also stand in a list. Null from a reader means that the text does not fit.
 */
using System.Collections;
using System.Globalization;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Rewards;

namespace World.Tables;

/// <summary>The texts that may stand in a cell, for each type that a column can fill.</summary>
public static class Cells
{
    /// <summary>
    /// Keeps 0.5 readable in the same way on a machine whose own culture writes a decimal comma.
    /// </summary>
    private static readonly CultureInfo Plain = CultureInfo.InvariantCulture;

    /// <summary>
    /// Milliseconds in each unit, as decimals so that fractions such as 1.5h come out exact.
    /// </summary>
    private static readonly Dictionary<char, decimal> Units = new() { ['s'] = 1000, ['m'] = 60_000, ['h'] = 3_600_000, ['d'] = 86_400_000 };

    /// <summary>
    /// Pairs what a cell should look like with the function that reads it. A new column type needs
    /// an entry here unless it is an enum or a list, and its words must be kept in step with what
    /// its reader accepts.
    /// </summary>
    private static readonly Dictionary<Type, (string Expected, Func<string, object?> Read)> Kinds = new()
    {
        [typeof(string)] = ("a text", text => text),
        [typeof(int)] = ("a whole number", text => int.TryParse(text, NumberStyles.AllowLeadingSign, Plain, out var n) ? n : null),
        [typeof(long)] = ("a whole number", text => long.TryParse(text, NumberStyles.AllowLeadingSign, Plain, out var n) ? n : null),
        [typeof(float)] = ("a number such as 0.5", text => float.TryParse(text, NumberStyles.Float, Plain, out var n) ? n : null),
        [typeof(decimal)] = ("a number such as 0.5", text => decimal.TryParse(text, NumberStyles.Float, Plain, out var n) ? n : null),
        [typeof(bool)] = ("true or false", text => text switch { "true" => true, "false" => false, _ => null }),
        [typeof(QelTimespan)] = ("a time such as 90s, 5m, 2h or 1d", ReadTime),
        [typeof(Price)] = ("a price such as Coins:30000 or Notes:60",
            text => ReadPair(text) is var (name, amount) && Currency.LookupTable.TryGetValue(name, out var currency) ? new Price(amount, currency) : null),
        [typeof(PlayerToken)] = ("a whole number of voyage tokens", text => int.TryParse(text, Plain, out var n) ? new PlayerToken(n, PlayerToken.TokenType.Voyage) : null),
        [typeof(TypeAndAmountParam)] = ("an amount such as Planks:60", text => ReadPair(text) is var (name, amount) ? new TypeAndAmountParam { Type = name, Amount = amount } : null),
        [typeof(KeyValuePair<string, int>)] = ("an amount such as Planks:60", text => ReadPair(text) is var (name, amount) ? KeyValuePair.Create(name, amount) : null),
        [typeof(Currency)] = ("one of Coins, EventTickets, Fuel, Notes", text => Currency.LookupTable.TryGetValue(text, out var currency) ? currency : null),
        [typeof(Vector3)] = ("three numbers such as 588 0 812, or two for a point on the ground", text => ReadNumbers(text) switch
        {
            [var x, var z] => new Vector3(x, 0, z),
            [var x, var y, var z] => new Vector3(x, y, z),
            _ => null,
        }),
        [typeof(Color)] = ("a colour such as #F0503C", text => Color.TryParse(text, out var color) ? color : null),
        [typeof(Reward)] = (RewardText.Expected, RewardText.Read),
        [typeof(BoosterReward)] = ("a booster such as Booster:ExtraDrivers:2:1h", text => RewardText.Read(text) as BoosterReward),
        [typeof(RewardParameters.RewardContainer)] = (RewardText.Expected, text => RewardText.Read(text) is { } reward ? new RewardParameters.RewardContainer(reward) : null),
        [typeof(RewardParameters.RewardContainer.Shop)] = (RewardText.Expected,
            text => RewardText.Read(text) is { } reward ? new RewardParameters.RewardContainer.Shop { Reward = reward } : null),
        [typeof(Parameters.PlayerReward)] = ("an amount such as Notes:5",
            text => ReadPair(text) is var (name, amount) && Enum.TryParse<Parameters.PlayerRewardType>(name, out var type) ? new Parameters.PlayerReward { Type = type, IntValue = amount } : null),
        [typeof(Parameters.PlayerBundleRewardJsonProxy)] = (RewardText.ExpectedInBundle,
            text => RewardText.ReadInBundle(text) is { } reward ? new Parameters.PlayerBundleRewardJsonProxy { BundleReward = reward } : null),
        [typeof(AlliancePrice)] = ("a price such as Notebooks:10, Phones:5 or Laptops:2",
            text => ReadPair(text) is var (name, amount) && AllianceCurrency.LookupTable.TryGetValue(name, out var currency) ? new AlliancePrice(amount, currency) : null),
        [typeof(RangeValue)] = ("the smallest and the largest number such as 1 2", text => ReadNumbers(text) is [var min, var max] ? new RangeValue { Min = (int)min, Max = (int)max } : null),
    };

    /// <summary>Types that have a form of their own for people, beside what every file format knows.</summary>
    public static bool HasNotation(Type type) => Kinds.ContainsKey(type) && !type.IsPrimitive && type != typeof(string) && type != typeof(decimal);

    /// <summary>
    /// A list describes its element by calling itself: for `int[]` it says "a list: a whole number,
    /// the next one after a blank".
    /// </summary>
    public static string Expected(Type type) =>
        type.IsEnum ? $"one of {string.Join(", ", Enum.GetNames(type))}"
        : ElementOf(type) is { } element ? $"a list: {Expected(element)}, the next one after {(IsNumber(element) ? "a blank" : "a semicolon")}"
        : Kinds[type].Expected;

    /// <summary>
    /// False means that the text is wrong, which is for the author of the table to mend. A type
    /// that no cell can hold throws instead, since that is a mistake in the program.
    /// </summary>
    public static bool TryRead(Type type, string text, out object? value)
    {
        // `Enum.TryParse` also takes any number that fits, so `IsDefined` is needed to turn down
        // those that stand for no member.
        value = type.IsEnum ? Enum.TryParse(type, text, out var name) && Enum.IsDefined(type, name) ? name : null
            : ElementOf(type) is { } element ? ReadList(type, element, text)
            : Kinds.TryGetValue(type, out var kind) ? kind.Read(text)
            : throw new NotSupportedException($"no cell can hold a {type}");
        return value is not null;
    }

    /// <summary>
    /// Null for what is not a list. The test for generic types must come first, as
    /// `GetGenericTypeDefinition` throws on others. A dictionary is read as a list of pairs such as
    /// `Planks:60`.
    /// </summary>
    private static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : !type.IsGenericType ? null
        : type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : type == typeof(Dictionary<string, int>) ? typeof(KeyValuePair<string, int>)
        : null;

    /// <summary>
    /// Numbers are parted by blanks. Other elements may hold blanks themselves, as the points in
    /// "588 812; 600 40" do, so they need a semicolon.
    /// </summary>
    private static bool IsNumber(Type type) => type == typeof(int) || type == typeof(float);

    private static object? ReadList(Type type, Type element, string text)
    {
        // Empty parts are dropped, so a semicolon at the end does no harm and an empty cell gives
        // an empty list, not a failure.
        var parts = text.Split(IsNumber(element) ? ' ' : ';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        // The array has the real element type, without which the constructor called below would
        // not take it.
        var values = Array.CreateInstance(element, parts.Length);
        for (var i = 0; i < parts.Length; i++)
        {
            // One bad element fails the whole list, so no shortened list gets through.
            if (!TryRead(element, parts[i], out var value)) return null;
            values.SetValue(value, i);
        }
        // `List` and `Dictionary` both have a constructor that takes their elements. The
        // dictionary's throws if a name comes twice.
        return type.IsArray ? values : Activator.CreateInstance(type, (IEnumerable)values);
    }

    /// <summary>
    /// The last character is the unit and the rest the count: 1.5h is 1.5 * 3,600,000 = 5,400,000
    /// milliseconds. Signs are not allowed, so no time is negative, and a lone unit without a count
    /// fails.
    /// </summary>
    private static object? ReadTime(string text) =>
        text.Length > 1 && Units.TryGetValue(text[^1], out var unit) && decimal.TryParse(text[..^1], NumberStyles.AllowDecimalPoint, Plain, out var count)
            ? QelTimespan.FromMilliseconds((long)(count * unit))
            : null;

    /// <summary>
    /// Wants exactly one colon, a name before it and bare digits after it. `Notes:5` fits;
    /// `Notes:-5`, `:5` and `Booster:ExtraDrivers:2:1h` do not. Whether the name exists is left to
    /// the caller.
    /// </summary>
    private static (string Name, int Amount)? ReadPair(string text) =>
        text.Split(':') is [{ Length: > 0 } name, var amount] && int.TryParse(amount, NumberStyles.None, Plain, out var n) ? (name, n) : null;

    /// <summary>
    /// Borrows the list reader, so any count of numbers passes, even none; callers check the length
    /// with their list patterns.
    /// </summary>
    private static float[]? ReadNumbers(string text) => TryRead(typeof(float[]), text, out var numbers) ? (float[]?)numbers : null;
}
