namespace Player;

/// <summary>How the commands of a match reach its server.</summary>
public interface IServerLine : IDisposable
{
    /// <summary>The port of the hub; the worlds are at the next one.</summary>
    int Port { get; }

    string Ask(string line);

    /// <summary>Everything that the server has noted as gone wrong since the last time.</summary>
    List<string> TakeComplaints();
}
