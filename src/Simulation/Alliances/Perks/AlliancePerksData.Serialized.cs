namespace Simulation.Alliances.Perks;

public sealed partial class AlliancePerksData
{
    /// <summary>By the ID of the perk.</summary>
    public class Serialized : Dictionary<string, Serialized.Perk>
    {
        public class Perk
        {
            public int Level;
        }
    }
}
