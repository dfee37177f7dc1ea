/*
 * Turns a key that a counter already has into its plus button, with pictures and colours looked up
 * by the holder's resource type. ResourceUIElement creates it and later runs InitializeVisuals as
 * one step of its own loading. After that, OnPress and OnRelease swap the colours and the scale.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Hud.Counters;

/// <summary>The plus of a counter.</summary>
public sealed class ResourcePlusButton : CustomButton
{
    private const float PressedScale = 0.95f;

    public ResourceTypeHolder resourceTypeHolder = null!;
    public Image background = null!, foreground = null!;

    private static ResourceUIAssets Assets => AssetManager.Instance.Graphic.ResourceUIAssets;

    /// <summary>On the key that a counter has already.</summary>
    public static ResourcePlusButton Create(Key key, ResourceTypeHolder holder) =>
        Wear(key.Button, new ResourcePlusButton { resourceTypeHolder = holder, background = key.Face, foreground = key.Sign });

    /// <summary>
    /// Only the sprites depend on Look being null; the material and the released state are set
    /// either way. It ends with a yield, so a routine that waits for it spends a frame here.
    /// </summary>
    public IEnumerator<Wait?> InitializeVisuals()
    {
        // a key has its own pictures, one for each state
        if (Look is null) (background.Sprite, foreground.Sprite) = Assets.GetResourcePlusButtonTextures(resourceTypeHolder.ResourceType);
        background.Material = foreground.Material = AssetManager.Instance.Graphic.GetMaterial(MaterialNames.UI);
        ShowReleased();
        yield return null;
    }

    public override void OnPress()
    {
        base.OnPress();
        (background.Color, foreground.Color) = Assets.GetResourcePlusButtonPressedColors(resourceTypeHolder.ResourceType);
        Object.LocalScale = Vector3.One * PressedScale;
    }

    public override void OnRelease()
    {
        base.OnRelease();
        ShowReleased();
    }

    /// <summary>
    /// Sets the scale outright instead of dividing by PressedScale, so a second release in a row
    /// changes nothing.
    /// </summary>
    private void ShowReleased()
    {
        (background.Color, foreground.Color) = Assets.GetResourcePlusButtonReleasedColors(resourceTypeHolder.ResourceType);
        Object.LocalScale = Vector3.One;
    }
}
