using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Shell: the icons of what a warehouse holds.</summary>
public sealed class UIOverlaySubExportMiniHandlerWarehouse : UIOverlaySubElement<UIOverlayWarehouse>
{
    public static UIOverlaySubExportMiniHandlerWarehouse Create(Spot parent) => Part.Add<UIOverlaySubExportMiniHandlerWarehouse>(parent, "exports");

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) { }
    public void RefreshExports(UIOverlayElementVisibilityData? selection) { }
}
