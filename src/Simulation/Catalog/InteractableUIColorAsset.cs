using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>The colours of a widget at rest, under the pointer, pressed and switched off. One that is not used is as at rest.</summary>
public class InteractableUIColorAsset
{
    [JsonConverter(typeof(CatalogColorConverter))] public Color Normal;
    public bool UseHighlight;
    [JsonProperty("Highlight"), JsonConverter(typeof(CatalogColorConverter))] private Color _highlight;
    public bool UseDisable;
    [JsonProperty("Disable"), JsonConverter(typeof(CatalogColorConverter))] private Color _disable;
    public bool UsePressed;
    [JsonProperty("Pressed"), JsonConverter(typeof(CatalogColorConverter))] private Color _pressed;

    [JsonIgnore] public Color GetHighlight => UseHighlight ? _highlight : Normal;
    [JsonIgnore] public Color GetDisable => UseDisable ? _disable : Normal;
    [JsonIgnore] public Color GetPressed => UsePressed ? _pressed : Normal;
    [JsonIgnore] public bool UseOnlyOneColor => !UseHighlight && !UseDisable && !UsePressed;
}
