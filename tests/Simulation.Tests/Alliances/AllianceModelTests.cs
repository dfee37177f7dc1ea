using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Tests.Events;
using TaskType = Simulation.Configuration.Parameters.AllianceProjectTaskType;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Tests.Alliances;

public sealed class AllianceModelTests
{
    private TestWorld _world = null!;
    private AllianceData _alliance = null!;

    private PlayerAllianceProject Project => _world.Player.AllianceProject!;

    [SetUp]
    public void Join()
    {
        _world = new() { IsClient = true };
        JSON.Populate(
            """
            { AllianceRoleManager: { Rank: 1 }, AllianceRoleDirector: { Rank: 2 }, AllianceRoleCEO: { Rank: 3 },
              AlliancePermissions: { PromoteAndDemote: { MinimumRole: 'Director' }, KickMembers: { MinimumRole: 'Manager' } },
              AllianceProject: { PlayerPointLimit: 1000, Scales: [{ MemberRequirement: 1, Tiers: [{ PointRequirement: 10 }] }],
                Tasks: [{ Type: 'PremiumTask', Variants: [{ Points: 100 }] }, { Type: 'AllianceOfficeRequest', Variants: [{}] }] } }
            """,
            Parameters.Current);
        Parameters.Current.AllianceLevels = [new(), new() { ExperienceRequirement = 10 }, new() { ExperienceRequirement = 20 }];
        Parameters.GenerateLevelShortcuts(Parameters.Current.AllianceLevels);
        Parameters.GenerateLevelShortcuts(Parameters.Current.AllianceProject.Scales);
        foreach (var kind in Parameters.Current.AllianceProject.Tasks) Parameters.GenerateLevelShortcuts(kind.Variants);
        _world.Data.AllianceOffice = new() { ID = 7, Level = 1, Position = new(400, 0, 500) };
        Enter();
    }

    [TearDown]
    public void End() => _world.Dispose();

    [TestCase("Member", "Member", "")]
    [TestCase("Manager", "Member", "kick")]
    [TestCase("Director", "Member", "kick promote")]
    [TestCase("Director", "Manager", "kick")]
    [TestCase("Director", "Director", "")]
    [TestCase("CEO", "Director", "kick promote demote")]
    public void RanksDecideWhatMembersMayDoToEachOther(string actorRole, string targetRole, string rights)
    {
        var (actor, target) = (new AllianceMemberData(new("A"), new AllianceRole(actorRole)),
            new AllianceMemberData(new("B"), new AllianceRole(targetRole)));

        string[] found =
        [
            actor.CanKick(target) ? "kick" : "", actor.CanPromote(target) ? "promote" : "", actor.CanDemote(target) ? "demote" : "",
        ];

        Assert.That(string.Join(' ', found).Trim(), Is.EqualTo(rights));
    }

    [Test]
    public void ExperienceRaisesOneLevelAtATimeAndTellsWhatItOpens()
    {
        Parameters.Current.AlliancePerks.Truck.UnlockLevel = Parameters.Current.AllianceBoosters.Road.UnlockLevel = 2;
        var linesShown = 0;
        AllianceEventHandling.AllianceChatSystemMessageReceived += () => linesShown++;

        Hear(Types.AllianceProjectProgress, new AllianceProjectProgressParam { Profile = "TESTER", Experience = 35, Points = 4 });
        Hear(Types.AllianceProjectProgress, new AllianceProjectProgressParam { Profile = "GONE", Points = 1 });

        Assert.That((_alliance.LevelInfo.Level, _alliance.Experience, AllianceInfo.Client!.ProjectPoints), Is.EqualTo((2, 25, 5)));
        Assert.That(ChatManager.Client.GetChat(_alliance, isManagement: false).Messages.Select(line => line.GetType()),
            Is.EqualTo(new[] { typeof(ChatSystemMessageData.LevelUpBooster), typeof(ChatSystemMessageData.LevelUpPerk) }));
        Assert.That(linesShown, Is.EqualTo(2));
    }

