/*
 * Gives the alliance tests short names for what a player does on screen, acting on the world of
 * the headless client. Payments are taken from the local player first and the event is sent
 * afterwards, as the event doesn't charge the client. Nothing reaches the server until the caller
 * lets the Duet deliver, except in FindTask, DoTask and PassWeek, which drive the Duet themselves.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;
using Simulation.Roads;

namespace Server.Tests.Alliances;

/// <summary>Does for a player what the screens of the alliances do, payments included.</summary>
internal static class AllianceDeeds
{
    // Alliances of the bots.
    public const int OpenAlliance = 1;
    public const int AllianceByApplication = 2;
    public const int ClosedAlliance = 4;

    public static SandboxData World => HeadlessClient.World;
    public static FacilityData Orchard => World.FacilityList.First(facility => facility.Exports.Exists(cargo => cargo.Type == "Apples"));
    public static AllianceData Own => World.Player!.Alliance!;
    public static PlayerAllianceProject Project => World.Player!.AllianceProject!;
    public static List<Parameters.IDLocalization> Tags => Parameters.Current.AllianceTags[..Parameters.Current.AllianceTagCount];

    /// <summary>
    /// An alliance the client hasn't heard of is entered with nothing but its ID, which is enough
    /// to address it.
    /// </summary>
    public static AllianceInfo Known(int id) =>
        AllianceInfoManager.Client.Find(id) ?? AllianceInfoManager.Client.Update(new AllianceInfo.Serialized { ID = id });

    public static AllianceLogoData Logo(string ground = "Sky", string frame = "Shield") =>
        new(new AllianceLogoData.Serialized { BackgroundColor = ground, ForegroundColor = "Snow", Frame = frame, Illustration = "Truck" });

    /// <summary>Up to the first moments of the next one.</summary>
    public static void PassWeek(Duet duet)
    {
        // The number of whole weeks so far, plus one, names the next project. The leap ends right
        // at its start, and the extra step lets the change of week be worked through.
        var now = Timekeeper.CurrentPhysicsStamp;
        duet.Leap(AllianceProjectData.GetProjectStart(AllianceProjectData.CountWholeWeeks(now) + 1) - now);
        duet.Step(1);
    }

    public static void BuildOffice()
    {
        // Halfway along a road that the orchard touches, so that the office can be reached from
        // there by lorry.
        var connection = RoadConnection.CreateFromRoadPosition(Orchard.RoadConnections[0].Road, 0.5f);
        World.Player!.PayWithCoins(Parameters.Current.AllianceOfficeLevelInfos[0].BuildCost);
        World.SendEvent.AllianceOfficeCreation(new DataChildFacilityCreationParam
        {
            Position = connection.WorldPosition,
            RoadConnection = new(connection),
        });
    }

    /// <summary>With an office, if there is none yet.</summary>
    public static void Found(AllianceEnlistmentMode mode, string name = "Night Shift")
    {
        if (World.AllianceOffice is null) BuildOffice();
        // The logo has a price of its own, so the same one must go into the sum and into the
        // event.
        var logo = Logo(ground: "Ink");
        World.Player!.PayWithNotes(Parameters.Current.AllianceGeneral.CreationCostNotes + logo.GetCostNotes());
        World.SendEvent.AllianceCreate(name, "We drive\nat night", "en", "Europe", 13, mode, Tags, logo);
    }

    /// <summary>
    /// Without a logo the present one is sent again. Another one has to be bought beforehand, or
    /// the server refuses the whole edit.
    /// </summary>
    public static void Edit(AllianceEnlistmentMode mode, AllianceLogoData? logo = null) =>
        World.SendEvent.AllianceSettingsEdit(Own.ID, "Day Shift", "", "de", "International", 13, mode, Tags.ConvertAll(tag => tag.ID),
            logo ?? Own.Logo);

    public static void Donate(AlliancePriceTriple amount)
    {
        World.Player!.PayWithNotes(amount.GetNotesValue());
        World.SendEvent.AllianceCurrencyPurchase(amount);
    }

    public static void AbandonTask()
    {
        World.Player!.PayWithNotes(Parameters.Current.AllianceProject.TaskAbandonNotesCost);
        World.SendEvent.AllianceTaskAbandon();
    }

    /// <summary>Gives tasks up until such a one is offered.</summary>
    public static TaskData FindTask(Duet duet, Predicate<TaskData> isWanted)
    {
        // A task can be abandoned once it is selected, so each round selects the first, delivers,
        // gives it up and delivers again to see the new offer. After 200 rounds without luck,
        // First throws and the test fails.
        for (var patience = 0; patience < 200 && !Project.Tasks.Exists(isWanted); patience++)
        {
            World.SendEvent.AllianceTaskSelect(Project.Tasks[0]);
            duet.Deliver();
            AbandonTask();
            duet.Deliver();
        }
        return Project.Tasks.First(task => isWanted(task));
    }

    public static void FillOfficeForNotes()
    {
        var office = World.AllianceOffice!;
        // The assertion also does the work: the call pays for what the one open request still
        // lacks.
        Assert.That(office.TryPurchaseRequestInstantComplete(office.Requests.Single()));
    }

    public static void DoTask(Duet duet)
    {
        // A task for the office is needed, because filling the office's request is what completes
        // it.
        World.SendEvent.AllianceTaskSelect(FindTask(duet, task => task.IsForOffice));
        duet.Deliver();
        FillOfficeForNotes();
        World.SendEvent.AllianceTaskCollect();
        duet.Deliver();
    }
}
