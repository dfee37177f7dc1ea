/*
 * Supplies the keys of TextureAssets, and the value by which a ResourceUITexture refers to its
 * picture. None is zero, so a ResourceUITexture whose Texture was never set holds None.
 */
namespace Simulation.Catalog;

/// <summary>The surfaces that widgets are made of.</summary>
public enum TextureNames
{
    None,
    TabBackground,
    TabButton,
    ResourcePlusButtonBackground,
    ResourcePlusButtonForeground,
    WhiteRoundedBlock,
    BarFill,
    StudioLogoSprite,
    ToggleBackground,
    SliderHandle,
    ButtonStandard,
    ButtonTall,
    ButtonPointer,
    ButtonList,
    BoostOutline,
    BoostGradient,
    WhiteBlock,
    BackgroundGlowYellow,
    BackgroundGlowRed,
    NewBanner,
    BackgroundPodium,
    ContactInfoPlate,
    ExperienceBar,
    ExperienceBarBackground,
}
