namespace Server;

/// <summary>The same allowance for each of many, so that nobody uses up another's.</summary>
public sealed class Allowances(double most, double perSecond)
{
    /// <summary>Then those go of which nothing is missing. An attack from ever new places must not fill the memory.</summary>
    private const int MostRemembered = 1000;

    private readonly Dictionary<string, Allowance> _each = [];

    /// <param name="who">The owner of the allowance.</param>
    /// <param name="now">In seconds, by any clock that is always the same.</param>
    /// <param name="amount">The amount to take.</param>
    public bool TryTake(string who, double now, double amount = 1) => Find(who, now).TryTake(amount, now);

    /// <summary>What has been used already.</summary>
    public void Take(string who, double now, double amount) => Find(who, now).Take(amount, now);

    public double GetUsed(string who, double now) => _each.GetValueOrDefault(who)?.GetUsed(now) ?? 0;

    private Allowance Find(string who, double now)
    {
        if (_each.TryGetValue(who, out var allowance)) return allowance;
        if (_each.Count >= MostRemembered) DropWhole(now);
        return _each[who] = new(most, perSecond);
    }

    private void DropWhole(double now)
    {
        foreach (var (who, allowance) in _each)
            if (allowance.GetUsed(now) == 0) _each.Remove(who);
    }
}
