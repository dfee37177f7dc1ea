using Client.Interface.Controls;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Hud.Icons;

/// <summary>The common part of all keys of the HUD: they grow under the pointer, shrink and darken when pressed, and carry a red mark.</summary>
public abstract class HUDButton : CustomButton
{
    public Key Key = null!;
    public Badge Badge = null!;
    [Optional] public UIButtonScaleComponent? buttonScaleComponent;

    private InteractableUIColorAsset? _colors;

    protected static InteractableUIDesigns Designs => AssetManager.Instance.Graphic.ButtonDesigns;

    public override void SetHasEntered(bool entered)
    {
        base.SetHasEntered(entered);
        buttonScaleComponent?.SetHasEntered(entered);
    }

    public override void OnPress()
    {
        base.OnPress();
        buttonScaleComponent?.OnPress();
        if (_colors is not null) Key.Sign.Color = _colors.GetPressed;
    }

    public override void OnRelease()
    {
        buttonScaleComponent?.OnRelease();
        if (_colors is not null) Key.Sign.Color = _colors.Normal;
        base.OnRelease();
    }

    public override void SetInteractable(bool interactable)
    {
        // A key without clicks won't hear the pointer leave.
        if (!interactable && hasEntered) SetHasEntered(false);
        base.SetInteractable(interactable);
    }

    /// <summary>Called while a screen is laid out.</summary>
    protected static T Dress<T>(Key key, T button, Action action) where T : HUDButton
    {
        (button.Key, button.Badge) = (key, Badge.Create(key));
        button.OnClick.Bind(action);
        return Wear(key.Button, button);
    }

    protected void LoadLook(InteractableUIColorTypes colors = InteractableUIColorTypes.HUDIconButton, bool useScale = true)
    {
        _colors = Designs.LoadColor(colors);
        Key.Sign.Color = _colors?.Normal ?? Color.White;
        if (useScale) (buttonScaleComponent ??= Object.Add<UIButtonScaleComponent>()).Init(Designs.ButtonScaleSetting);
    }

    protected void ShowIcon(IconNames icon) => Key.ShowSign(Designs.GetIcon(icon));
}
