using System.Security.Cryptography;
using System.Text;
using Engine.Time;
using Server.Saves;
using Simulation.Protocol;

namespace Server.Worlds;

/// <summary>Knows whose company is whose, and promises one to somebody new.</summary>
/// <param name="saves">The saves of all companies.</param>
/// <param name="isHurried">Companies may be founded at any pace, as on a server whose time a test makes.</param>
public sealed class Admission(SaveFolder saves, bool isHurried = false)
{
    private const int LengthOfID = 8;
    private const string LettersOfID = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
    private const int MostCompanies = 1000;

    private const int MostPromises = 1000;

    /// <summary>Promises that are still free, by origin: a whole party at once, then one every half minute.</summary>
    private readonly Allowances _promisesLeft = new(most: 20, perSecond: 1 / 30.0);

    /// <summary>New companies that are still free, also by origin. Each is a file for good, and one program must not fill the server.</summary>
    private readonly Allowances _foundationsLeft = new(most: 30, perSecond: 1 / 120.0);

    /// <summary>Companies that were promised but that nobody has come for yet, the earliest first.</summary>
    private readonly List<(string ID, string Owner, string Origin)> _promises = [];

    /// <summary>Owners by company, as far as somebody has looked. An owner never changes.</summary>
    private readonly Dictionary<string, string> _owners = [];

    /// <summary>An installation in a form that tells nobody.</summary>
    public static string Hash(string installation) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(installation)));

    /// <summary>The ID under which somebody plays: the one that he names if it is his, else that of his latest company, else a new one.</summary>
    public string Admit(string id, string owner, string origin)
    {
        if (FindLabel(id)?.Installation == owner) return id;
        var all = saves.ListNames();
        return FindLatest(all, owner) ?? _promises.Find(promise => promise.Owner == owner).ID ?? Promise(all, owner, origin);
    }

    /// <summary>Gives none for an ID that nobody has. Throws a <see cref="TroubleException"/> for one whose owner can't be told.</summary>
    public SaveLabel? FindLabel(string id) =>
        saves.ReadLabel(id) ?? (_promises.Find(promise => promise.ID == id).Owner is { } owner ? new() { Installation = owner } : null);

    /// <summary>Whoever has a promise comes for it now.</summary>
    public bool MayCreate(string origin) => saves.ListNames().Count < MostCompanies && (isHurried || _foundationsLeft.TryTake(origin, Clock.Realtime));

    /// <summary>From now on its save stands for the company.</summary>
    public void Redeem(string id) => _promises.RemoveAll(promise => promise.ID == id);

    private string? FindLatest(HashSet<string> all, string owner)
    {
        foreach (var id in all)
            if (!_owners.ContainsKey(id) && TryReadLabel(id) is { } label) _owners[id] = label.Installation;
        return all.Where(id => _owners.GetValueOrDefault(id) == owner).MaxBy(id => TryReadLabel(id)?.Saved.Milliseconds ?? 0);
    }

    /// <summary>One player's damaged save must not keep the others out.</summary>
    private SaveLabel? TryReadLabel(string id)
    {
        try { return saves.ReadLabel(id); }
        catch (TroubleException) { return null; }
    }

    private string Promise(HashSet<string> taken, string owner, string origin)
    {
        if (taken.Count >= MostCompanies || !(isHurried || _promisesLeft.TryTake(origin, Clock.Realtime))) throw new TroubleException(TroubleKind.NoRoom);
        // Whoever collects them pushes out only his own.
        if (_promises.Count >= MostPromises) _promises.Remove(_promises.GroupBy(promise => promise.Origin).MaxBy(group => group.Count())!.First());

        string id;
        do id = RandomNumberGenerator.GetString(LettersOfID, LengthOfID);
        while (taken.Contains(id) || _promises.Exists(promise => promise.ID == id));
        _promises.Add((id, owner, origin));
        return id;
    }
}
