/*
 * Gives the saved shape of an alliance's perks: only a level under each ID.
 */
namespace Simulation.Alliances.Perks;

public sealed partial class AlliancePerksData
{
    /// <summary>Perks by their IDs.</summary>
    public class Serialized : Dictionary<string, Serialized.Perk>
    {
        public class Perk
        {
            public int Level;
        }
    }
}
