/*
 * Tints one image according to what the pointer does to a button. Init must come first, since the
 * handlers read the image and the colours unchecked. No state is kept: the latest call decides the
 * colour.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog.Designs;

namespace Client.Interface.Controls;

public sealed class UIButtonColorChangeComponent : Component
{
    private Image image = null!;
    private InteractableUIColorAsset colorSettings = null!;

    public void Init(Image target, InteractableUIColorAsset settings)
    {
        (image, colorSettings) = (target, settings);
        OnRelease();
    }

    public void OnPress() => image.Color = colorSettings.GetPressed;
    public void OnRelease() => image.Color = colorSettings.Normal;
    public void SetHasEntered(bool entered) => image.Color = entered ? colorSettings.GetHighlight : colorSettings.Normal;
    public void SetInteractable(bool interactable) => image.Color = interactable ? colorSettings.Normal : colorSettings.GetDisable;
}
