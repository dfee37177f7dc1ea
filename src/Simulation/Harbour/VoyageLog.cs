using System.Globalization;
using System.Text.RegularExpressions;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;

namespace Simulation.Harbour;

/// <summary>
/// What the captain writes down on a voyage. Most of it is written in advance, when the ship departs; each line is shown when
/// its time has come.
/// </summary>
public sealed partial class VoyageLog
{
    private readonly ShipData _shipData;

    // The log outlives the voyage and its load.
    private readonly TradeCity? _city;
    private readonly Parameters.TransportableInfo? _cargo;
    private readonly int _cargoCount;

    private readonly PreVoyageLog _preVoyageLog;
    private readonly NearHomeHarbor _nearHomeLog;
    private readonly VoyageRandom _voyageRandomLog;
    private readonly ForeignHarbor _foreignHarborLog;
    private readonly PostVoyageLog _postVoyageLog;

    public VoyageLog(ShipData ship)
    {
        _shipData = ship;
        _city = ship.Voyage?.TradeCity;
        if (ship.Requests.Count > 0) (_cargo, _cargoCount) = (ship.Requests[0].TransportableInfo, ship.Requests[0].TargetCount);
        _preVoyageLog = new(ship);
        _nearHomeLog = new(ship);
        _voyageRandomLog = new(ship);
        _foreignHarborLog = new(ship);
        _postVoyageLog = new(ship);
    }

    public VoyageLog(Serialized data, ShipData ship) : this(ship) => Entries = data.Entries;

    public List<Entry> Entries { get; } = [];

    /// <summary>The values for the names between braces in the lines.</summary>
    public Dictionary<string, string> LocalizationLogPairParams { get; } = [];

    /// <summary>
    /// The player's side writes the log and sends it.
    /// The server only does so while nobody is there, or each chance remark would appear twice. So it has written all that the player's side
    /// runs through after a pause, and sends that.
    /// </summary>
    private bool IsWriter => _shipData.Sandbox.IsClient ? !Timekeeper.IsCatchingUp : _shipData.Sandbox.Connections.Count == 0;

    public void LoadingStarted()
    {
        if (IsWriter) _preVoyageLog.LoadingStarted();
    }

    public void LoadingFinished()
    {
        if (IsWriter) _preVoyageLog.LoadingFinished();
    }

    public void Refuelled()
    {
        if (IsWriter) _preVoyageLog.Refuelled();
    }

    public void VoyageStarted()
    {
        if (IsWriter) _preVoyageLog.VoyageStarted();
    }

    /// <summary>Writes everything that will happen on the way.</summary>
    public void GenerateMessages()
    {
        if (!IsWriter || _shipData.Voyage?.TradeCity is not { } city) return;

        var config = Parameters.Current.SeaportVoyageLogConfig;
        var legs = VoyageLogTimespan.CalculateVoyageLogTimespan(_shipData, city);
        Write(_nearHomeLog, legs.NearHomeStart, legs.NearHomeEnd, config.NearHomeMessagesRange);
        Write(_voyageRandomLog, legs.RandomVoyageStart, legs.RandomVoyageEnd, config.RandomVoyageMessagesRange);
        Write(_foreignHarborLog, legs.ForeignHarborStart, legs.ForeignHarborEnd);
        Write(_voyageRandomLog, legs.ReturnRandomVoyageStart, legs.ReturnRandomVoyageEnd, config.ReturnRandomVoyageMessagesRange);
        Write(_nearHomeLog, legs.ReturnNearHomeStart, legs.ReturnNearHomeEnd, config.ReturnNearHomeMessagesRange);
        Write(_postVoyageLog, legs.ReturnNearHomeStart, legs.ReturnNearHomeEnd);
    }

    /// <summary>
    /// A line that is already there is not written again, whichever end wrote it first.
    /// The others stand in the order of their time, so both logs are the same.
    /// </summary>
    public void AddEntry(Timestamp timestamp, string text)
    {
        foreach (var entry in Entries)
            if (text.Contains(entry.Log, StringComparison.Ordinal)) return;

        var place = Entries.Count;
        while (place > 0 && Entries[place - 1].Timestamp > timestamp) place--;
        Entries.Insert(place, new() { Log = text, Timestamp = timestamp });
    }

    /// <summary>Copies of lines as the player reads them.</summary>
    public List<Entry> UpdateLogParams(List<Entry> entries)
    {
        AssignLogParamsToLocalizationDict();
        return entries.ConvertAll(entry => new Entry { Timestamp = entry.Timestamp, Log = FillIn(Translate(entry.Log)) });
    }

    public void AssignLogParamsToLocalizationDict()
    {
        LocalizationLogPairParams["ship_name"] = _shipData.TypeInfo.GetLocalizedName();
        if (_city is not null) LocalizationLogPairParams["city_name"] = _city.GetLocalizedName();
        if (_cargo is null) return;
        LocalizationLogPairParams["transportable_type"] = LocalizationHelper.InSentence(LocalizationHelper.GetLocalizedName(_cargo));
        LocalizationLogPairParams["transportable_count"] = _cargoCount.ToString(CultureInfo.InvariantCulture);
    }

    private static void Write(VoyageLegLog leg, QelTimespan start, QelTimespan end)
    {
        leg.SetLogRange(start, end);
        leg.GenerateMessages();
    }

    private static void Write(RandomRemarks leg, QelTimespan start, QelTimespan end, RangeValue amount)
    {
        leg.SetLogRange(start, end, amount);
        leg.GenerateMessages();
    }

    private static string Translate(string text) =>
        text.Contains("entries", StringComparison.OrdinalIgnoreCase) && Texts.TryTranslate(text) is { Length: > 0 } translation ? translation : text;

    /// <summary>One pass: a name that has braces of its own stays as it is.</summary>
    private string FillIn(string text) => RegexLogSearch().Replace(text, ReplaceAtLog);

    private string ReplaceAtLog(Match placeholder)
    {
        var name = placeholder.Groups[1].Value.ToLowerInvariant();
        if (LocalizationLogPairParams.TryGetValue(name, out var value)) return value;
        _shipData.Sandbox.LogErrorNoTrace($"_localizationLogPairParams not contain key '{name}'");
        return "";
    }

    [GeneratedRegex(@"\{(.*?)\}")]
    private static partial Regex RegexLogSearch();

    /// <summary>A line: a term of the texts, or a plain text.</summary>
    public sealed class Entry
    {
        public string Log = "";
        public Timestamp Timestamp;

        public string ToText() =>
            string.Create(CultureInfo.InvariantCulture, $"{Timestamp.ToDateTimeOffset(QelTimespan.From(Clock.LocalOffset)):HH:mm} {Log}");
    }

    public sealed class Serialized
    {
        public List<Entry> Entries = [];

        public Serialized() { }

        public Serialized(VoyageLog data) => Entries = data.Entries;
    }
}
