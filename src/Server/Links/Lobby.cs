using Simulation.Protocol;

namespace Server.Links;

/// <summary>Everybody who has come in, at whatever port.</summary>
/// <param name="isPublic">Somebody runs the server for others, and has seen to its machine.</param>
public sealed class Lobby(bool isPublic)
{
    /// <summary>Some systems give a program only 256 handles, and the runtime needs half of them.</summary>
    private const int MostLinks = 80;

    private const int MostPublicLinks = 500;

    private readonly List<ILink> _links = [];

    public bool IsEmpty => _links.Count == 0;
    public bool HasPlayers => _links.Exists(link => link.Line.IsPlaying);

    /// <summary>When it is full, whoever has stood around for the longest time without playing must go. False if all are playing.</summary>
    public bool TryMakeRoom()
    {
        DropDeadLinks();
        if (_links.Count < (isPublic ? MostPublicLinks : MostLinks)) return true;
        if (_links.Find(link => !link.Line.IsPlaying) is not { } idler) return false;
        idler.Disconnect();
        _links.Remove(idler);
        return true;
    }

    public void Add(ILink link) => _links.Add(link);

    public void DropDeadLinks()
    {
        for (var i = _links.Count - 1; i >= 0; i--)
        {
            if (_links[i].Line.IsOverdue) _links[i].Disconnect();
            if (_links[i].Line.State == NetworkConnection.ConnectionState.Disconnected) _links.RemoveAt(i);
        }
    }

    public void Clear()
    {
        foreach (var link in _links.ToArray()) link.Disconnect();
        _links.Clear();
    }
}
