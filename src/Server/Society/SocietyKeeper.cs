using Engine.Time;
using Server.Saves;
using Server.Society.Companies;
using Server.Society.Leaderboards;
using Simulation.Alliances;
using Simulation.Players;
using Simulation.Protocol.Payloads.Link;

namespace Server.Society;

/// <summary>Keeps everything that is between the players, in one file. Each of its parts works on its own members of the saved form.</summary>
public sealed partial class SocietyKeeper
{
    private const string FileName = "SOCIETY";

    /// <summary>Values and points change all the time, and every login brings them anew.</summary>
    private const double SecondsUntilSave = 30;

    private readonly SafeFolder? _folder;
    private readonly SocietySave _save;
    private double? _saveAt;

    /// <param name="folder">None for one that is forgotten when the program ends.</param>
    public SocietyKeeper(SafeFolder? folder = null)
    {
        _folder = folder;
        _save = folder?.Has(FileName) == true ? folder.Load(FileName, Read) : new();
        Companies = new(_save.Companies);
        Boards = new(Companies);
        Rankings = new(_save.EventStandings, Companies);
        Gather();
    }

    public CompanyRegister Companies { get; }
    public Boards Boards { get; }
    public EventRankings Rankings { get; }

    /// <summary>Takes over what the others may know of a player. The clock of the model must be that of his world.</summary>
    public Company Note(PlayerData player, bool isOnline)
    {
        if (player.Events.Live is { } live) Rankings.Note(player.ID, live);
        _saveAt ??= Clock.Realtime + SecondsUntilSave;
        News.Watch(player.ID);
        return Companies.Note(player, isOnline);
    }

    /// <summary>At a fresh start, before the record is sent: puts into it and into the answer what the player gets from here.</summary>
    public void Welcome(PlayerData player, InitResponseParam answer)
    {
        var own = Note(player, isOnline: true);
        player.FriendsAndI = [own.ToRow()];
        Introduce(player, answer);
        answer.LeaderboardGlobal = Boards.ListGlobal(own, Timestamp.Now);
        answer.LeaderboardRegional = Boards.ListRegional(own, Timestamp.Now);
    }

    /// <summary>The player is gone from every board, alliance, channel and list of friends.</summary>
    /// <param name="id">His.</param>
    /// <param name="isForGood">Whoever only begins anew stays blocked and reported.</param>
    public void Forget(string id, bool isForGood)
    {
        Dismiss(id, isForGood);
        Companies.Forget(id);
        Rankings.Forget(id);
        SaveSoon();
    }

    /// <summary>For what no login would bring back.</summary>
    public void SaveSoon() => _saveAt = double.NegativeInfinity;

    public void Tend()
    {
        if (Clock.Realtime >= _saveAt) Save();
    }

    public void Save()
    {
        _saveAt = null;
        // The worlds must still be saved.
        try
        {
            WriteLivingParts();
            _folder?.Write(FileName, JSON.To(_save));
        }
        catch (Exception e) { Logger.LogException(e, nameof(SocietyKeeper), "can't be saved"); }
    }

    private SocietySave Read(string text)
    {
        if (JSON.From<SocietySave>(text) is not { Companies: not null, EventStandings: not null } save)
            throw new InvalidDataException("no whole save");
        // One that can't be built fails here, where the earlier file can still be tried.
        foreach (var alliance in save.Alliances) _ = new AllianceData(alliance, isClient: false);
        if (LossWatch.IsAnythingUnread(text, save)) _folder!.Keep(FileName, text);
        foreach (var company in save.Companies.Values) company.Profile.IsOnline = false;
        return save;
    }
}
