/*
 * Gives the saved shape of an alliance's boosters: an end time and a level under each ID.
 */
namespace Simulation.Alliances.Boosts;

public sealed partial class AllianceBoostersData
{
    /// <summary>Boosters by their IDs.</summary>
    public class Serialized : Dictionary<string, Serialized.Booster>
    {
        public class Booster
        {
            public Timestamp End;
            public int Level;
        }
    }
}
