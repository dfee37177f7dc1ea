namespace Simulation.Alliances.Boosts;

public sealed partial class AllianceBoostersData
{
    /// <summary>By the ID of the booster.</summary>
    public class Serialized : Dictionary<string, Serialized.Booster>
    {
        public class Booster
        {
            public Timestamp End;
            public int Level;
        }
    }
}
