using Simulation.Configuration;
using Simulation.Events;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Events;

/// <summary>What arrives may be wrong, late or sent twice.</summary>
public sealed class ReceiverTests
{
    private TwoEnds _ends = null!;
    private SandboxData _server = null!;
    private SandboxEventReceiver _receiver = null!;

    [SetUp]
    public void SetUp()
    {
        _ends = new();
        _server = _ends.Server;
        _receiver = new(_server);
    }

    [TearDown]
    public void TearDown() => _ends.Dispose();

    private static readonly (Types Type, ParamBase Data)[] Impossible =
    [
        (Types.RoadRemoval, new IDParam<int> { ID = 77777 }),
        (Types.RoadUnlock, new LevelParam { Level = 99 }),
        (Types.VehicleUnlock, new TypeAndLevelParam { Type = "Dora", Level = 0 }),
        (Types.VehicleUnlockMulti, new TypeAndLevelListParam { DataList = [("Dora", 2), ("Dora", 99)] }),
        (Types.VehicleRefuelAll, new IDListParam<int> { IDs = [1, 77777] }),
        (Types.GarageLevelUpgrade, new GarageUpgradeParam { ToLevel = 999, Price = -1000 }),
        (Types.InstantCompleteBrokenVehicleRepair, new AmountParam<int> { Amount = -1000 }),
        (Types.WarehouseUnlockLevel, new LevelAndWarehouseCategoryParam { Category = Parameters.WarehouseCategory.Retail, Level = 99 }),
        (Types.FacilityRequestInstantComplete, new RequestParam { ID = 1005, Transportable = "Uranium" }),
        (Types.ShipUnlockMulti, new TypeAndLevelListParam { DataList = [("Maru", 2), ("Titanic", 1)] }),
        (Types.TradeDealAccept, new TradeDealDataParam { SeaportID = 77777, ShipID = 77777 }),
        (Types.PlayerCompanyInfoApply, new CompanyInfoParam { CompanyName = "No logo", CompanyLogo = null! }),
    ];

    [TestCaseSource(nameof(Impossible))]
    public void AnImpossibleEventChangesNothing((Types Type, ParamBase Data) faulty)
    {
        var before = TwoEnds.Describe(_server).ToString();

        Assert.That(() => _ends.Receive(_server, faulty.Type, faulty.Data), Throws.Exception);

        Assert.That(TwoEnds.Describe(_server).ToString(), Is.EqualTo(before));
    }
}
