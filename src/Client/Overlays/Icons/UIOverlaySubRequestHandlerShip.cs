/*
 * Holds the row of a ship's request bubbles, built from one template, and offers them to the
 * tutorial.
 */
using Client.Overlays.Elements;
using Client.Widgets;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubRequestHandlerShip : UIOverlaySubRequestHandler<UIOverlayShip, UIOverlaySubRequestShip>
{
    public UIOverlaySubRequestShip RequestShipTemplate = null!;

    protected override UIOverlaySubRequestShip Template => RequestShipTemplate;
    /// <summary>
    /// A fixed name, so the key does not depend on which ship it is.
    /// </summary>
    protected override string TutorialKey => "SeaportRequest";

    public static UIOverlaySubRequestHandlerShip Create(Spot parent) =>
        CreateRow(parent, new UIOverlaySubRequestHandlerShip { RequestShipTemplate = BuildTemplate(UIOverlaySubRequestShip.Create) }, "requests");
}
