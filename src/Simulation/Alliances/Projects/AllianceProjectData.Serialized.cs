/*
 * Holds the saved form of an alliance's week: gains and points as they are, and the scale only as
 * its level, which loading looks up again in the configuration.
 */
namespace Simulation.Alliances.Projects;

public partial class AllianceProjectData
{
    public class Serialized
    {
        public AlliancePriceTriple CurrenciesGained;
        public int ExperienceGained;
        public int Points;

        /// <summary>Counted from 1.</summary>
        public int Scale = 1;

        public Serialized() { }

        public Serialized(AllianceProjectData data) =>
            (CurrenciesGained, ExperienceGained, Points, Scale) = (data.CurrenciesGained, data.ExperienceGained, data.Points, data.Scale.Level);
    }
}
