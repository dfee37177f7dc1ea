/*
 * Checks how a world handles the events it receives, using a connected client and server that
 * SetUp builds anew for each test. Some tests push an event straight into the server with
 * SendToServer; others let the client send and then call Deliver, which carries messages both ways
 * until no more come. The two about fuel and factories call SandboxEventProcessor directly.
 * Balances to compare with have to be read before the event, since the worlds are changed in
 * place.
 */
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Places;
using Simulation.Protocol.Payloads.Profiles;
using Simulation.Protocol.Payloads.Traffic;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Events;

/// <summary>Events may arrive wrong, late or twice.</summary>
public sealed class ReceiverTests
{
    /// <summary>
    /// The entries hold unknown IDs or names, levels out of range, negative amounts or a missing
    /// logo. Lists put the bad entry last, as with levels 2 and then 99, so a receiver that applied
    /// entries one by one would leave a trace of the first.
    /// </summary>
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

    private TwoEnds _ends = null!;

    [SetUp]
    public void SetUp() => _ends = new();

    [TearDown]
    public void TearDown() => _ends.Dispose();

    [TestCaseSource(nameof(Impossible))]
    public void AnImpossibleEventChangesNothing((Types Type, ParamBase Data) faulty)
    {
        var before = TwoEnds.Describe(_ends.Server).ToString();

        Assert.That(() => _ends.SendToServer(faulty.Type, faulty.Data), Throws.Exception);

        Assert.That(TwoEnds.Describe(_ends.Server).ToString(), Is.EqualTo(before));
    }

    [Test]
    public void AnUnknownTownKeepsNobodyFromCollecting()
    {
        var (city, player) = (_ends.Server.Cities[0], _ends.Server.Player!);
        var coins = player.Coins;
        city.Requests[0].CurrentCount = 1000;
        // Read before the event, because collecting empties the request.
        var reward = city.Requests[0].GetSCValue();

        // The unknown ID comes first: a receiver that gave up there would never reach the real
        // city.
        _ends.SendToServer(Types.CollectAllRequests, new IDListParam<int> { IDs = [77777, city.ID] });

        Assert.That((player.Coins - coins, city.Requests[0].IsNone), Is.EqualTo((reward, true)));
        Assert.That(_ends.TakeErrors(), Has.Length.EqualTo(1).And.All.Contains("77777"));
    }

    /// <summary>
    /// Null means that no checkpoint is stored yet. The further one wins, so 5 after 7 leaves 7 and
    /// 9 after 7 gives 9, but TutorialDone is final and a later 9 doesn't replace it.
    /// </summary>
    [TestCase(null, 0, 0)]
    [TestCase(null, 5, 5)]
    [TestCase(7, 5, 7)]
    [TestCase(7, 9, 9)]
    [TestCase(7, SandboxData.TutorialDone, SandboxData.TutorialDone)]
    [TestCase(SandboxData.TutorialDone, 9, SandboxData.TutorialDone)]
    public void ATutorialOnlyMovesOn(int? reached, int checkpoint, int expected)
    {
        if (reached is { } before) _ends.Both(world => world.TutorialCheckpoints["Roads"] = before);

        _ends.Client.SendEvent.TutorialTriggerCheckpoint("Roads", checkpoint, 9);

        // The server answers even a checkpoint that lies behind, such as 5 after 7; it keeps
        // silent only if the tutorial was already done.
        Assert.That(_ends.Deliver().ToClient, Is.EqualTo(reached == SandboxData.TutorialDone ? "" : "TutorialModuleCheckpointTrigger"));
        Assert.That((_ends.Client.TutorialCheckpoints["Roads"], _ends.Server.TutorialCheckpoints["Roads"]), Is.EqualTo((expected, expected)));
    }

