namespace Client.Connection;

/// <summary>Several ways to the same server, opened at once. The first in the list that has shaken hands wins; the end of the race closes the others.</summary>
internal sealed class HandshakeRace<T>(List<T> candidates) : IDisposable where T : class, IClientProtocol
{
    private readonly Timestamp _end = Timestamp.Now + ClientConnectionManager.StageDuration;

    public T? Winner { get; private set; }

    /// <summary>All have failed, or there never was one.</summary>
    public bool IsLost => candidates.TrueForAll(candidate => candidate.State == ConnectionState.Disconnected);

    public bool IsOver => Timestamp.Now > _end;

    public bool HasWinner()
    {
        Winner ??= candidates.Find(candidate => candidate.State == ConnectionState.HandshakeReceived);
        return Winner is not null;
    }

    public void Dispose()
    {
        foreach (var candidate in candidates)
            if (candidate != Winner) candidate.Disconnect();
    }
}
