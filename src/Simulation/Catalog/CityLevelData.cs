namespace Simulation.Catalog;

/// <summary>The rings of houses of a town at one level, from the middle outwards.</summary>
public class CityLevelData
{
    public List<CityRowData> Rows = [];

    public class CityRowData
    {
        /// <summary>The houses that may stand in this ring.</summary>
        public List<Template> Blocks = [];
    }
}
