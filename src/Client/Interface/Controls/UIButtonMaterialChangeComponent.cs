/*
 * Swaps the material of one image for press, hover and disabled states, each only if its setting
 * allows it. Init must run first and applies the base material. The handlers all go through
 * SetMaterial, which remembers the current name.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Interface.Controls;

public sealed class UIButtonMaterialChangeComponent : Component
{
    private Image image = null!;
    private ButtonMaterialSetting materialSetting = null!;
    private MaterialNames currentState;

    public void Init(Image target, ButtonMaterialSetting setting)
    {
        (image, materialSetting) = (target, setting);
        SetMaterial(setting.BaseMaterial);
    }

    public void SetMaterial(MaterialNames name)
    {
        // Saves looking up a material that is already shown. An unset currentState is the enum's
        // zero value, so asking for that name first leaves the image as it is.
        if (name == currentState) return;
        (image.Material, currentState) = (AssetManager.Instance.Graphic.GetMaterial(name), name);
    }

    public void OnPress()
    {
        if (materialSetting.UsePress) SetMaterial(materialSetting.OnPressMaterial);
    }

    public void OnRelease()
    {
        // Tied to the same switch as the press: where presses change nothing, a release doesn't
        // replace the hover material either.
        if (materialSetting.UsePress) SetMaterial(materialSetting.BaseMaterial);
    }

    public void SetHasEntered(bool entered)
    {
        if (materialSetting.UseHover) SetMaterial(entered ? materialSetting.OnHoverMaterial : materialSetting.BaseMaterial);
    }

    public void SetInteractable(bool interactable)
    {
        if (materialSetting.UseDisable) SetMaterial(interactable ? materialSetting.BaseMaterial : materialSetting.OnDisableMaterial);
    }
}
