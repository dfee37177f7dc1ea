/*
 * Shows the waiting passengers through the shared export icon. Create builds the icon with its
 * tile, and SetData binds it through the base class and then redraws it.
 */
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Model.Entities;
using static Simulation.LiveEvents.EventObjectiveTransportInfo;

namespace Client.Overlays.Icons;

/// <summary>The people who wait at a bus stop.</summary>
public sealed class UIOverlaySubPassangerExport : UIOverlaySubExport
{
    public override TargetType Type => TargetType.Facility;
    /// <summary>
    /// The count has no condition of its own and shows whenever the icon does.
    /// </summary>
    public override bool IsCountVisible => IsVisible;

    private protected override IconFilter Filter => IconFilter.Passengers;

    public static UIOverlaySubPassangerExport Create(Spot parent)
    {
        var icon = new UIOverlaySubPassangerExport();
        icon.Look = CreateTile(parent, icon);
        return icon;
    }

    public override void SetData(
        Parameters.TransportableInfo? data, SandboxDataChildFacility? facility, Func<int>? countFunc, Func<bool>? visibleFunc,
        Func<float>? fillFunc, SubTransportableClicked? onClicked)
    {
        base.SetData(data, facility, countFunc, visibleFunc, fillFunc, onClicked);
        // Has to follow the base call, so that the redraw reads the new binding.
        Refresh();
    }
}
