using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubRequestHandlerFacility : UIOverlaySubRequestHandler<UIOverlayFacility, UIOverlaySubRequestFacility>
{
    public UIOverlaySubFacilityLevelUp LevelUp = null!;
    public UIOverlaySubRequestFacility RequestFacilityTemplate = null!;

    protected override UIOverlaySubRequestFacility Template => RequestFacilityTemplate;

    public static UIOverlaySubRequestHandlerFacility Create(Spot parent, UIOverlaySubFacilityLevelUp levelUp)
    {
        var template = BuildTemplate(UIOverlaySubRequestFacility.Create);
        return CreateRow(parent, new UIOverlaySubRequestHandlerFacility { LevelUp = levelUp, RequestFacilityTemplate = template }, "requests");
    }

    /// <summary>Its requests come and go with the work.</summary>
    public override void Refresh() => RefreshRequests();

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckElementVisibility(data);
        // the row itself stays away while it has nothing to show: it would only push the others up
        ContextActive |= LevelUp.ContextActive;
    }
}
