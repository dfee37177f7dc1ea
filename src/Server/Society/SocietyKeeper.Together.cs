using System.Diagnostics.CodeAnalysis;
using Engine.Time;
using Server.Rules;
using Server.Society.Alliances;
using Server.Society.Chat;
using Server.Society.Companies;
using Server.Worlds;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Leaderboards;
using Simulation.Players;
using Simulation.Protocol.Payloads.Link;

namespace Server.Society;

/// <summary>Alliances, the chat and friends. What a player has of them is put into his record when his world is built.</summary>
public sealed partial class SocietyKeeper
{
    /// <summary>Lines of the chat may wait so long to be saved, for there are many.</summary>
    private const double SecondsUntilTalkIsSaved = 5;

    private Timestamp _livedAt;

    public Post Post { get; } = new();
    public AllianceRegister Alliances { get; private set; }
    public Memberships Memberships { get; private set; }
    public Projects Projects { get; private set; }
    public Channels Channels { get; private set; }
    public Friendships Friendships { get; private set; }
    public BotManners Bots { get; private set; }

    private ProfileNews News { get; set; }

    /// <summary>An empty one for somebody who is unknown.</summary>
    public ProfileInfo.Serialized Describe(string id) => Companies.Find(id, Timestamp.Now)?.Profile ?? new() { ID = id };

    /// <summary>Lets happen what is due by the wall clock: a new week, the bots' doings, news of companies.</summary>
    public void Live()
    {
        var now = Timestamp.Now;
        if (now >= _livedAt && now - _livedAt < QelTimespan.FromSeconds(1)) return;

        _livedAt = now;
        // The worlds must go on all the same.
        try
        {
            if (_save.LastAllianceID == 0) BotAlliances.Create(this, _save, now);
            Projects.Reach(now);
            Bots.Act(now);
            News.Spread();
        }
        catch (Exception e) { Logger.LogException(e, nameof(SocietyKeeper), "failed in a step"); }
    }

    public PlayerData BuildPlayer(string id, PlayerData.Serialized record)
    {
        var circle = Friendships.CircleOf(id);
        circle.DropOldReports();
        (record.Chat ??= new()).ReportsIn = [.. circle.ReportsIn];
        return new(record, isClient: false, Alliances.FindOf(id)) { Social = circle.Social, Messages = circle.Messages };
    }

    /// <summary>Brings a world that has just been built up to what happened while it wasn't there.</summary>
    public void Attach(World world, PlayerData.Serialized record)
    {
        Projects.Attach(world, record.AllianceProject);
        if (Channels.Find(world.ID, world.Player.Chat.Selected?.ID) is null) world.Processor.RevertToDefaultChannel();
    }

    /// <summary>Saves the player's world too, so that what he has paid for is kept along with his payment.</summary>
    public void SaveWith(World world)
    {
        SaveSoon();
        world.SaveSoon();
    }

    public void SaveTalk() => _saveAt = Math.Min(_saveAt ?? double.PositiveInfinity, Clock.Realtime + SecondsUntilTalkIsSaved);

    [MemberNotNull(nameof(Alliances), nameof(Memberships), nameof(Projects), nameof(Channels), nameof(Friendships), nameof(Bots), nameof(News))]
    private void CreateParts()
    {
        (Alliances, Memberships, Projects) = (new(_save), new(this, _save), new(this, _save));
        (Channels, Friendships) = (new(this, _save), new(this, _save));
        (Bots, News) = (new(this), new(this));
    }

    private void FillLoginAnswer(PlayerData player, InitResponseParam answer)
    {
        var (id, alliance) = (player.ID, player.Alliance);
        var circle = Friendships.CircleOf(id);
        Bots.Greet(player, isThere: false);
        player.FriendsAndI.AddRange(circle.Friends.Select(Friendships.FindRow).OfType<LeaderboardScoreData>());

        HashSet<ProfileInfo> named = [.. circle.Social.Profiles];
        answer.Chats = [.. Channels.ListOf(id).Select(chat => new ChatData.Serialized(chat, named))];
        answer.Alliance = alliance is null ? null : new(alliance);
        answer.AllianceApplications = [.. Alliances.ListAskedBy(id).Select(asked => new AllianceInfo.Serialized(asked))];
        (answer.AllianceCurrentProject, answer.AllianceProjectWinners) = (_save.Week, _save.LastSeasonWinners);
        answer.Profiles = [.. named.Select(profile => profile.ID).Append(id).Union(circle.Friends)
            .Union(Memberships.ListNamedIn(alliance)).Select(Describe)];
    }

    private void Dismiss(string id, bool isForGood)
    {
        Memberships.WithdrawApplications(id);
        Memberships.Leave(id);
        Friendships.Forget(id, isForGood);
        Channels.Forget(id);
        News.Forget(id);
        _save.FinishedProjects.Remove(id);
        _save.NextJoins.Remove(id);
    }

    /// <summary>Builds what is otherwise built only when somebody needs it.</summary>
    private void TryOut()
    {
        foreach (var standing in _save.EventStandings.Values.SelectMany(weeks => weeks)) _ = standing.Week;
        foreach (var finished in _save.FinishedProjects.Values) _ = new AllianceProjectData(finished.Project);
        foreach (var winner in _save.LastSeasonWinners) _ = new AllianceInfo(winner);
        foreach (var nextJoins in _save.NextJoins.Values) _ = nextJoins.Count;
        _ = _save.WorkedUntil.ToDateTimeUTC();
        foreach (var alliance in Alliances.All)
        {
            _ = Names.GetLook(alliance.Name);
            foreach (var member in alliance.Members.Keys) _ = Channels.ListOf(member).Count();
        }
        foreach (var circle in _save.Circles.Values)
        {
            circle.DropOldReports();
            foreach (var friend in circle.Friends) Friendships.FindRow(friend);
            foreach (var message in circle.Messages) _ = message.FromPlayerID;
        }
        WriteLivingParts();
    }

    private void WriteLivingParts()
    {
        _save.Alliances = [.. Alliances.All.Select(alliance => new AllianceData.Serialized(alliance))];
        _save.Chats = [.. Channels.ListAll().Where(chat => chat.Messages.Count > 0).Select(chat => new ChatData.Serialized(chat, []))];
        foreach (var circle in _save.Circles.Values) circle.Write();
    }
}
