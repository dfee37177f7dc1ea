/*
 * Builds a clickable picture whose feedback is a change of opacity, of size or of both, each
 * behind its own switch. Create attaches the image, its group and the scale limits; Init loads the
 * sprite and shows the resting look; later changes arrive through Show and SetInteractable.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Spare;

/// <summary>A mere picture that can be clicked, and answers by its opacity or its size.</summary>
public sealed class SpriteButton : ReactingButton
{
    public Image sprite = null!;
    public TextureNames textureName;
    public bool useAlphaInteractionEffect;
    public bool useScaleInteractionEffect;

    public static SpriteButton Create(Spot parent, TextureNames texture)
    {
        var image = Part.Add<Image>(parent, "picture key");
        var button = new SpriteButton { sprite = image, textureName = texture, canvasGroup = image.Object.Add<UiGroup>() };
        (button.useAlphaInteractionEffect, button.useScaleInteractionEffect) = (true, true);
        (button.minScale, button.maxScale) = (Vector2.One * 0.95f, Vector2.One * 1.08f);
        return image.Object.Add(button);
    }

    public override void Init()
    {
        base.Init();
        // Without a picture Init stops here, before the texture is looked up or anything is shown.
        if (!IsAssigned(sprite, "Sprite")) return;
        sprite.Sprite = AssetManager.Instance.Graphic.GetSpriteTexture(textureName);
        Show(defaultAlpha, defaultScale);
    }

    public override void SetInteractable(bool interactable)
    {
        base.SetInteractable(interactable);
        // This step touches the opacity only and leaves the size alone.
        ShowAlpha(interactable ? defaultAlpha : disabledAlpha);
    }

    protected override void Show(float alpha, Vector2 scale)
    {
        ShowAlpha(alpha);
        if (useScaleInteractionEffect) Object.LocalScale = new(scale.X, scale.Y, 1);
    }

    private void ShowAlpha(float alpha)
    {
        if (useAlphaInteractionEffect && sprite.IsAlive()) sprite.Alpha = alpha;
    }
}
