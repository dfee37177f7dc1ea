using Newtonsoft.Json;

namespace Simulation.Boosters;

/// <summary>An effect that the player has for a while.</summary>
public abstract partial class Booster
{
    public Timestamp EndStamp;
    public string ID = "";

    /// <summary>Later than now while another booster of the kind still runs.</summary>
    public Timestamp StartStamp;

    /// <summary>Carries a booster of any kind through JSON.</summary>
    public class Proxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Booster Booster = null!;
    }

    /// <summary>Pays some notes every now and then.</summary>
    public partial class Notes : Booster
    {
        public DateTime Created;
        public Timestamp LastTrickle;
        public int TrickleAmount;
        public QelTimespan TrickleTimespan;
    }
}
