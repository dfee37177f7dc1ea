/*
 * Plays alliances through from both ends: one player acts through the real client by Send, the
 * other is a Fellow who sends packets with Do and returns the names of the answers. Events sent by
 * the client wait until Duet.Deliver, while steps and leaps move time on. Most tests found or join
 * an alliance, act, and compare what the client holds with what the server tells the other player
 * on entering. Rules can be changed for a test by asking the server, mostly to bring caps within
 * reach.
 */
using Newtonsoft.Json.Linq;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Leaderboards;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Vehicles;
using static Server.Tests.Alliances.AllianceDeeds;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Alliances;

public sealed class AllianceTests : Together
{
    private static readonly QelTimespan Day = QelTimespan.FromDays(1);

    /// <summary>
    /// Looked up anew at each use, so it throws while the other player is not a member.
    /// </summary>
    private AllianceMemberData Member => Own.Members[Other.ID];

    /// <summary>
    /// The same story is told twice. When the other player is present he must hear each change at
    /// once; when he is away he must find the same result on entering.
    /// </summary>
    [TestCase(false)]
    [TestCase(true)]
    public void TwoPlayersRunAnAlliance(bool isOtherAway)
    {
        Found(AllianceEnlistmentMode.Invite);
        Duet.Deliver();
        var id = Own.ID;
        Other.Do(Types.AllianceSearch, new AllianceSearchParam { Name = "night", Region = "Europe" });
        Assert.That(Other.Heard<AllianceSearchResultParam>(Types.AllianceSearch).All.Select(found => found.ID), Is.EqualTo(new[] { id }));

        Apply();
        Send.AllianceMemberApplicationReject(id, Other.ID);
        AssertTold("AllianceMemberApplicationReject");
        Assert.That(Other.Enter().AllianceApplications, Is.Empty);
        // Applying again right after a rejection is allowed, unlike joining again after a kick.
        Apply();
        Assert.That(Other.Enter().AllianceApplications!.Select(asked => asked.ID), Is.EqualTo(new[] { id }));

        Pause();
        Send.AllianceMemberApplicationAccept(Own.Applications.Single());
        AssertTold("AllianceJoin");
        Assert.That(AssertSameAlliance().Player!.AllianceProject!.Tasks, Has.Count.EqualTo(Parameters.Current.AllianceGeneral.ProjectTaskCount));

        // Worth 210 notes: 150 for the first currency at one note each and 60 for thirty of the
        // second at two each.
        Other.Do(Types.AllianceCurrencyPurchase, new AlliancePriceAmountParam { Alliance = id, Amount = new(150, 30, 0) });
        Pause();
        Send.AllianceLogoPurchase(Logo("Ink", "Octagon"));
        Edit(AllianceEnlistmentMode.Open, Logo("Ink", "Octagon"));
        Send.AllianceBoosterUpgrade(Own.Boosters[0], Own.Boosters[0].GetLevelInfo(1));
        Send.AllianceMemberRoleChange(Member, AllianceRole.Manager);
        AssertTold("AllianceLogoPurchase AllianceSettingsEdit AllianceBoosterUpgrade AllianceMemberRoleChange");
        Other.Do(Types.AllianceBoosterActivate, new IDLevelPriceParam { ID = Own.Boosters[0].ID, Level = 1, Price = new(30, 0, 0) });
        Assert.That(AssertSameAlliance().Player!.Notes, Is.EqualTo(100_000 - 210));
        // Of 150 and 30, the activation takes 30 of the first currency. The other 20, and 5 of the
        // second, went on the logo and the booster's level.
        Assert.That((Own.Currencies, Own.Boosters[0].IsActive, Member.DonationAmount),
            Is.EqualTo((new AlliancePriceTriple(100, 25, 0), true, 210)));

        Pause();
        Send.AllianceMemberKick(Member);
        AssertTold("AllianceMemberKick");
        Assert.That(Other.Enter().Alliance, Is.Null);
        Assert.That(Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = id }),
            Is.EqualTo("AllianceMemberApplicationReject"), "nobody who was kicked is back at once");
        // Back to invitations, since the way in that is left to a kicked player is an application
        // somebody accepts.
        Edit(AllianceEnlistmentMode.Invite);
        Duet.Deliver();
        Apply();
        Send.AllianceMemberApplicationAccept(Own.Applications.Single());
        Duet.Deliver();
        // This application to another alliance is left open on purpose: it has to lapse when he
        // becomes head.
        Other.Do(Types.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = AllianceByApplication, Letter = "Let me in" });
        MakeHead(Member);
        var welcome = AssertSameAlliance();
        Assert.That(welcome.AllianceApplications, Is.Empty, "a head can't change over");
        var stored = new ChatData(welcome.Chats!.Single(chat => chat.ID == $"alliance{id}"), isClient: true);
        // The client has followed the chat line by line and the server has stored it, and both
        // must tell the same.
        Assert.That(stored.Messages.Select(line => line.GetMessage()), Is.EqualTo(ReadLines(stored.ID)));
        // There is one head, so the former one steps down to Director when the other is raised.
        Assert.That((Own.Members[Me.ID].Role, Member.Role), Is.EqualTo((AllianceRole.Director, AllianceRole.CEO)));

        Assert.That(Other.Do(Types.AllianceLeave, new AllianceParam { Alliance = id }), Is.Empty, "he must hand it back first");
        // A head can't slip away by joining elsewhere either.
        Assert.That(Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = OpenAlliance }), Is.EqualTo("AllianceMemberApplicationReject"));
        // Handing over is a role change from Director to CEO for the other member, which frees the
        // sender to leave.
        Other.Do(Types.AllianceMemberRoleChange, Step(id, Me.ID, AllianceRole.Director, AllianceRole.CEO));
        Other.Do(Types.AllianceLeave, new AllianceParam { Alliance = id });
        Assert.That(Own.Members.Values.Select(member => member.Role), Is.EqualTo(new[] { AllianceRole.CEO }));
        // The last member's leaving ends the alliance, so even its old ID can't be joined
        // afterwards.
        Send.AllianceLeave();
        Duet.Deliver();
        Assert.That(Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = id }), Is.EqualTo("AllianceMemberApplicationReject"));

        void Apply() => Other.Do(Types.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = id, Letter = "Let me in" });

        void Pause()
        {
            // With the other player away, the owner's client starts afresh in between, so what
            // follows must not depend on what it remembered.
            if (isOtherAway) Restart();
        }

        // Leaving before the delivery means that nothing can reach the other player directly.
        // Present, he must hear exactly these packets in this order.
        void AssertTold(string news)
        {
            if (isOtherAway) Other.Leave();
            Duet.Deliver();
            if (!isOtherAway) Assert.That(Other.Listen(), Is.EqualTo(news));
        }
    }

    [Test]
    public void WhatAMemberMayNotDoChangesNothingAndLeavesNoScreenWaiting()
    {
        // Names of the packets that answer a refusal, chosen by what was asked. The client's
        // waiting screen closes on them; where no answer is expected, the cases below give an
        // empty text.
        const string NoBoost = "AllianceMemberLeave", NoForm = "AllianceProfanityCheck", NoPlace = "AllianceMemberApplicationReject";
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        Donate(new(30, 0, 0));
        var (id, open, locked) = (Own.ID, Own.Boosters[0].ID, Own.Boosters[^1].ID);
        Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = id });
        // A task without a product is picked while the offers are at hand, for selecting it later
        // by its variant.
        var task = Other.Heard<AllianceJoinParam>(Types.AllianceJoin).Tasks.First(offer => offer.RelatedProductType is null);

        // First round, as a plain member: most of these fail for want of rank or because another
        // alliance is meant. Where notes were at stake, AddNotes gives them back.
        AssertRefused(
            (Types.AllianceBoosterUpgrade, new IDLevelParam { ID = open, Level = 1 }, NoBoost),
            (Types.AllianceLogoPurchase, new AllianceLogoParam { Alliance = id, Logo = new(Logo("Coral")) }, "AllianceLogoPurchase"),
            (Types.AllianceSettingsEdit, JSON.From<AllianceSettingsParam>(Form($"{{ Alliance: {id} }}"))!, NoForm),
            (Types.AllianceMemberKick, new AllianceTargetParam { Alliance = id, Target = Me.ID }, ""),
            (Types.AllianceMemberRoleChange, Step(id, Other.ID, AllianceRole.Member, AllianceRole.Manager), ""),
            (Types.AllianceMemberRoleChange, Step(id, Me.ID, AllianceRole.CEO, AllianceRole.Director), ""),
            (Types.AllianceCreate, JSON.From<AllianceCreationParam>(Form("{}"))!, $"AddNotes {NoForm}"),
            (Types.AllianceJoin, new AllianceParam { Alliance = ClosedAlliance }, NoPlace),
            (Types.AllianceJoin, new AllianceParam { Alliance = AllianceByApplication }, NoPlace),
            (Types.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = ClosedAlliance, Letter = "" }, NoPlace),
            (Types.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = AllianceByApplication, Letter = new('a', 161) },
                NoPlace),
            (Types.AllianceMemberApplicationAccept, new AllianceTargetParam { Alliance = OpenAlliance, Target = Other.ID }, NoPlace),
            (Types.AllianceCurrencyPurchase, new AlliancePriceAmountParam { Alliance = OpenAlliance, Amount = new(5, 0, 0) },
                "AddNotes AllianceCurrencyPurchase"),
            (Types.AllianceTaskSelect, Choice(variant: 9), ""),
            (Types.AllianceProjectRewardsCollect, new ProjectRewardsCollectionParam { TierRewards = [Parameters.PlayerRewardType.Notes] }, ""));

        // As a manager he has the rank for boosters, so the second round has to be refused for
        // other reasons: a level already reached, a treasury too poor, something locked or
        // unknown, or a price that doesn't fit.
        Send.AllianceMemberRoleChange(Member, AllianceRole.Manager);
        Send.AllianceBoosterUpgrade(Own.Boosters[0], Own.Boosters[0].GetLevelInfo(1));
        Donate(new(40, 0, 0));
        AssertRefused(
            (Types.AllianceBoosterUpgrade, new IDLevelParam { ID = open, Level = 1 }, NoBoost),
            (Types.AllianceBoosterUpgrade, new IDLevelParam { ID = open, Level = 2 }, NoBoost),
            (Types.AllianceBoosterUpgrade, new IDLevelParam { ID = locked, Level = 1 }, NoBoost),
            (Types.AlliancePerkUpgrade, new IDLevelParam { ID = Own.Perks[^1].ID, Level = 1 }, NoBoost),
            (Types.AlliancePerkUpgrade, new IDLevelParam { ID = "Magic", Level = 1 }, NoBoost),
            (Types.AllianceBoosterActivate, new IDLevelPriceParam { ID = open, Price = new(1, 0, 0) }, NoBoost),
            (Types.AllianceBoosterActivate, new IDLevelPriceParam { ID = open, Price = new(50, -1, 0) }, NoBoost),
            (Types.AllianceBoosterActivate, new IDLevelPriceParam { ID = open, Price = new(0, 0, 50) }, NoBoost),
            (Types.AllianceBoosterActivate, new IDLevelPriceParam { ID = locked, Price = new(50, 0, 0) }, NoBoost));

        Other.Do(Types.AllianceTaskSelect, Choice(task.Variant));
        // Collecting an unfinished task or donating a negative amount is no honest mistake of a
        // client, so the player is thrown out and the server complains once for each.
        AssertRefused(
            (Types.AllianceTaskCollect, new NoDataParam(), "Expunged"),
            (Types.AllianceCurrencyPurchase, new AlliancePriceAmountParam { Alliance = id, Amount = new(200, -100, 0) }, "Expunged"));
        Assert.That(Duet.TakeComplaints(), Has.Count.EqualTo(2).And.All.Contains("refuses"));
        // Every payment came back, as the full 100,000 shows.
        Assert.That(AssertSameAlliance().Player!.Notes, Is.EqualTo(100_000));

        AllianceProjectTaskSelectionParam Choice(int variant) =>
            new() { Alliance = id, Project = Project.ID, Type = (Parameters.AllianceProjectTaskType)task.Type, Variant = variant };

        void AssertRefused(params (Types Type, ParamBase Data, string Answers)[] attempts)
        {
            // The player's own events must have arrived before the snapshot, or their effects
            // would look like those of a refused attempt. Comparing the JSON covers all stored
            // fields together.
            Duet.Deliver();
            var before = JSON.To(new AllianceData.Serialized(Own));
            foreach (var (type, data, answers) in attempts) Assert.That(Other.Do(type, data), Is.EqualTo(answers), $"{type} {JSON.To(data)}");
            Assert.That(JSON.To(new AllianceData.Serialized(Own)), Is.EqualTo(before));
        }
    }

    [Test]
    public void AFormThatIsRefusedCostsNothingAndLimitsHold()
    {
        // Each entry spoils one field of a sound form, so a refusal can be put down to that field.
        string[] faults =
        [
            "{ Name: ' a ' }", $"{{ Name: '{new('a', 25)}' }}", "{ Name: 'Crew [BOT]' }", "{ Name: 'Two\\nLines' }",
            "{ Description: 'Sh1t happens' }",
            "{ Language: 'tlh' }", "{ Region: 'Mars' }", "{ Tags: ['Quiet', 'Quiet', 'Quiet'] }", "{ Tags: [] }", "{ EnlistmentMode: 'Secret' }",
            "{ EnlistmentLevelRequirement: 1 }", "{ Logo: { Frame: 'None' } }",
        ];
        foreach (var fault in faults)
            Assert.That(Other.Do(Types.AllianceCreate, JSON.From<AllianceCreationParam>(Form(fault))!),
                Is.EqualTo("AddNotes AllianceProfanityCheck"), fault);

        List<bool> verdicts = [];
        AllianceEventHandling.NameCheckResultReceived += verdicts.Add;
        Found(AllianceEnlistmentMode.Open, "Fuck Trucks");
        // The first founding is turned down for its name and paid back, but its office stays, so
        // this one builds none.
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        // The edit carries a logo that was never bought, so the new name in it must not be taken
        // over either.
        Edit(AllianceEnlistmentMode.Open, Logo("Coral"));
        // Set after the founding, so the one member already fills the alliance and the treasury
        // holds ten notebooks at most.
        Duet.Server.Ask("rules { AllianceGeneral: { MemberCap: 1 }, AllianceCurrencyNotebook: { MaxAmount: 10 } }");
        Donate(new(25, 0, 0));
        Duet.Deliver();

        // One refusal is for the name of the first founding, the other for the edit.
        Assert.That(verdicts, Is.EqualTo(new[] { false, false }));
        // 60 notes went on founding. Of the 25 donated, 10 fit and 15 came back.
        Assert.That((Me.Notes, Own.Currencies.Notebooks, Own.Name), Is.EqualTo((100_000 - 60 - 10, 10, "Night Shift")));
        Assert.That(Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = Own.ID }), Is.EqualTo("AllianceMemberApplicationReject"));

        // Notes that were paid back have counted as spent and as gained on the client alone.
        Duet.BeginAnew();
    }

    [Test]
    public void APlayerWorksAWeekAmongBots()
    {
        BuildOffice();
        Send.AllianceMemberApplication(Known(AllianceByApplication), "");
        Duet.Deliver();
        // Bots take their time: no answer after 140 steps, but one within the next 50.
        Duet.Step(140);
        Assert.That(Me.Alliance, Is.Null);
        Duet.Step(50);
        // The ending marks alliances run by bots, which is why a form with such a name is refused
        // to players.
        Assert.That((Own.ID, Own.Name.EndsWith(" [bot]"), Me.AllianceApplications.Count), Is.EqualTo((AllianceByApplication, true, 0)));

        // Apples, because the orchard exports them and a lorry can carry them to the office.
        var task = FindTask(Duet, offer => offer.RelatedProductType == "Apples");
        Send.AllianceTaskSelect(task);
        Duet.Deliver();
        var route = RouteData.GetOrCreate(World, Orchard, World.AllianceOffice!, Parameters.Current.TransportableInfos["Apples"]);
        Send.VehicleRouteChange(World.VehicleList[0], route ?? throw new InvalidOperationException("No road leads to the office"));
        Duet.Deliver();
        // Up to 30 * 300 = 9000 steps for the first load to arrive. Should none come, the next
        // assertion fails on zero progress.
        for (var patience = 0; patience < 30 && Project.TaskInProgress!.CurrentProgress == 0; patience++) Duet.Step(300);
        Assert.That(Project.TaskInProgress!.CurrentProgress, Is.Positive.And.EqualTo(World.AllianceOffice!.Requests.Single().CurrentCount));

        FillOfficeForNotes();
        // Sent twice before the server can answer. The points must still count once.
        Send.AllianceTaskCollect();
        Send.AllianceTaskCollect();
        Duet.Deliver();
        Assert.That((Project.ProjectPoints, Own.Members[Me.ID].Role, World.AllianceOffice.Requests.Count),
            Is.EqualTo((task.Variant.Points, AllianceRole.Director, 0)));

        PassWeek(Duet);
        var (notes, tiers) = (Me.Notes, Project.AllianceProject.TiersReached);
        // The alliance has begun its new week at zero, while the player keeps the old one, without
        // tasks, until he has collected its rewards.
        Assert.That((Project.HasEnded, Project.Tasks.Count, Own.Project.Points, tiers), Is.EqualTo((true, 0, 0, 2)));
        // The second request finds nothing left to collect, so there is a single answer and the
        // notes rise by 8 once, not twice.
        for (var i = 0; i < 2; i++) Send.AllianceProjectRewardsCollect(null, [.. Enumerable.Repeat(Parameters.PlayerRewardType.Notes, 5)]);
        Assert.That(Duet.Deliver(), Is.EqualTo("AllianceProjectRewardsCollect"));
        Assert.That((Me.Notes - notes, Project.HasEnded, Project.Tasks.Count), Is.EqualTo((3 + 5, false, 4)));
    }

    [Test]
    public void ApplicationsAreCappedForWhoWritesAndForWhoReads()
    {
        const string Taken = "AllianceMemberApplication", Refused = "AllianceMemberApplicationReject";
        Duet.Server.Ask("rules { AllianceGeneral: { ApplicationIncomingMax: 1, ApplicationOutgoingMax: 1 } }");
        Found(AllianceEnlistmentMode.Invite);
        Duet.Deliver();
        var third = new Fellow(Duet, "READER01");

        // The order matters: the first application fills both the alliance's inbox and the
        // writer's allowance, so his second one is refused.
        Assert.That((Apply(Other, Own.ID), Apply(Other, AllianceByApplication)), Is.EqualTo((Taken, Refused)));
        // The third player meets the full inbox first. That refusal must not use up his own
        // allowance, so his next application gets through.
        Assert.That((Apply(third, Own.ID), Apply(third, AllianceByApplication)), Is.EqualTo((Refused, Taken)));

        static string Apply(Fellow fellow, int alliance) =>
            fellow.Do(Types.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = alliance, Letter = "Let me in" });
    }

    [Test]
    public void AllBoostersAndPerksWorkAlikeAtBothEnds()
    {
        // Everything is unlocked at level 1, so that a newly founded alliance can buy it all.
        const string opensAll = """
            { AllianceBoosters: { CityRequestGeneration: { UnlockLevel: 1 }, CityRequestRewards: { UnlockLevel: 1 },
                ExtraDrivers: { UnlockLevel: 1 },
                FuelDiscount: { UnlockLevel: 1 }, Road: { UnlockLevel: 1 } },
              AlliancePerks: { BusStop: { UnlockLevel: 1 }, Facility: { UnlockLevel: 1 }, GasStation: { UnlockLevel: 1 },
                  MemberCap: { UnlockLevel: 1 },
                Road: { UnlockLevel: 1 }, Truck: { UnlockLevel: 1 }, Warehouse: { UnlockLevel: 1 } } }
            """;
        // The text is joined into one line, as it goes to the server as a single command.
        Duet.Server.Ask($"rules {opensAll.ReplaceLineEndings(" ")}");
        Found(AllianceEnlistmentMode.Closed);
        Duet.Deliver();
        var (lorry, town, apples) = (World.VehicleList[0], World.Cities.First(city => city.Requests.Exists(IsForApples)),
            Parameters.Current.TransportableInfos["Apples"]);
        // Taken before anything is bought, in the same order as the second measurement it is
        // compared with.
        var before = Measure();

        for (var i = 0; i < 5; i++) Donate(new(200, 100, 50));
        foreach (var perk in Own.Perks) Send.AlliancePerkUpgrade(perk, perk.GetLevelInfo(1));
        foreach (var booster in Own.Boosters)
        {
            Send.AllianceBoosterUpgrade(booster, booster.GetLevelInfo(1));
            // Paid wholly in the third currency, whose amount is taken from the notes value of the
            // price.
            Send.AllianceBoosterActivate(booster, booster.GetLevelInfo(1), new(0, 0, booster.GetLevelInfo(1).PriceActivationNotesValue));
        }
        Duet.Deliver();
        // Five, one for each booster unlocked in the rules above.
        Assert.That(Own.Boosters.GetActiveBoosters(), Has.Count.EqualTo(5));
        // Costs are measured with a minus sign, so that a cheaper price counts as greater too.
        Assert.That(Measure().Zip(before, (now, then) => now > then), Is.All.True);

        // Otherwise the higher level would run for the price of the lower one.
        var running = Own.Boosters[0];
        // Money is put in so that the refusal can't be for want of it: the booster stays at level
        // 1 although the upgrade could be paid.
        Donate(new(200, 100, 50));
        Send.AllianceBoosterUpgrade(running, running.GetLevelInfo(2));
        Duet.Deliver();
        Assert.That((running.Level, Own.CanPay(running.GetLevelInfo(2).PriceUpgrade)), Is.EqualTo((1, true)));

        // Whatever the server reckoned otherwise would show in the coins, or in where the lorry is.
        var price = Price.NewCoinPrice(lorry.UpgradeCostToLevel(2));
        Me.PayPrice(price);
        Send.VehicleUpgrade([lorry.ID], 2, lorry.TypeInfo.Type, price);
        Send.VehicleRouteChange(lorry, RouteData.GetOrCreate(World, Orchard, town, apples));
        Duet.Deliver();
        Duet.Step(200);
        Assert.That(lorry.Route, Is.Not.Null);

        static bool IsForApples(TransportableRequest request) => request.TransportableInfo.Type == "Apples";

        // Each gets greater by one of them.
        long[] Measure() =>
        [
            Me.DriverCountWithExtras, town.Requests.Find(IsForApples)!.TryAddAllianceRewardBoosterBonus(1000), Own.GetMemberCap(),
            -lorry.UpgradeCostToLevel(2),
            -World.Roads[0].UpgradeCoinCostToLvl(World.Roads[0].Level + 1), -World.BusStops[0].RelocationCost(),
            -World.GasStations[0].RelocationCost(),
            -World.Warehouses[0].RelocationCost(), -World.FacilityList.Max(facility => facility.RelocationCost()),
        ];
    }

    /// <summary>The others hear of it only now, and the treasury has paid for its whole time.</summary>
    [Test]
    public void ABoosterThatWasAskedForWithoutALinkBeginsWhenTheServerHearsOfIt()
    {
        const int stepsAlone = 700;
        Found(AllianceEnlistmentMode.Closed);
        Duet.Deliver();
        Donate(new(150, 30, 0));
        // The world is remembered as an object. If the client loaded a new one on reconnecting,
        // the comparison at the end would fail.
        var (world, level) = (World, Own.Boosters[0].GetLevelInfo(1));
        Send.AllianceBoosterUpgrade(Own.Boosters[0], level);
        Duet.Deliver();

        Duet.CutUntilTheServerKnows();
        Send.AllianceBoosterActivate(Own.Boosters[0], level, new(30, 0, 0));
        Duet.Server.Ask($"step {stepsAlone}");
        // Having the booster active isn't enough: the client must also be past reconnecting.
        Duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && Own.Boosters[0].IsActive);

        // The server went 700 steps without hearing of it. The end is counted from that later
        // moment, so the booster runs for its whole duration.
        var heard = SampleCompany.Now + new QelTimespan(stepsAlone * Timekeeper.StepInterval.Milliseconds);
        Assert.That((World, Own.Boosters[0].End), Is.EqualTo((world, heard + level.Duration)));
    }

    /// <summary>He goes on in the middle of what he does, and sees no loading screen.</summary>
    [Test]
    public void WhatAMemberDoesWithoutALinkCountsInTheSameWorld()
    {
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = Own.ID });
        Other.Do(Types.FriendInvite, Me.ID);
        var world = World;

        // From here on the events are sent into a cut link, and have to be kept and delivered when
        // it is back.
        Duet.CutUntilTheServerKnows();
        Donate(new(10, 0, 0));
        Send.AllianceMemberRoleChange(Member, AllianceRole.Manager);
        Send.AllianceTaskSelect(Project.Tasks[0]);
        Send.FriendInviteAccept(Member.Profile);
        Duet.Server.Ask("step 50");
        // FriendsAndI holds the player too, so 2 means that one friend was added.
        Duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && Me.FriendsAndI.Count == 2 && Member.Role == AllianceRole.Manager);

        Assert.That((World, Own.Currencies.Notebooks, Project.TaskInProgress is null), Is.EqualTo((world, 10, false)));
    }

    /// <summary>The personal booster has been taken by then, so the week must not offer it once more.</summary>
    [Test]
    public void AWeekThatWasCollectedWithoutALinkIsOver()
    {
        BuildOffice();
        Send.AllianceJoin(Known(OpenAlliance));
        Duet.Deliver();
        PassWeek(Duet);
        var (world, week, notes) = (World, Project.ID, Me.Notes);

        Duet.CutUntilTheServerKnows();
        Send.AllianceProjectRewardsCollect(null, [Parameters.PlayerRewardType.Notes]);
        Duet.Server.Ask("step 10");
        // Unlike the tests above, this one waits for a new world, which the client gets on its
        // return.
        Duet.Client.HurryUntil(() => HeadlessClient.IsPlaying && World != world);

        // The project is the next one and has nothing left to collect, while the notes from the
        // old week are there.
        Assert.That((Project.ID, Project.HasUncollectedRewards, Me.Notes > notes), Is.EqualTo((week + 1, false, true)));
    }

    /// <summary>It was never set, as on a machine without a battery or a network, and said a year before the first week.</summary>
    [Test]
    public void AWeekThatWasEndedByAClockOfLongAgoCanBeCollected()
    {
        BuildOffice();
        Send.AllianceJoin(Known(OpenAlliance));
        Duet.Deliver();
        DoTask(Duet);
        // Going back by as many weeks as the project's number reaches the very first, and 50 more
        // make it roughly a year before that.
        var past = AllianceProjectData.ProjectDuration * (Project.ID + 50);
        Restart(QelTimespan.Zero - past);
        // The same span forward brings the clock back to where it was, so the week is again the
        // one in which the task was done.
        Restart(past);
        var notes = Me.Notes;
        Assert.That((Project.HasEnded, Project.HasUncollectedRewards), Is.EqualTo((true, true)));

        Send.AllianceProjectRewardsCollect(null, [Parameters.PlayerRewardType.Notes]);
        Duet.Deliver();
        Assert.That((Project.HasEnded, Me.Notes > notes), Is.EqualTo((false, true)));
    }

    /// <summary>Whoever is back soon lives through the end of the week in making up for his absence, whoever stays away for long doesn't.</summary>
    [TestCase(0)]
    [TestCase(30)]
    [TestCase(24 * 60)]
    public void ATaskThatIsDoneWhenTheWeekEndsIsCollected(int minutesAway)
    {
        BuildOffice();
        Send.AllianceJoin(Known(OpenAlliance));
        Duet.Deliver();
        // Twenty minutes before the end, so that an absence of 30 minutes crosses it by ten.
        Duet.Leap(Project.GetEnd - Timekeeper.CurrentPhysicsStamp - QelTimespan.FromMinutes(20));
        Duet.Step(1);
        var task = FindTask(Duet, offer => offer.IsForOffice);
        Send.AllianceTaskSelect(task);
        Duet.Deliver();
        // A task begun this late gets no more time than the week has left.
        Assert.That(Project.TaskInProgress!.EndStamp, Is.EqualTo(Project.GetEnd));
        // The request is filled but the task not collected. That is left to the end of the week.
        FillOfficeForNotes();
        Duet.Deliver();

        if (minutesAway > 0) Restart(QelTimespan.FromMinutes(minutesAway));
        else PassWeek(Duet);

        Assert.That((Project.HasEnded, Project.TaskInProgress, Project.ProjectPoints), Is.EqualTo((true, (TaskProgressData?)null, task.Variant.Points)));
        Assert.That(World.AllianceOffice!.Requests, Is.Empty);
        // Beginning anew shows whether the server counted the points as well, and not the client
        // alone.
        Duet.BeginAnew();
        Assert.That(Project.ProjectPoints, Is.EqualTo(task.Variant.Points));
    }

    [Test]
    public void WhoMissesTheEndOfASeasonFindsHisWeekAsItEnded()
    {
        BuildOffice();
        Send.AllianceJoin(Known(OpenAlliance));
        Duet.Deliver();
        Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = OpenAlliance });
        var week = Project.ID;
        Restart();
        DoTask(Duet);
        // The alliance's points must be equal on both sides even though the other player took no
        // part.
        Assert.That(AssertSameAlliance().Player!.AllianceProject!.AllianceProject.Points, Is.EqualTo(Own.Project.Points));

        // After a hundred days both players still find the week they left, with the same points,
        // as neither has collected its rewards.
        Restart(away: new(Day.Milliseconds * 100));
        var (mine, his) = (Project, AssertSameAlliance().Player!.AllianceProject!);
        Assert.That((mine.ID, his.ID, his.AllianceProject.Points), Is.EqualTo((week, week, mine.AllianceProject.Points)));
        Assert.That(mine.AllianceProject.TiersReached, Is.GreaterThanOrEqualTo(2));
        // The shared project has moved on with the calendar meanwhile, unlike the players' own.
        Assert.That(AllianceInfoManager.Client.CurrentProject, Is.EqualTo(PlayerAllianceProject.CalculateCurrentProjectId()));
        Assert.That(AllianceInfoManager.Client.LastSeasonWinners.Select(winner => winner.Value), Is.Ordered.Descending.And.Exactly(3).Positive);

        Send.AllianceProjectLeaderboard();
        Duet.Deliver();
        // Ranks start at 1, the list at 0.
        Assert.That(LeaderboardManagerClient.Alliance[LeaderboardManagerClient.MyAllianceRank - 1].AllianceInfo, Is.SameAs(AllianceInfo.Client));
        // The two players come on top of 40 other members.
        Assert.That(LeaderboardManagerClient.Alliance.Sum(row => row.AllianceInfo!.MembersCount), Is.EqualTo(40 + 2));
    }

    [TestCase("ApplicationIncomingMax", false)]
    [TestCase("ApplicationOutgoingMax", true)]
    public void AnApplicationBeyondACapIsTurnedDownUntilThereIsRoom(string cap, bool isOwnEarlier)
    {
        const int second = 6;
        Duet.Server.Ask($"rules {{ AllianceGeneral: {{ {cap}: 1 }} }}");
        BuildOffice();
        // In one case the other player's letter fills the inbox of the very alliance that is
        // wanted. In the other, the player's own letter to a different alliance uses up his
        // allowance.
        var (earlier, alliance) = isOwnEarlier ? (Me.ID, second) : (Other.ID, AllianceByApplication);
        if (isOwnEarlier) Apply(alliance);
        else Other.Do(Types.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = alliance, Letter = "Hello there" });
        Assert.That(Apply(AllianceByApplication), Does.Not.Contain(AllianceByApplication));

        // Whoever wrote the earlier application takes it back himself, which makes room under
        // either cap.
        if (isOwnEarlier) Send.AllianceMemberApplicationReject(alliance, earlier);
        else Other.Do(Types.AllianceMemberApplicationReject, new AllianceTargetParam { Alliance = alliance, Target = earlier });
        Assert.That(Apply(AllianceByApplication), Is.EqualTo(new[] { AllianceByApplication }));

        // Returns the applications still open after the server's answer, since the client may show
        // one before it is turned down.
        List<int> Apply(int id)
        {
            Send.AllianceMemberApplication(Known(id), "Hello there");
            Duet.Deliver();
            return Me.AllianceApplications.ConvertAll(asked => asked.ID);
        }
    }

    [Test]
    public void BotsFillAPlayersAllianceMakeRoomAndEndWithIt()
    {
        Duet.Server.Ask("rules { AllianceGeneral: { MemberCap: 7 } }");
        Found(AllianceEnlistmentMode.Open);
        Duet.Deliver();
        var (id, counts) = (Own.ID, new List<int>());
        // Each turn makes one step and then leaps two minutes, which gives the bots time to join
        // bit by bit.
        for (var turn = 0; turn < 8; turn++)
        {
            Duet.Step(1);
            counts.Add(Own.Members.Count);
            Duet.Leap(QelTimespan.FromMinutes(2));
        }
        // With a cap of 7 the bots stop at 6 members, so one place stays free for a player.
        Assert.That(counts[1..], Is.Ordered.And.Contains(3).And.All.LessThanOrEqualTo(6));
        Assert.That(counts[^1], Is.EqualTo(6));

        Other.Do(Types.AllianceJoin, new AllianceParam { Alliance = id });
        // Still six with the new player among them, so a bot has left for him.
        Assert.That(Own.Members.Keys, Has.Count.EqualTo(6).And.Contains(Other.ID));
        MakeHead(Member);
        Other.Do(Types.DeletePlayer, new FromParam { From = "Settings" });
        // The head's account is deleted. The place must go to the remaining player even if bots
        // hold a higher rank.
        Assert.That(Own.Members[Me.ID].Role, Is.EqualTo(AllianceRole.CEO), "a player takes over, whatever the bots are");

        // Copied first, because each kick changes the collection that is being walked through.
        foreach (var bot in Own.Members.Keys.Where(member => member != Me.ID).ToArray())
        {
            // A head can't leave while others remain, so this must be refused each time, or the
            // kicks after it would have no effect.
            Send.AllianceLeave();
            Send.AllianceMemberKick(Own.Members[bot]);
            Duet.Deliver();
        }
        // With the bots gone he is the last one, so leaving ends the alliance and takes it off the
        // leaderboard.
        Send.AllianceLeave();
        Send.AllianceProjectLeaderboard();
        Duet.Deliver();
        Assert.That(LeaderboardManagerClient.Alliance.Select(row => row.AllianceInfo!.ID), Does.Not.Contain(id));
    }

    /// <summary>
    /// Raises a member one rank at a time. Each step is delivered before the next, so that both
    /// sides agree on the rank it starts from. The last step costs the sender his own place as
    /// head.
    /// </summary>
    private void MakeHead(AllianceMemberData member)
    {
        foreach (var role in (AllianceRole[])[AllianceRole.Manager, AllianceRole.Director, AllianceRole.CEO])
        {
            Send.AllianceMemberRoleChange(member, role);
            Duet.Deliver();
        }
    }

    /// <summary>
    /// The packet names the old role along with the new one, so a test can also send a change that
    /// doesn't suit the sender's rank.
    /// </summary>
    private static AllianceRoleChangeParam Step(int alliance, string target, AllianceRole from, AllianceRole to) =>
        new() { Alliance = alliance, Target = target, FromRole = from, ToRole = to };

    /// <summary>A sound one, but for what is changed.</summary>
    private static string Form(string change)
    {
        var form = JObject.Parse("""
            { Name: 'Early Shift', Description: '', Language: 'en', Region: 'Asia', EnlistmentMode: 'Open', EnlistmentLevelRequirement: 13,
              Tags: ['Quiet', 'Family', 'Sailors'], Logo: { BackgroundColor: 'Sky', ForegroundColor: 'Snow', Frame: 'Shield',
                  Illustration: 'Truck' } }
            """);
        // Merging appends to arrays by default, so an empty list of tags would change nothing and
        // a new one would be added to the sound three. Objects are still merged field by field: a
        // change to the logo's frame keeps its colours.
        form.Merge(JObject.Parse(change), new() { MergeArrayHandling = MergeArrayHandling.Replace });
        return form.ToString();
    }
}
