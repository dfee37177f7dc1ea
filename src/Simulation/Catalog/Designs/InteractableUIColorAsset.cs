using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

/// <summary>The colours of a widget at rest, under the pointer, pressed and switched off. One that is not used is as at rest.</summary>
public class InteractableUIColorAsset
{
    [JsonConverter(typeof(CatalogColorConverter))] public Color Normal;
    public bool UseHighlight;
    [JsonConverter(typeof(CatalogColorConverter))] public Color Highlight;
    public bool UseDisable;
    [JsonConverter(typeof(CatalogColorConverter))] public Color Disable;
    public bool UsePressed;
    [JsonConverter(typeof(CatalogColorConverter))] public Color Pressed;

    [JsonIgnore] public Color GetHighlight => UseHighlight ? Highlight : Normal;
    [JsonIgnore] public Color GetDisable => UseDisable ? Disable : Normal;
    [JsonIgnore] public Color GetPressed => UsePressed ? Pressed : Normal;
    [JsonIgnore] public bool UseOnlyOneColor => !UseHighlight && !UseDisable && !UsePressed;
}
