/*
 * Dresses a button from a catalog design and passes its input on to up to four effect components.
 * Create only builds the parts and notes the design and icon; Init then loads both through
 * LoadButton and LoadIcon. LoadButton turns on the effects that the design asks for and sets a
 * fixed colour, sprite or material where it asks for none. After that, each input override calls
 * its base first and then the effects in use.
 */
using Client.Interface.Controls;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Catalog.Designs;

namespace Client.Spare;

/// <summary>A button whose look is a design of the catalog: up to four effects, each a component of its own.</summary>
public sealed class UIQuadButton : CustomButton
{
    public Image visual = null!;
    [Optional] public Label? label;
    [Optional] public Image? icon;
    public bool useIcon;
    public IconNames iconName;
    public MaterialNames iconMaterialName;
    public ButtonDesign designTemplate = ButtonDesign.Default;
    public bool useScale, useColorChange, useTextureSwap, useMaterialChange;
    [Optional] public UIButtonScaleComponent? buttonScaleComponent;
    [Optional] public UIButtonColorChangeComponent? colorChangeComponent;
    [Optional] public UIButtonTextureChangeComponent? textureChangeComponent;
    [Optional] public UIButtonMaterialChangeComponent? materialChangeComponent;

    private static GraphicAssetManager Graphics => AssetManager.Instance.Graphic;

    /// <summary>
    /// This getter and the three below give an effect only while its flag is set, so a component
    /// that is assigned but switched off is passed over by the ?. calls.
    /// </summary>
    private UIButtonScaleComponent? Scaling => useScale ? buttonScaleComponent : null;
    private UIButtonColorChangeComponent? Coloring => useColorChange ? colorChangeComponent : null;
    private UIButtonTextureChangeComponent? Swapping => useTextureSwap ? textureChangeComponent : null;
    private UIButtonMaterialChangeComponent? Coating => useMaterialChange ? materialChangeComponent : null;

    public static UIQuadButton Create(Spot parent, ButtonDesign design, IconNames icon)
    {
        var face = Part.Add<Image>(parent, "design key");
        var button = new UIQuadButton { visual = face, designTemplate = design, canvasGroup = face.Object.Add<UiGroup>() };
        (button.useIcon, button.iconName) = (true, icon);
        button.icon = Part.Add<Image>(face, "icon").Filling(8, 8, 6, 12);
        button.icon.KeepsAspect = true;
        return face.Object.Add(button);
    }

    public override void Init()
    {
        base.Init();
        if (IsAssigned(visual, "Visual")) LoadButton();
        // The flag is tested first, so a button without an icon never has its icon checked.
        // LoadIcon relies on this check, as it uses the icon without one of its own.
        if (!useIcon || !IsAssigned(icon, "Icon")) return;
        LoadIcon();
        icon!.Object.SetActive(true);
    }

    public void LoadButton()
    {
        var designs = Graphics.ButtonDesigns;
        // A design that the catalog does not yield leaves the look and the effects as they were.
        if (designs.LoadDesign(designTemplate) is not { } design) return;

        if (design.UseButtonScaling) Use(ref buttonScaleComponent, out useScale).Init(designs.ButtonScaleSetting);

        var colors = designs.LoadColor(design.Color);
        // Three cases: a single colour is painted once and needs no effect, several colours get
        // the colour effect, and no colour set leaves the visual's own colour.
        if (colors is { UseOnlyOneColor: true }) visual.Color = colors.Normal;
        else if (colors is not null) Use(ref colorChangeComponent, out useColorChange).Init(visual, colors);

        // The effect is given the base texture together with its settings; without a swap the same
        // texture is set directly.
        if (design.UseSpriteSwap) Use(ref textureChangeComponent, out useTextureSwap).Init(visual, design.BaseTexture, design.TextureSetting);
        else visual.Sprite = Graphics.GetSpriteTexture(design.BaseTexture);

        if (design.MaterialSetting.UseMaterialChange) Use(ref materialChangeComponent, out useMaterialChange).Init(visual, design.MaterialSetting);
        else visual.Material = Graphics.GetMaterial(design.MaterialSetting.BaseMaterial);
    }

    public void LoadIcon() => (icon!.Sprite, icon.Material) = (Graphics.GetIcon(iconName), Graphics.GetMaterial(iconMaterialName));

    /// <summary>
    /// Scaling is left out: it has no part in how a disabled button looks.
    /// </summary>
    public override void SetInteractable(bool interactable)
    {
        base.SetInteractable(interactable);
        Coloring?.SetInteractable(interactable);
        Swapping?.SetInteractable(interactable);
        Coating?.SetInteractable(interactable);
    }

    public override void SetHasEntered(bool entered)
    {
        base.SetHasEntered(entered);
        // While the button is disabled only the base learns that the pointer came or went.
        if (!isInteractable) return;
        Scaling?.SetHasEntered(entered);
        Coloring?.SetHasEntered(entered);
        Swapping?.SetHasEntered(entered);
        Coating?.SetHasEntered(entered);
    }

    public override void OnPress()
    {
        base.OnPress();
        Scaling?.OnPress();
        Coloring?.OnPress();
        Swapping?.OnPress();
        Coating?.OnPress();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        Scaling?.OnRelease();
        Coloring?.OnRelease();
        Swapping?.OnRelease();
        Coating?.OnRelease();
    }

    /// <summary>
    /// Switches an effect on and returns it for its Init. An assigned component is kept; otherwise
    /// one is taken from the object or added, and stored through the ref so that the next call
    /// finds it.
    /// </summary>
    private T Use<T>(ref T? effect, out bool isUsed) where T : Component, new()
    {
        isUsed = true;
        return effect ??= Object.GetOrAdd<T>();
    }
}
