using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>The look of a counter at the top of the screen.</summary>
public class ResourceUIDesign
{
    public ResourceUITexture Background = new();
    [JsonProperty("UseFiller")] private bool _useFiller;
    public ResourceUITexture Filler = new();
    public IconNames Icon;
    public ResourceUIButton PlusBackground = new();
    public ResourceUIButton PlusForeground = new();

    [JsonIgnore] public bool HasFiller => _useFiller;
}
