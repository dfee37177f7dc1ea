/*
 * Holds the names, colours and positions that make up a switch, with initial values that stand
 * wherever the JSON is silent.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

/// <summary>A switch: a button that slides over a track on a background.</summary>
public class SwitchDesignAsset
{
    public TextureNames BackgroundTexture = TextureNames.ButtonStandard;
    /// <summary>
    /// A palette key, of which LoadSwitchDesign uses the Normal colour for the background.
    /// </summary>
    public InteractableUIColorTypes SwitchColor = InteractableUIColorTypes.Default;
    public MaterialNames BackgroundMaterial = MaterialNames.ColorizedOutlinedUI;
    public TextureNames SwitchButtonTexture = TextureNames.ButtonTall;
    public InteractableUIColorTypes SwitchButtonColor = InteractableUIColorTypes.Default;
    public MaterialNames SwitchButtonMaterial = MaterialNames.ReverseColorizedOutlinedUI;
    /// <summary>
    /// Used for the track and its fill alike. If it is None, LoadSwitchDesign leaves their tints
    /// untouched as well.
    /// </summary>
    public TextureNames SwitchBackgroundTexture = TextureNames.WhiteRoundedBlock;
    public MaterialNames SwitchBackgrounMaterial = MaterialNames.UI;
    /// <summary>
    /// The channels run from 0 to 1 here, though the JSON holds them as hex text.
    /// </summary>
    [JsonConverter(typeof(CatalogColorConverter))] public Color FillEnabled = new(0, 1, 0.941f);
    [JsonConverter(typeof(CatalogColorConverter))] public Color FillDisabled = new(0.047f, 0.125f, 0.239f);

    /// <summary>Where the button stands when off and when on.</summary>
    public Vector2 ButtonMinMaxPosition = new(23, 69);

    /// <summary>
    /// Picks between the same two colours that LoadSwitchDesign gives to the fill and the track.
    /// </summary>
    public Color FillColor(bool isOn) => isOn ? FillEnabled : FillDisabled;
    /// <summary>
    /// The vector is a pair of positions, not a point: with the initial values the button stands at
    /// 23 when off and 69 when on.
    /// </summary>
    public float ButtonPosition(bool isOn) => isOn ? ButtonMinMaxPosition.Y : ButtonMinMaxPosition.X;
}
