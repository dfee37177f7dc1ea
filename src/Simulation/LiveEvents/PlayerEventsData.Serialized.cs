using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Simulation.LiveEvents;

public partial class PlayerEventsData
{
    public class Serialized
    {
        public int Tickets;

        /// <summary>Members that nothing reads yet. They are written back as they came.</summary>
        [JsonExtensionData] public Dictionary<string, JToken> Others = [];

        public Serialized() { }

        /// <summary>For a player who never took part.</summary>
        public Serialized(int tickets) => Tickets = tickets;

        public Serialized(PlayerEventsData data) => (Tickets, Others) = (data._tickets, data._others);
    }
}
