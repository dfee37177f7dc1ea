/*
 * Swaps the sprite of an image for each pointer state and returns to the base texture that Init
 * was given. Every change goes through SwapTexture, which also remembers the texture on show.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Spare;

public sealed class UIButtonTextureChangeComponent : Component
{
    private Image _image = null!;
    private TextureNames _currentTexture, _baseTexture;
    private ButtonTextureSetting _textureSetting = null!;

    public void Init(Image image, TextureNames texture, ButtonTextureSetting setting)
    {
        (_image, _baseTexture, _textureSetting) = (image, texture, setting);
        SwapTexture(_baseTexture);
    }

    public void SwapTexture(TextureNames name)
    {
        // None means that a state has no texture of its own: with OnHover at None, entering keeps
        // the present sprite.
        if (name == TextureNames.None || name == _currentTexture) return;
        (_image.Sprite, _currentTexture) = (AssetManager.Instance.Graphic.GetSpriteTexture(name), name);
    }

    public void OnPress() => SwapTexture(_textureSetting.OnPress);
    public void OnRelease() => SwapTexture(_baseTexture);
    public void SetHasEntered(bool entered) => SwapTexture(entered ? _textureSetting.OnHover : _baseTexture);
    public void SetInteractable(bool interactable) => SwapTexture(interactable ? _baseTexture : _textureSetting.OnDisable);
}
