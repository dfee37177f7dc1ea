namespace Simulation.Boosters;

public abstract partial class Booster
{
    /// <summary>Traffic is faster on every road.</summary>
    public partial class BoostAllRoads : Booster;

    public partial class Drivers : Booster
    {
        public int Amount;
    }

    /// <summary>Nothing takes fuel from the tank.</summary>
    public partial class Fuel : Booster;

    /// <summary>Pays some notes every now and then.</summary>
    public partial class Notes : Booster
    {
        public DateTime Created;
        public Timestamp LastTrickle;
        public int TrickleAmount;
        public QelTimespan TrickleTimespan;
    }

    /// <summary>Something about the requests of towns.</summary>
    public abstract partial class Requests : Booster
    {
        /// <summary>They come without end.</summary>
        public partial class Generation : Requests;

        /// <summary>They pay double.</summary>
        public partial class Rewards : Requests;
    }
}
