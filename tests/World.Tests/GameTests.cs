/*
 * Loads the real asset files into the game's own classes and fails on logged complaints, unread
 * data, a first order that cannot be driven, broken promises or terms without a text.
 * ReadTheRealFiles drops what was loaded before, adds the assets folder and redirects the log
 * before it reads Parameters, so complaints from that reading count too. Restore undoes this after
 * each test and then checks what was collected.
 */
using System.Text.RegularExpressions;
using Engine.Logs;
using Engine.Storage;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using World.Checks;
using World.Output;

namespace World.Tests;

/// <summary>The game itself takes the written files without a complaint.</summary>
public sealed partial class GameTests
{
    /// <summary>
    /// Taken when the fixture is created, before SetUp replaces the output.
    /// </summary>
    private readonly Action<LogLine> _output = Log.Output;
    private readonly List<string> _complaints = [];

    [SetUp]
    public void ReadTheRealFiles()
    {
        Resources.UnloadAll();
        Resources.Sources.Add(new AssetFolder(GameFiles.FindAssets()));
        Log.Output = line =>
        {
            if (line.Type != LogType.Log) _complaints.Add(line.Text);
        };
        Parameters.Current = Parameters.GetFromJsonAsset();
    }

    [TearDown]
    public void Restore()
    {
        Log.Output = _output;
        Resources.Sources.Clear();
        Resources.UnloadAll();
        // Comes last because a failed assertion throws, and the log and the resources have to be
        // restored by then.
        Assert.That(_complaints, Is.Empty);
    }

    [Test]
    public void NoFileHoldsAnythingThatNobodyReads() => Assert.Multiple(() =>
    {
        Assert.That(DataFile.Check<Parameters>(Parameters.AssetName), Is.Empty);
        Assert.That(DataFile.Check<DailyRewardsParameters>(DailyRewardsParameters.AssetName), Is.Empty);
        Assert.That(DataFile.Check<Simulation.LiveEvents.EventParameters>("EventParameters"), Is.Empty);
        Assert.That(DataFile.Check<SandboxData.Serialized>(Parameters.SceneBootstrapAssetPrefix + SandboxData.SandboxSceneName), Is.Empty);
    });

    [Test]
    public void TheFirstOrderCanBeDriven()
    {
        var world = new SandboxData(Parameters.GetSandboxBootstrap()!, new PlayerData(new(), isClient: false), isClient: false);

        var town = world.Cities.Find(city => city.Requests.Exists(request => !request.IsNone))!;
        var cargo = town.Requests.Find(request => !request.IsNone)!.TransportableInfo;
        // Takes the first place that exports the cargo and has a road; if there is none, the test
        // fails as well.
        var farm = world.FacilityList.Find(facility => facility.Exports.Contains(cargo) && facility.RoadConnections.Count > 0)!;

        Assert.That(farm.GetHeadingTo(town), Is.Not.Null);
        Assert.That(farm.CountInStorage(cargo), Is.GreaterThanOrEqualTo(town.Requests[0].TargetCount));
    }

    [Test]
    public void ThePlayerGetsWhatHeIsPromised() => Assert.Multiple(() =>
    {
        var (rules, lorries) = (Parameters.Current, Parameters.Current.VehicleInfos);
        var passengers = rules.TransportableInfos[HardCodedTransportableType.Commoner];
        // Gathers the unlock rules of warehouses, bus stops and gas stations into one sequence, so
        // that one assertion covers the three kinds.
        var places = rules.WarehouseInfos.Values.SelectMany(kind => kind.UnlockLimitLevelInfos, (_, level) => level.BuildingLimitLevelInfo)
            .Concat(rules.BusStopUnlockLimitLevelInfos).Concat(rules.GasStationUnlockLimitLevelInfos);

        // The vehicle to upgrade to comes first and is measured against the one given as a reward.
        Assert.That(rules.BrokenVehicleConfigurations
                .FindAll(wreck => !FleetCheck.CarriesAll(rules, lorries[wreck.UpgradeToVehicleType], lorries[wreck.RewardedVehicleType]))
                .ConvertAll(wreck => wreck.Name),
            Is.Empty, "what it is traded in for carries less");
        Assert.That(rules.ShipInfos.Values
                .Where(ship => ship.LevelInfos[0].PassengerCapacity > 0 && !ship.CanTransport(passengers))
                .Select(ship => ship.Type),
            Is.Empty, "has room for passengers and takes none");
        Assert.That(places.Where(place => place.UnlockWithHardCurrencyOnly).Select(place => place.UnlockPlayerLevel),
            Is.All.Zero, "a level announces what only notes buy");
    });

    [Test]
    public void EveryTermThatTheFilesNameHasAText()
    {
        // Searches the raw text of the files, so a term is found wherever it stands, without
        // knowing the field.
        var terms = new[] { "Parameters", "DailyRewardsParameters", "EventParameters", "Bootstrap_Main_singleplayer_sandbox" }
            .SelectMany(file => TermPattern().Matches(ResourcesHelper.LoadAssetString(file)!)).Select(match => match.Groups[1].Value).Distinct();

        // An area and an achievement give the beginning of their terms.
        Assert.That(terms.Where(term => !Texts.Has(term) && !Texts.Has(term + "_NAME")), Is.Empty);
    }

    /// <summary>
    /// Captures a quoted term without its quotes. Area/OLD_TOWN would match, Area/Town would not,
    /// since only capitals, digits and underscores may follow the slash.
    /// </summary>
    [GeneratedRegex("\"([A-Z][A-Za-z]+/[A-Z][A-Z0-9_]+)\"")]
    private static partial Regex TermPattern();
}
