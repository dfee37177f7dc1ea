/*
 * Swaps the sprite of one image for press, hover and disabled states, and returns to the base
 * texture afterwards. Init must come first, because the handlers read the settings unchecked.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Interface.Controls;

public sealed class UIButtonTextureChangeComponent : Component
{
    private Image image = null!;
    private TextureNames currentTexture, baseTexture;
    private ButtonTextureSetting textureSetting = null!;

    public void Init(Image target, TextureNames texture, ButtonTextureSetting setting)
    {
        (image, baseTexture, textureSetting) = (target, texture, setting);
        SwapTexture(baseTexture);
    }

    public void SwapTexture(TextureNames name)
    {
        // None means no picture for that state, so the present one stays. If OnPress is None, a
        // press keeps the base texture, and the release finds it already shown and does nothing.
        if (name == TextureNames.None || name == currentTexture) return;
        (image.Sprite, currentTexture) = (AssetManager.Instance.Graphic.GetSpriteTexture(name), name);
    }

    public void OnPress() => SwapTexture(textureSetting.OnPress);
    public void OnRelease() => SwapTexture(baseTexture);
    public void SetHasEntered(bool entered) => SwapTexture(entered ? textureSetting.OnHover : baseTexture);
    public void SetInteractable(bool interactable) => SwapTexture(interactable ? baseTexture : textureSetting.OnDisable);
}
