using System.Security.Cryptography;
using System.Text;
using Server.Saves;
using Simulation.Protocol;

namespace Server.Worlds;

/// <summary>Knows whose company is whose, and promises one to somebody new.</summary>
/// <param name="saves">Of all companies.</param>
/// <param name="isHurried">Companies may be founded at any pace, as on a server whose time a test makes.</param>
public sealed class Admission(SaveFolder saves, bool isHurried = false)
{
    private const int LengthOfID = 8;
    private const string LettersOfID = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";
    private const int MostCompanies = 1000;
    private const int MostPromises = 100;

    /// <summary>A whole party at once, then one every half minute.</summary>
    private readonly Allowance _foundations = new(most: 20, perSecond: 1 / 30.0);

    /// <summary>Who was promised a company but hasn't come for it yet, the earliest first.</summary>
    private readonly List<(string ID, string Owner)> _promises = [];

    /// <summary>By ID, as far as somebody has looked. An owner never changes.</summary>
    private readonly Dictionary<string, string> _owners = [];

    /// <summary>An installation in a form that tells nobody.</summary>
    public static string Hash(string installation) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(installation)));

    /// <summary>The ID under which somebody plays: the one that he names if it is his, else that of his latest company, else a new one.</summary>
    public string Admit(string id, string owner)
    {
        if (FindLabel(id)?.Installation == owner) return id;
        var all = saves.ListNames();
        return FindLatest(all, owner) ?? _promises.Find(promise => promise.Owner == owner).ID ?? Promise(all, owner);
    }

    /// <summary>None for an ID that nobody has. Throws a <see cref="TroubleException"/> for one whose owner can't be told.</summary>
    public SaveLabel? FindLabel(string id) =>
        saves.ReadLabel(id) ?? (_promises.Find(promise => promise.ID == id).Owner is { } owner ? new() { Installation = owner } : null);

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

    private string Promise(HashSet<string> taken, string owner)
    {
        if (taken.Count + _promises.Count >= MostCompanies || !(isHurried || _foundations.TryTake())) throw new TroubleException(TroubleKind.NoRoom);
        if (_promises.Count == MostPromises) _promises.RemoveAt(0);

        string id;
        do id = RandomNumberGenerator.GetString(LettersOfID, LengthOfID);
        while (taken.Contains(id) || _promises.Exists(promise => promise.ID == id));
        _promises.Add((id, owner));
        return id;
    }
}
