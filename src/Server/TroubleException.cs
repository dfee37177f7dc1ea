using Simulation.Protocol;

namespace Server;

/// <summary>Something that the player must hear of, because only he can mend it.</summary>
public sealed class TroubleException(TroubleKind kind, string place = "", Exception? cause = null) : Exception($"{new ServerTrouble(kind, place)}", cause)
{
    public ServerTrouble Trouble { get; } = new(kind, place);
}
