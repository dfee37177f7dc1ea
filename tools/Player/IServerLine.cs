namespace Player;

/// <summary>How the commands of a match reach its server.</summary>
public interface IServerLine : IDisposable
{
    /// <summary>Of the hub; the worlds are at the next one.</summary>
    int Port { get; }

    string Ask(string line);

    /// <summary>What it has noted as gone wrong since the last time.</summary>
    List<string> TakeComplaints();
}