    /// <summary>The first name is free; later ones cost notes, and so do parts of the logo, once.</summary>
    [TestCase(false, "New", false, 0, 0)]
    [TestCase(true, "Old", false, 0, 0)]
    [TestCase(true, "New", false, 1, 0)]
    [TestCase(true, "New", true, 1, 1)]
    [TestCase(true, "Old", true, 0, 1)]
    public void CompaniesPayForTheirLook(bool isNamed, string name, bool hasNewPart, int names, int parts)
    {
        var part = Parameters.Current.CompanyLogo.Illustrations.First(part => part.Price.Amount > 0);
        var price = names * Parameters.Current.NameGeneratorRerollCostHC + parts * (int)part.Price.Amount;
        var info = new CompanyInfoParam { CompanyName = name, CompanyLogo = new(CompanyLogoData.Default) };
        if (hasNewPart) info.CompanyLogo.Illustration = part.ID;
        var player = _ends.Server.Player!;
        (player.CompanyName, player.HasGeneratedCompanyName, player.OldPlayerCustomNameCreated, player.Notes) = ("Old", isNamed, isNamed, price - 1);

        _ends.SendToServer(Types.PlayerCompanyInfoApply, info);
        // One note too few must change nothing. A free look has nothing to refuse, so the check is
        // left out for it.
        if (price > 0) Assert.That((player.CompanyName, player.Notes), Is.EqualTo(("Old", price - 1)));

        player.Notes = price;
        // The balance covers one payment and the event arrives twice: the end must be the new look
        // and zero notes, not a debt.
        for (var i = 0; i < 2; i++) _ends.SendToServer(Types.PlayerCompanyInfoApply, info);
        Assert.That((player.CompanyName, player.Notes), Is.EqualTo((name, 0)));
        var owned = player.CompanyLogoOwnedParts;
        Assert.That((owned.Illustrations.Count, owned.Backgrounds.Count, owned.BackgroundColors.Count, owned.ForegroundColors.Count),
            Is.EqualTo((parts, 0, 0, 0)), "free parts need no owner");
    }

    [TestCase("invite", true)]
    [TestCase("referral", false)]
    public void AnInvitationIsRewardedOnce(string type, bool isOnce)
    {
        var rewards = type == "invite" ? Parameters.Current.InviteeRewards : Parameters.Current.InviterRewards;
        var notes = rewards.Where(reward => reward.BundleReward.Type == Parameters.PlayerRewardType.Notes).Sum(reward => reward.BundleReward.IntValue);
        var player = _ends.Server.Player!;
        var before = player.Notes;

        // All three carry the same link and friend. An invite pays for the first alone and sets
        // Claimed; a referral pays each time, so it brings 3 * notes and leaves Claimed false.
        for (var i = 0; i < 3; i++) _ends.Client.SendEvent.RewardPlayer("link", "FRIEND", type);
        _ends.Deliver();

        // Without notes > 0 the test would also pass on rules that grant no notes at all.
        Assert.That((notes > 0, player.Notes - before), Is.EqualTo((true, isOnce ? notes : 3 * notes)));
        Assert.That((player.Invite.Claimed, _ends.Client.Player!.Invite.Claimed), Is.EqualTo((isOnce, isOnce)));
    }

    /// <summary>
    /// The discount is a percentage: 999 less 12.5 percent is 874.125, which comes out as 874. It
    /// is passed as a double because attributes can't hold a decimal.
    /// </summary>
    [TestCase(1000, 15, 850)]
    [TestCase(999, 12.5, 874)]
    [TestCase(1000, 0, 1000)]
    public void AlliancesBuyFuelCheaper(int coins, double discount, int expected)
    {
        var player = _ends.Client.Player!;
        player.Alliance = new();
        // Level 1 reads the first entry, so the discount goes in at index 0; the latest possible
        // End keeps the booster running.
        player.Alliance.Boosters.FuelDiscount.LevelInfos.Insert(0, new() { Discount = (decimal)discount });
        (player.Alliance.Boosters.FuelDiscount.Level, player.Alliance.Boosters.FuelDiscount.End) = (1, new(long.MaxValue));

        var price = new SandboxEventProcessor(_ends.Client).GetFuelPrice(new() { CurrencyAmount = 10, CoinsLevels = [coins] });
        // Taken out before the assertion, so that a failure can't leave it in the list.
        player.Alliance.Boosters.FuelDiscount.LevelInfos.RemoveAt(0);

        Assert.That(price, Is.EqualTo(expected));
    }

    [TestCase(true, 100, 30, 70)]
    [TestCase(true, 100, 130, 0)]
    [TestCase(true, 0, 30, 0)]
    [TestCase(false, 100, 30, 100)]
    public void AFactoryTakesWhatItNeeds(bool isUpgrading, int required, int invested, int left)
    {
        var factory = _ends.Server.FacilityList[0];
        (factory.UpgradeStatus.Upgrading, factory.UpgradeStatus.RequiredCost) = (isUpgrading, required);

        // The investment lowers the cost to zero at most: 100 less 30 leaves 70, but 100 less 130
        // leaves 0, not -30. With no upgrade under way the cost stays as it is.
        new SandboxEventProcessor(_ends.Server).FacilityUpgradeInvestment(factory, invested);

        Assert.That(factory.UpgradeStatus.RequiredCost, Is.EqualTo(left));
    }
}
