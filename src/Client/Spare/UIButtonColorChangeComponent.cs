/*
 * Tints an image by pointer state with colours from an asset. Init must come first, since the
 * other methods use its image and settings. No state is remembered: the last call decides, and
 * leaving and releasing both return to Normal.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog.Designs;

namespace Client.Spare;

public sealed class UIButtonColorChangeComponent : Component
{
    private Image _image = null!;
    private InteractableUIColorAsset _colorSettings = null!;

    public void Init(Image image, InteractableUIColorAsset settings)
    {
        (_image, _colorSettings) = (image, settings);
        OnRelease();
    }

    public void OnPress() => _image.Color = _colorSettings.GetPressed;
    public void OnRelease() => _image.Color = _colorSettings.Normal;
    public void SetHasEntered(bool entered) => _image.Color = entered ? _colorSettings.GetHighlight : _colorSettings.Normal;
    public void SetInteractable(bool interactable) => _image.Color = interactable ? _colorSettings.Normal : _colorSettings.GetDisable;
}
