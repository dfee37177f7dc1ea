using Engine.Time;

namespace Server.Worlds;

/// <summary>
/// The seconds that everybody else waits while somebody is let in, by origin. A large company takes one, so whoever came in anew
/// without end would hold up all the others.
/// </summary>
/// <param name="isEndless">As on a server whose time a test makes.</param>
public sealed class LoginTime(bool isEndless)
{
    /// <summary>No login keeps the server busy for longer. If one seems to, the server itself has stood still, which is nobody's fault.</summary>
    private const double LongestStay = 10;

    /// <summary>Enough for a whole party that was away for a night, and then a tenth of the time.</summary>
    private readonly Allowances _left = new(most: 60, perSecond: 0.1);

    /// <summary>Counts until it is disposed. Throws if there is no time left; the client tries again later.</summary>
    public IDisposable Spend(string origin)
    {
        if (!isEndless && !_left.TryTake(origin, Clock.Realtime, 0)) throw new InvalidDataException("nobody logs in so often");
        return new Stay(_left, origin);
    }

    public double GetSpent(string origin) => _left.GetUsed(origin, Clock.Realtime);

    private sealed class Stay(Allowances left, string origin) : IDisposable
    {
        private readonly double _since = Clock.Realtime;

        public void Dispose() => left.Take(origin, Clock.Realtime, Math.Min(Clock.Realtime - _since, LongestStay));
    }
}
