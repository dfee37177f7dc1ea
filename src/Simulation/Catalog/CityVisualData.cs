namespace Simulation.Catalog;

/// <summary>A look that towns can have, by the town's "Visuals".</summary>
public class CityVisualData
{
    public string Label = "";

    /// <summary>One for each level of the town.</summary>
    public List<CityLevelData> Levels = [];
}