    [TestCase(8, 9, 8, 0)]
    [TestCase(9, 9, 9, 3)]
    [TestCase(9, 10, 0, 3)]
    public void ANewWeekWaitsForUncollectedRewardsAndANewSeasonClearsTheValue(int week, int points, int recordsWeek, int value)
    {
        Hear(Types.AllianceProjectProgress, new AllianceProjectProgressParam { Profile = "TESTER", Points = points, Value = 3 });

        Hear(Types.AllianceProjectSwitch, new AllianceProjectSwitchParam
        {
            Project = week,
            Tasks = [new() { Type = (int)TaskType.PremiumTask, Variant = 1 }],
        });

        Assert.That((Project.ID, Project.Tasks.Count, _alliance.Value, _alliance.Project.Points),
            Is.EqualTo((recordsWeek, recordsWeek == week ? 1 : 0, value, 0)));
    }

    [TestCase(TaskType.PremiumTask, 0, 30)]
    [TestCase(TaskType.PremiumTask, -1, 0)]
    [TestCase(TaskType.AllianceOfficeRequest, 0, 0)]
    public void SpentNotesCountForTheirTaskUntilItExpires(TaskType type, int millisecondsLeft, int progress)
    {
        Select(type, millisecondsLeft);

        _world.Player.Notes += 50;
        _world.Player.Notes -= 30;

        Assert.That(Project.TaskInProgress!.CurrentProgress, Is.EqualTo(progress));
    }

    [TestCase(20, new[] { 30 })]
    [TestCase(50, new int[0])]
    public void AfterJoiningAgainTheOfficeAsksForTheRestUntilTheTaskExpires(int delivered, int[] asked)
    {
        var office = _world.Sandbox.AllianceOffice!;
        Select(TaskType.AllianceOfficeRequest, millisecondsLeft: 100);
        office.TransportablesArrived(office.Requests.Single(), office.Requests[0].TransportableInfo, delivered, out _);
        Hear(Types.AllianceMemberKick, new ProfileTargetParam { Profile = "BOSS", Target = "TESTER" });
        Assert.That((office.Requests.Count, AllianceData.Client), Is.EqualTo((0, (AllianceData?)null)));

        Enter();
        Assert.That(office.Requests.Select(request => request.TargetCount), Is.EqualTo(asked));
        _world.Step();
        Assert.That(office.Requests, Is.Empty);
    }

    [Test]
    public void TheEndOfABoosterAndTheRefusalOfOneAreTold()
    {
        var changes = 0;
        AllianceEventHandling.BoostersChanged += () => changes++;
        Hear(Types.AllianceBoosterActivate, new ProfileIDPriceEndParam
        {
            Profile = "BOSS",
            ID = "Road",
            End = TestWorld.Start + new QelTimespan(400),
        });
        _world.Step();
        Assert.That((changes, _alliance.Boosters.Road.IsActive), Is.EqualTo((1, true)));
        _world.Step();
        Assert.That((changes, _alliance.Boosters.Road.IsActive), Is.EqualTo((2, false)));

        Hear(Types.AllianceMemberLeave, new IDParam<string> { ID = "" });
        Assert.That((changes, AllianceInfo.Client!.MembersCount), Is.EqualTo((3, 1)));
    }

    [Test]
    public void TheSupportCanSuspendAPlayer()
    {
        Hear(Types.SupportChatSuspension, new IDTimestampParam<Timestamp> { ID = default, Timestamp = TestWorld.Start + new QelTimespan(1) });

        Assert.That(_world.Player.Chat.IsSuspended);
    }

    private void Enter()
    {
        var form = new AllianceData.Serialized { ID = 1, Members = [new() { Profile = "TESTER", Role = AllianceRole.Member }] };
        Hear(Types.AllianceJoin, new AllianceJoinParam { Alliance = form, Profiles = [], Tasks = [] });
        _alliance = AllianceData.Client!;
    }

    private void Select(TaskType type, int millisecondsLeft) => Hear(Types.AllianceTaskSelect, new AllianceProjectTaskSelectionResultParam
    {
        Type = type,
        Variant = 1,
        RelatedProductType = Parameters.Current.TransportableInfos.Keys.First(),
        RelatedProductRequiredAmount = 50,
        EndStamp = Timekeeper.CurrentPhysicsStamp + new QelTimespan(millisecondsLeft),
    });

    private void Hear(Types type, ParamBase data)
    {
        var end = new TubeEnd(_world.Sandbox);
        end.ProcessPacket(new SimulationDataPacket(type.ToString(), 0, data));
        end.Disconnect();
    }
}
