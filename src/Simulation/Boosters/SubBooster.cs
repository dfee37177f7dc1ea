using Newtonsoft.Json;

namespace Simulation.Boosters;

/// <summary>A booster that is paid again, in notes, whenever its time is over.</summary>
public abstract partial class SubBooster : Booster
{
    public bool Reactivate = true;

    /// <summary>Carries a booster of any such kind through JSON.</summary>
    public new class Proxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public SubBooster? Booster;
    }

    public partial class SubDrivers : SubBooster
    {
        public int Amount;
    }

    /// <summary>Nothing takes fuel from the tank.</summary>
    public partial class SubFuel : SubBooster;

    /// <summary>Requests come without end.</summary>
    public partial class SubRequest : SubBooster;
}
