using Engine.Time;
using Server.Saves;
using Server.Society.Companies;
using Server.Society.Leaderboards;
using Simulation.Chat;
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

    /// <summary>One that is forgotten when the program ends.</summary>
    public SocietyKeeper() : this(null, new()) { }

    private SocietyKeeper(SafeFolder? folder, SocietySave save)
    {
        (_folder, _save) = (folder, save);
        // Nothing may stay of a file that has failed before this one.
        if (folder is not null) ChatManager.Server = null;
        Companies = new(_save.Companies);
        Boards = new(Companies);
        Rankings = new(_save.EventStandings, Companies);
        CreateParts();
    }

    public CompanyRegister Companies { get; }
    public Boards Boards { get; }
    public EventRankings Rankings { get; }

    /// <summary>Where the file lies now that could not be read, if this is the new beginning after it.</summary>
    public string? LostFile { get; private init; }

    /// <summary>
    /// What can be made of the latest file or of the one before. If that is nothing, both are set aside: the companies are whole
    /// without them, and must not be kept out.
    /// </summary>
    public static SocietyKeeper Open(SafeFolder folder)
    {
        if (!folder.Has(FileName)) return new(folder, new());
        try { return folder.Load(FileName, text => Restore(folder, text)); }
        catch (TroubleException) { return new(folder, new()) { LostFile = folder.SetAside(FileName) }; }
    }

    /// <summary>Takes over what the others may know of a player. The clock of the model must be that of his world.</summary>
    public Company UpdateFrom(PlayerData player, bool isOnline)
    {
        if (player.Events.Live is { } live) Rankings.UpdateFrom(player.ID, live);
        _saveAt ??= Clock.Realtime + SecondsUntilSave;
        News.Watch(player.ID);
        return Companies.UpdateFrom(player, isOnline);
    }

    /// <summary>At a fresh start, before the record is sent: puts into it and into the answer what the player gets from here.</summary>
    public void Welcome(PlayerData player, InitResponseParam answer)
    {
        var own = UpdateFrom(player, isOnline: true);
        player.FriendsAndI = [own.ToRow()];
        FillLoginAnswer(player, answer);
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

    /// <summary>Saves at once what no login would bring back.</summary>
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

    /// <summary>Whatever can't be used later must fail here, where the earlier file can still be tried.</summary>
    private static SocietyKeeper Restore(SafeFolder folder, string text)
    {
        var save = JSON.From<SocietySave>(text) ?? throw new InvalidDataException("no whole save");
        var isAnythingUnread = LossWatch.IsAnythingUnread(text, save);
        foreach (var company in save.Companies.Values) company.Profile.IsOnline = false;

        var society = new SocietyKeeper(folder, save);
        society.TryOut();
        if (isAnythingUnread) folder.Keep(FileName, text);
        return society;
    }
}
