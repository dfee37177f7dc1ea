/*
 * Loads a catalog sprite and material into an image and switches its colour between a standard and
 * a pressed one. Both LoadAsset overloads end in Load, which tells listeners when the image is
 * ready.
 */
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Spare;

/// <summary>One picture of a control, from the catalog, with a colour for when it is pressed.</summary>
public sealed class UISubImageHandler : Component
{
    public Image imageReference = null!;
    public Color stanadardColor = Color.White;
    public Color pressedColor;

    public Signal<Image> OnAssetLoadFinished { get; } = new();

    /// <summary>
    /// Both colours start as the image's own, so a press changes nothing until SetPressedColor is
    /// called.
    /// </summary>
    public static UISubImageHandler Create(Image image) =>
        image.Object.Add(new UISubImageHandler { imageReference = image, stanadardColor = image.Color, pressedColor = image.Color });

    /// <summary>
    /// Paints at once, unlike SetPressedColor, whose colour shows only from the next OnPressed.
    /// </summary>
    public void SetStandardColor(Color color) => imageReference.Color = stanadardColor = color;
    public void SetPressedColor(Color color) => pressedColor = color;
    public void SetImageFill(float fillAmount) => imageReference.Fill = fillAmount;
    public void LoadAsset(IconNames icon, MaterialNames material) => Load(AssetManager.Instance.Graphic.GetIcon(icon), material);
    public void LoadAsset(TextureNames texture, MaterialNames material) => Load(AssetManager.Instance.Graphic.GetSpriteTexture(texture), material);
    public void OnPressed() => imageReference.Color = pressedColor;
    public void OnRelease() => imageReference.Color = stanadardColor;

    private void Load(Sprite? sprite, MaterialNames material)
    {
        (imageReference.Sprite, imageReference.Color) = (sprite, stanadardColor);
        // None keeps the material that the image already has.
        if (material != MaterialNames.None) imageReference.Material = AssetManager.Instance.Graphic.GetMaterial(material);
        // Raised last, so that listeners find sprite, colour and material in place.
        OnAssetLoadFinished.Raise(imageReference);
    }
}
