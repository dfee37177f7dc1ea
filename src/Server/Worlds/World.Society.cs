using Server.Society;
using Simulation.Model;

namespace Server.Worlds;

public sealed partial class World
{
    /// <summary>Everybody else.</summary>
    public SocietyKeeper Society { get; }

    public EventSchedule Schedule { get; }

    /// <summary>Lets the others know how the company stands.</summary>
    public void Publish()
    {
        Timekeeper.CurrentPhysicsStamp = Stamp;
        Society.Note(Player, isOnline: Link is not null);
    }
}
