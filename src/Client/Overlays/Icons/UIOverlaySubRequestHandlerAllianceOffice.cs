/*
 * Holds the row of request bubbles over the alliance office. Create builds the template bubble
 * before the row that carries it, and the inherited handler binds bubbles to requests. Refresh
 * binds again before it redraws, so a changed list of requests shows too.
 */
using Client.Overlays.Elements;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubRequestHandlerAllianceOffice : UIOverlaySubRequestHandler<UIOverlayAllianceOffice, UIOverlaySubRequestAllianceOffice>
{
    public UIOverlaySubRequestAllianceOffice RequestAllianceOfficeTemplate = null!;

    protected override UIOverlaySubRequestAllianceOffice Template => RequestAllianceOfficeTemplate;

    public static UIOverlaySubRequestHandlerAllianceOffice Create(Spot parent)
    {
        var template = BuildTemplate(UIOverlaySubRequestAllianceOffice.Create);
        return CreateRow(parent, new UIOverlaySubRequestHandlerAllianceOffice { RequestAllianceOfficeTemplate = template }, "requests");
    }

    /// <summary>Its requests come and go with the work.</summary>
    public override void Refresh() => RefreshRequests();
}
