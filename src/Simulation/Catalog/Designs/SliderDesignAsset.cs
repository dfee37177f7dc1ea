/*
 * Describes a slider's background, fill and handle; the initial values hold for whatever the JSON
 * does not mention.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

public class SliderDesignAsset
{
    public TextureNames BackgroundTexture = TextureNames.WhiteRoundedBlock;
    public MaterialNames BackgroundMaterial = MaterialNames.ColorizedUI;
    /// <summary>
    /// Unlike the switch's button, the slider carries its colours itself, as hex text in the JSON,
    /// and names no palette entry.
    /// </summary>
    [JsonConverter(typeof(CatalogColorConverter))] public Color BackgroundColor = Color.White;
    public TextureNames FillTexture = TextureNames.WhiteRoundedBlock;
    public MaterialNames FillMaterial = MaterialNames.ColorizedUI;
    [JsonConverter(typeof(CatalogColorConverter))] public Color FillColor = Color.White;
    public TextureNames HandleTexture = TextureNames.SliderHandle;
    public MaterialNames HandleMaterial = MaterialNames.ReverseColorizedOutlinedUI;
    /// <summary>
    /// Only the handle has a second colour, for while it is pressed. Both start white, so without
    /// data a press changes no colour.
    /// </summary>
    [JsonConverter(typeof(CatalogColorConverter))] public Color HandleBaseColor = Color.White;
    [JsonConverter(typeof(CatalogColorConverter))] public Color HandleOnPressColor = Color.White;
}
