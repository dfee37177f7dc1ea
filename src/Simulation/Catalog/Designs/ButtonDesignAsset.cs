namespace Simulation.Catalog.Designs;

public class ButtonDesignAsset
{
    public InteractableUIColorTypes Color = InteractableUIColorTypes.Default;
    public TextureNames BaseTexture;

    /// <summary>Each state of the button has a picture of its own.</summary>
    public bool UseSpriteSwap;
    public ButtonTextureSetting TextureSetting = new();
    public ButtonMaterialSetting MaterialSetting = new();
    public bool UseButtonScaling;
}
