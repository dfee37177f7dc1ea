namespace Simulation.Catalog.Designs;

public class TabDesignAsset
{
    public IconNames IconName;
    public TabColors Color;

    /// <summary>The term of the tab's label.</summary>
    public string Localization = "";
}
