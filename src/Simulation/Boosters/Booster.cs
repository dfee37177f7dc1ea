using Newtonsoft.Json;
using Simulation.Model;

namespace Simulation.Boosters;

/// <summary>An effect that the player has for a while.</summary>
public abstract partial class Booster
{
    public Timestamp EndStamp;
    public string ID = "";

    /// <summary>Later than now while another booster of the kind still runs.</summary>
    public Timestamp StartStamp;

    /// <summary>Goes on with a booster that came with the player's record.</summary>
    public virtual void Resume(SandboxData sandbox) { }

    /// <summary>Carries a booster of any kind through JSON.</summary>
    public class Proxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Booster? Booster;
    }
}
