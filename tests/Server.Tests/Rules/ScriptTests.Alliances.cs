/*
 * Lists the alliance events for the table of script rows: each Row names an event type, the deed
 * that causes it, and the answers expected from the server. The order matters, because a row works
 * on what the earlier ones have left: the player applies, joins, works on tasks, spends and
 * leaves, then founds an alliance, takes in a member, promotes and kicks him. ProjectEndRows does
 * the same across the end of a project; there tier 2 is index 1 of the chosen rewards, and a
 * project ID set one too low makes CheckProjectID ask for the switch.
 */
using Simulation.Alliances;
using Simulation.Configuration;
using static Server.Tests.Alliances.AllianceDeeds;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    /// <summary>
    /// The first member who isn't the CEO, looked up at each use. First throws if there is none, so
    /// the rows that promote and kick need the application to have been accepted before.
    /// </summary>
    private static AllianceMemberData Recruit => Own.Members.Values.First(member => member.Role != AllianceRole.CEO);

    /// <summary>
    /// A task is abandoned three times: the first time new tasks come with the answer, the second
    /// time only AddNotes does, and the third, with a task close to its end, is answered like the
    /// first. Applicants take their time, so the row that accepts one has a Condition, without
    /// which Applications[0] could be missing.
    /// </summary>
    private static Row[] AlliancesRows() =>
    [
        new(Types.AllianceOfficeCheck, world => world.SendEvent.AllianceOfficeCheck(new() { CurrentLimit = 1 })),
        new(Types.CreateAllianceOffice, _ => BuildOffice()),
        new(Types.AllianceProfanityCheck, world => world.SendEvent.AllianceProfanityCheck(AllianceEventHandling.ProfanityCheckType.Name, "Night Shift")),
        new(Types.AllianceSearch, world => world.SendEvent.AllianceSearch(), answers: "AllianceSearch"),
        new(Types.AllianceProjectLeaderboard, world => world.SendEvent.AllianceProjectLeaderboard(), answers: "AllianceProjectLeaderboard"),
        new(Types.AllianceMemberApplication, world => world.SendEvent.AllianceMemberApplication(Known(AllianceByApplication), "Hello"),
            answers: "AllianceMemberApplication"),
        new(Types.AllianceMemberApplicationReject, world => world.SendEvent.AllianceMemberApplicationReject(AllianceByApplication,
            world.Player!.ID),
            answers: "AllianceMemberApplicationReject"),
        new(Types.AllianceJoin, world => world.SendEvent.AllianceJoin(Known(OpenAlliance)), answers: "AllianceJoin"),

        new(Types.AllianceTaskSelect, world => world.SendEvent.AllianceTaskSelect(Project.Tasks[0]), answers: "AllianceTaskSelect"),
        new(Types.AllianceTaskAbandon, _ => AbandonTask(), answers: "AllianceProjectTasksGenerated AllianceTaskAbandon"),
        new(Types.AllianceTaskAbandon, _ => AbandonTask(), answers: "AddNotes"),
        new(Types.AllianceTaskAbandon, _ => AbandonTask(), answers: "AllianceProjectTasksGenerated AllianceTaskAbandon") { Before = WaitForLastMinuteOfATask },
        new(Types.AllianceOfficeRequestCreation, world => world.SendEvent.AllianceTaskSelect(Project.Tasks.First(task => task.IsForOffice)),
            answers: "AllianceTaskSelect")
        {
            // First throws when no task on offer is for the office, so such a task is brought
            // about beforehand. Selecting it leads to the office request for which the row stands.
            Before = duet => FindTask(duet, task => task.IsForOffice),
        },
        new(Types.AllianceTaskCollect, world =>
        {
            // The task chosen in the row before must be fulfilled first, or there would be nothing
            // to collect.
            FillOfficeForNotes();
            world.SendEvent.AllianceTaskCollect();
        }, answers: "AllianceProjectTasksGenerated AllianceTaskCollect AllianceProjectProgress AllianceMemberRoleChange"),

        new(Types.AllianceCurrencyPurchase, _ => Donate(new(200, 50, 5)), answers: "AllianceCurrencyPurchase"),
        new(Types.AllianceBoosterUpgrade, world => world.SendEvent.AllianceBoosterUpgrade(Own.Boosters[0], Own.Boosters[0].GetLevelInfo(1)),
            answers: "AllianceBoosterUpgrade"),
        new(Types.AllianceBoosterActivate, world => world.SendEvent.AllianceBoosterActivate(Own.Boosters[0],
            Own.Boosters[0].GetLevelInfo(1), new(20, 10, 1)),
            answers: "AllianceBoosterActivate"),
        new(Types.AlliancePerkUpgrade, world => world.SendEvent.AlliancePerkUpgrade(Own.Perks[0], Own.Perks[0].GetLevelInfo(1)),
            answers: "AlliancePerkUpgrade"),
        new(Types.AllianceLeave, world => world.SendEvent.AllianceLeave(), answers: "AllianceMemberLeave"),

        new(Types.AllianceCreate, _ => Found(AllianceEnlistmentMode.Invite), answers: "AllianceCreate"),
        new(Types.AllianceLogoPurchase, world =>
        {
            // The alliance was founded only in the row before, and the earlier donation went to
            // the one that was left. So the price of the logo is donated first, which adds
            // AllianceCurrencyPurchase to the answers.
            Donate(new(0, 20, 0));
            world.SendEvent.AllianceLogoPurchase(Logo("Ink", "Octagon"));
        }, answers: "AllianceCurrencyPurchase AllianceLogoPurchase"),
        new(Types.AllianceSettingsEdit, _ => Edit(AllianceEnlistmentMode.Invite, Logo("Ink", "Octagon")), answers: "AllianceSettingsEdit"),
        new(Types.AllianceMemberApplicationAccept, world => world.SendEvent.AllianceMemberApplicationAccept(Own.Applications[0]),
            answers: "AllianceMemberJoin")
        {
            Condition = _ => Own.Applications.Count > 0,
        },
        new(Types.AllianceMemberRoleChange, world => world.SendEvent.AllianceMemberRoleChange(Recruit, AllianceRole.Manager),
            answers: "AllianceMemberRoleChange"),
        new(Types.AllianceMemberKick, world => world.SendEvent.AllianceMemberKick(Recruit), answers: "AllianceMemberKick"),
        new(Types.AllianceLeave, world => world.SendEvent.AllianceLeave(), answers: "AllianceMemberLeave"),
    ];

    /// <summary>
    /// Prepares the third abandoning: it selects a task and lets the time pass until about 30
    /// seconds of it are left.
    /// </summary>
    private static void WaitForLastMinuteOfATask(Duet duet)
    {
        HeadlessClient.World.SendEvent.AllianceTaskSelect(Project.Tasks[0]);
        // TaskInProgress is read right after this, and the selection counts only once the server
        // has answered.
        duet.Deliver();
        // A task with an hour left is leapt over by 59 minutes and 30 seconds. Leaping the whole
        // hour would end it, and there would be nothing to abandon.
        duet.Leap(Project.TaskInProgress!.GetTimeLeft() - QelTimespan.FromSeconds(30));
        duet.Step(1);
    }

    /// <summary>A week goes by in these, so the player must be one who may cheat.</summary>
    private static Row[] ProjectEndRows() =>
    [
        new(Types.AllianceJoin, world => world.SendEvent.AllianceJoin(Known(OpenAlliance)), answers: "AllianceJoin") { Before = PassWeek },
        new(Types.AllianceProjectRewardsChoose, _ => Project.ChosenTierRewardNumbers[1] = 3,
            world => world.SendEvent.AllianceProjectRewardChoose(2, 3)),
        new(Types.AllianceProjectRewardsCollect, world =>
            world.SendEvent.AllianceProjectRewardsCollect(null,
                [Parameters.PlayerRewardType.Fuel, Parameters.PlayerRewardType.CoinsByNoteValue]),
            answers: "AllianceProjectRewardsCollect")
        {
            Before = PassWeek,
        },
        new(Types.ForceProjectID, world => world.SendEvent.ForceProjectID(Project.ID - 1)),
        new(Types.AllianceRequestProjectSwitch, _ => Project.CheckProjectID(), answers: "AllianceProjectForceSwitch"),
        new(Types.AllianceLeave, world => world.SendEvent.AllianceLeave(), answers: "AllianceMemberLeave"),
    ];
}
