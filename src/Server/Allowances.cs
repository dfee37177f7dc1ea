namespace Server;

/// <summary>The same allowance for each of many, so that nobody uses up another's.</summary>
public sealed class Allowances(double most, double perSecond)
{
    /// <summary>Then those go that are whole again. An attack from ever new places must not fill the memory.</summary>
    private const int MostRemembered = 1000;

    private readonly Dictionary<string, Allowance> _each = [];

    /// <param name="who">The owner of the allowance.</param>
    /// <param name="now">In seconds, by any clock that is always the same.</param>
    /// <param name="amount">The amount to take.</param>
    public bool TryTake(string who, double now, double amount = 1)
    {
        if (!_each.TryGetValue(who, out var allowance))
        {
            if (_each.Count >= MostRemembered) DropWhole(now);
            _each[who] = allowance = new(most, perSecond);
        }
        return allowance.TryTake(amount, now);
    }

    private void DropWhole(double now)
    {
        foreach (var (who, allowance) in _each)
            if (allowance.IsWhole(now)) _each.Remove(who);
    }
}
