/*
 * Points from the edge of the screen to a place and moves the camera there on a click.
 * InitIndicator must come first, as it sets the target, the position and the picture that the rest
 * relies on; SetStyle gives the background and size.
 */
using Client.Cameras;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Client.Overlays.Indicators;

/// <summary>A cargo's picture at the edge of the screen that points to a place beyond it. A click leads there.</summary>
public sealed partial class IndicatorElement : UIPointerElement
{
    private const string UpgradingIcon = "UpgradingIcon";

    public Image BackgroundImage = null!;
    public Image IconImage = null!;
    public Vector3 WorldPosition;

    private IndicatorManager.Style _style;
    private SandboxDataChildFacility? _target;

    /// <summary>Higher ones lie over lower ones.</summary>
    public int Priority { get; set; }

    public void InitIndicator(
        Parameters.TransportableInfo transportable, Vector3 worldPos, UiRect targetRectTransform, IndicatorManager.Style dataStyle,
        SandboxDataChildFacility target, HighlightSettings? settings)
    {
        (_target, _style, WorldPosition) = (target, dataStyle, worldPos);
        IsWorld = targetRectTransform.Canvas is { Root.IsWorld: true };
        Init(targetRectTransform, settings);
        // A cargo without a picture leaves the one that was there before.
        if (ObjectParams.Current.GetTransportableSprite(transportable.Type) is { } icon) IconImage.Sprite = icon;
    }

    public void SetStyle(IndicatorManager.StyleSetting style) =>
        (BackgroundImage.Sprite, BackgroundImage.Color, Get<UiRect>()!.SizeDelta) = (style.Background, style.Color, style.Size);

    public override void ActivateChildren(bool activate)
    {
        // Only facilities can show the hammer; a target of another kind, or none, fails the
        // pattern. The facility request style leaves it out even during an upgrade.
        var isUpgrading = _target is FacilityData { IsUpgrading: true } && _style != IndicatorManager.Style.RequestFacility;
        // Activation reaches each direct child, with the mark as the one exception that may stay
        // off.
        foreach (var child in Object.Children) child.SetActive(activate && (child.Name != UpgradingIcon || isUpgrading));
    }

    public void OnClick() => CameraScript.Current?.SetPosition(WorldPosition);
}
