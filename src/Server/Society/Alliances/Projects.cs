using Server.Rules.Alliances;
using Server.Society.Companies;
using Server.Worlds;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Society.Alliances;

/// <summary>The weeks and seasons of all alliances, and what their members bring in.</summary>
public sealed class Projects(SocietyKeeper society, SocietySave save)
{
    public const int Winners = 3;

    private static readonly QelTimespan Hour = QelTimespan.FromHours(1);

    /// <summary>The ID of the running project.</summary>
    public int Week => save.Week;

    /// <summary>Lives up to a moment, also through the time in which the server didn't run.</summary>
    public void Reach(Timestamp now)
    {
        var week = AllianceProjectData.CountWholeWeeks(now);
        AllianceInfoManager.Of(isClient: false).CurrentProject = Week;

        // The clock has been put right. One week too many may be a member's, whose clock was a little ahead.
        if (week < Week - 1) Renumber(week, now);
        while (Week < week)
        {
            Work(until: AllianceProjectData.GetProjectStart(Week + 1));

            // Whole seasons in which nobody was there are left out.
            Switch(Math.Max(Week + 1, week - week % AllianceProjectData.ProjectsPerSeason));
        }
        Work(until: now);
    }

    /// <summary>Brings a world that has just been built up to the running week; nobody is told.</summary>
    public void Attach(World world, PlayerAllianceProject.Serialized? saved)
    {
        var player = world.Player;
        save.FinishedProjects.Remove(world.ID, out var finished);
        if (saved is not null)
        {
            var project = player.AllianceProject = new(saved) { ID = Math.Min(saved.ID, Week) };
            if (finished?.Week == project.ID) project.AllianceProject = new(finished.Project);
            // One that has yet to live through the end of his week comes here once more when it has.
            if (project.ID < Week && project.GetEnd <= world.Stamp + World.Tolerance)
            {
                ProjectRules.CreditFinished(world);
                world.Processor.SwitchProject(Offer(world));
            }
        }
        if (player.Alliance is { } alliance) world.Processor.BeginMembership(alliance, player.AllianceProject is null ? Offer(world) : []);

        if (world.Sandbox.AllianceOffice is not { } office) return;
        if (player is not { Alliance: not null, AllianceProject.TaskInProgress: { IsForOffice: true, IsExpired: false } task })
            office.ClearAllianceOfficeRequest();
        else if (office.Requests.Count == 0) office.CreateRequest(task.CurrentProgress);
    }

    public void Donate(AllianceData alliance, string member, AlliancePriceTriple amount)
    {
        var notes = amount.GetNotesValue();
        var value = notes * Parameters.Current.AllianceLeaderboard.DonationWeight;
        var news = new AllianceCurrencyPurchaseParam { Profile = member, Amount = amount, Notes = notes, Value = value };
        alliance.Donate(news);
        society.Post.Tell(alliance.Members.Keys, Types.AllianceCurrencyPurchase, news);
    }

    /// <summary>A member has finished a task. The tiers that are reached by it pay at once.</summary>
    public void Progress(AllianceData alliance, string member, int points, AlliancePriceTriple supplies, int value)
    {
        var (project, due, experience) = (alliance.Project, 0, 0);
        foreach (var reward in Parameters.Current.AllianceProject.ProjectRewards.Take(project.CountTiersReachedBy(project.Points + points)))
        {
            // The points before don't tell what has been paid: tiers may have asked for more then.
            due += reward.ExperiencePoints;
            if (due <= project.ExperienceGained) continue;
            supplies += reward.Currencies;
            experience += reward.ExperiencePoints;
        }
        var news = new AllianceProjectProgressParam
        {
            Profile = member,
            Points = points,
            Experience = experience,
            Currencies = alliance.Fit(supplies),
            Value = value,
        };
        alliance.Progress(news);
        society.Post.Tell(alliance.Members.Keys, Types.AllianceProjectProgress, news);
    }

    /// <summary>Nothing for somebody without an alliance.</summary>
    public static List<TaskData.Serialized> Offer(World world) => world.Player.Alliance is null ? [] : TaskOffers.Draw(world);

    private void Work(Timestamp until)
    {
        for (; save.WorkedUntil + Hour <= until; save.WorkedUntil += Hour) society.Bots.Work(save.WorkedUntil);
    }

    private void Switch(int week)
    {
        foreach (var id in society.Post.Worlds.Keys) society.Post.Visit(id, ProjectRules.CollectFinished);
        var winners = AllianceProjectData.DidProjectStartASeason(week)
            ? save.LastSeasonWinners = society.Alliances.ListMostValuable(Winners)
            : null;
        foreach (var alliance in society.Alliances.All)
        {
            // The record of somebody who is away stays in the first week that he has missed.
            foreach (var id in alliance.Members.Keys.Where(id => !Bot.Owns(id) && !society.Post.Worlds.ContainsKey(id)))
                save.FinishedProjects.TryAdd(id, new() { Week = Week, Project = new(alliance.Project) });
            alliance.StartProject(week);
        }
        Begin(week, AllianceProjectData.GetProjectStart(week), world =>
        {
            var tasks = Offer(world);
            world.Processor.SwitchProject(tasks);
            world.PassOn(Types.AllianceProjectSwitch, new AllianceProjectSwitchParam { Project = week, Tasks = tasks, Winners = winners });
        });
    }

    private void Renumber(int week, Timestamp now) => Begin(week, new(now.Milliseconds - now.Milliseconds % Hour.Milliseconds), world =>
    {
        world.Player.AllianceProject?.ID = week;
        world.PassOn(Types.AllianceProjectForceSwitch, new AmountParam<int> { Amount = week });
    });

    private void Begin(int week, Timestamp hour, Action<World> tell)
    {
        (save.Week, save.WorkedUntil, AllianceInfoManager.Of(isClient: false).CurrentProject) = (week, hour, week);
        foreach (var id in society.Post.Worlds.Keys)
        {
            society.Post.Visit(id, static world => world.Sandbox.AllianceOffice?.ClearAllianceOfficeRequest());
            society.Post.Visit(id, tell);
        }
        society.SaveSoon();
    }
}
