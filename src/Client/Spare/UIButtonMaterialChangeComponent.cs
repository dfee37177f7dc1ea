/*
 * Swaps the material of an image as the pointer presses, enters or leaves, or as the control is
 * switched off. Init supplies image and settings and asks for the base material; the other methods
 * all pass through SetMaterial.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Spare;

public sealed class UIButtonMaterialChangeComponent : Component
{
    private Image _image = null!;
    private ButtonMaterialSetting _materialSetting = null!;
    private MaterialNames _currentState;

    public void Init(Image image, ButtonMaterialSetting setting)
    {
        (_image, _materialSetting) = (image, setting);
        SetMaterial(setting.BaseMaterial);
    }

    public void SetMaterial(MaterialNames name)
    {
        // A repeated name skips the lookup and the assignment, so _currentState must change only
        // together with the image.
        if (name == _currentState) return;
        (_image.Material, _currentState) = (AssetManager.Instance.Graphic.GetMaterial(name), name);
    }

    public void OnPress()
    {
        // OnRelease asks the same switch, so a setting without press leaves the present material
        // alone both ways.
        if (_materialSetting.UsePress) SetMaterial(_materialSetting.OnPressMaterial);
    }

    public void OnRelease()
    {
        if (_materialSetting.UsePress) SetMaterial(_materialSetting.BaseMaterial);
    }

    public void SetHasEntered(bool entered)
    {
        if (_materialSetting.UseHover) SetMaterial(entered ? _materialSetting.OnHoverMaterial : _materialSetting.BaseMaterial);
    }

    public void SetInteractable(bool interactable)
    {
        if (_materialSetting.UseDisable) SetMaterial(interactable ? _materialSetting.BaseMaterial : _materialSetting.OnDisableMaterial);
    }
}
