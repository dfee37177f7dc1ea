using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

/// <summary>The look of a counter at the top of the screen.</summary>
public class ResourceUIDesign
{
    public ResourceUITexture Background = new();
    public bool UseFiller;
    public ResourceUITexture Filler = new();
    public IconNames Icon;
    public ResourceUIButton PlusBackground = new();
    public ResourceUIButton PlusForeground = new();

    [JsonIgnore] public bool HasFiller => UseFiller;
}
