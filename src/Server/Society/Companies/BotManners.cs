using Server.Society.Alliances;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;

namespace Server.Society.Companies;

/// <summary>The bots' deeds in alliances. They take the same ways as players, but never spend and never kick.</summary>
public sealed partial class BotManners
{
    private const int BotsOfAPlayersAlliance = 5;
    private const int DaysOfAWeek = 7;

    /// <summary>Half of the tiers: the bots of an alliance get past this many, and part of the way to the next.</summary>
    private const int TiersOfBots = PlayerAllianceProject.TierCount / 2;

    private static readonly QelTimespan TimeToThink = QelTimespan.FromSeconds(30);
    private static readonly QelTimespan TimeBetweenRecruits = QelTimespan.FromMinutes(2);
    private static readonly AlliancePriceTriple DailyDonation = new(notebooks: 2, phones: 0, laptops: 0);

    private readonly SocietyKeeper _society;

    /// <summary>Not saved: what still waits for an answer is found again after a start.</summary>
    private readonly PriorityQueue<Action, Timestamp> _plans = new();

    /// <summary>The time at which the next bot may join, by alliance.</summary>
    private readonly Dictionary<int, Timestamp> _nextRecruits = [];

    private bool _isAwake;

    public BotManners(SocietyKeeper society) => _society = society;

    public void Act(Timestamp now)
    {
        if (!_isAwake) Wake();
        while (_plans.TryPeek(out _, out var due) && due <= now) _plans.Dequeue()();
        foreach (var alliance in _society.Alliances.All)
            if (!BotAlliances.Includes(alliance)) Recruit(alliance, now);
        foreach (var world in _society.Post.Worlds.Values) Greet(world.Player, isThere: true);
    }

    /// <summary>Each bot has its hour of the day.</summary>
    public void Work(Timestamp hour)
    {
        var workers = _society.Companies.Bots.Where(bot => bot.Number % TimeSpan.HoursPerDay == hour.ToDateTimeUTC().Hour);
        foreach (var bot in workers)
        {
            if (_society.Alliances.FindOf(bot.ID) is not { } alliance) continue;

            if (alliance.HasPlayers && alliance.Fit(DailyDonation) >= DailyDonation) _society.Projects.Donate(alliance, bot.ID, DailyDonation);
            var points = GetDailyPoints(alliance);
            _society.Projects.Progress(alliance, bot.ID, points, supplies: default, value: points);
            _society.SaveTalk();
        }
    }

    /// <summary>Where a bot is the head, it answers applications.</summary>
    public void Consider(AllianceData alliance, string applicant) => Plan(TimeToThink, () =>
    {
        if (!alliance.HasApplicationOf(applicant) || !Bot.Owns(alliance.Head)) return;

        if (alliance.IsFull) _society.Memberships.Reject(alliance, applicant);
        else _society.Memberships.Admit(alliance, applicant);
    });

    public void ConsiderAll(AllianceData alliance) => alliance.Applications.ForEach(application => Consider(alliance, application.Profile.ID));

    /// <summary>A player has joined. If he has taken the last seat, a bot frees one for the next.</summary>
    public void Receive(AllianceData alliance, string player)
    {
        if (alliance.IsFull && alliance.Bots.FindLast(bot => bot != alliance.Head) is { } leaving) _society.Memberships.Leave(leaving);
        Welcome(alliance, player);
    }

    /// <summary>Among bots a player can look after the supplies as soon as he has done something for them.</summary>
    public void Reward(AllianceData alliance, string player)
    {
        if (Bot.Owns(alliance.Head) && alliance.Members[player].Role < AllianceRole.Director)
            _society.Memberships.ChangeRole(alliance, alliance.Head, player, AllianceRole.Director);
    }

    private static int GetDailyPoints(AllianceData alliance)
    {
        var tiers = alliance.Project.Scale.Tiers;
        var (passed, missed) = (tiers[TiersOfBots - 1].PointRequirement, tiers[TiersOfBots].PointRequirement);
        var weekly = passed + (missed - passed) * new Dice(alliance.ID).Range(0.2f, 0.8f);
        return (int)Math.Min(weekly / alliance.Bots.Count, Parameters.Current.AllianceProject.PlayerPointLimit) / DaysOfAWeek;
    }

    private void Plan(QelTimespan delay, Action deed) => _plans.Enqueue(deed, Timestamp.Now + delay);

    private void Wake()
    {
        _isAwake = true;
        _society.Alliances.All.ForEach(ConsiderAll);
        foreach (var (bot, inviter) in _society.Friendships.ListInvitesOfBots()) ConsiderFriend(bot, inviter);
    }

    private void Recruit(AllianceData alliance, Timestamp now)
    {
        var isKnown = _nextRecruits.TryGetValue(alliance.ID, out var due);
        if (isKnown && now < due) return;

        _nextRecruits[alliance.ID] = now + TimeBetweenRecruits;
        if (!isKnown || Memberships.ListNamedIn(alliance).Count(Bot.Owns) >= BotsOfAPlayersAlliance) return;

        // The last seat is a player's.
        if (alliance.Members.Count + 1 >= alliance.GetMemberCap() || DrawFreeBot(alliance, now) is not { } bot) return;

        if (alliance.EnlistmentMode == AllianceEnlistmentMode.Open) _society.Memberships.Admit(alliance, bot.ID);
        else _society.Memberships.TryApply(alliance, bot.ID, Say("Chat/BOT_APPLICATION", alliance.LanguageID));
    }

    private Bot? DrawFreeBot(AllianceData alliance, Timestamp now)
    {
        var free = _society.Companies.Bots
            .Where(bot => alliance.WouldTake(bot.Level) && _society.Alliances.FindOf(bot.ID) is null && !alliance.HasApplicationOf(bot.ID))
            .ToList();
        return free.ElementAtOrDefault(new Dice((int)now.ToUnixTimeLong() + alliance.ID).Range(0, free.Count));
    }
}
