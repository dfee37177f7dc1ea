/*
 * Holds the row of the ruin's request bubbles and joins it with the price element, so that either
 * of them can keep the shared context active while the ruin is unlocked.
 */
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Icons;

public sealed class UIOverlaySubRequestHandlerEntityContainer
    : UIOverlaySubRequestHandler<UIOverlayEntityContainer, UIOverlaySubRequestEntityContainer>
{
    public UIOverlaySubPriceEntityContainer Price = null!;
    public UIOverlaySubRequestEntityContainer RequestEntityContainerTemplate = null!;

    protected override UIOverlaySubRequestEntityContainer Template => RequestEntityContainerTemplate;

    public static UIOverlaySubRequestHandlerEntityContainer Create(Spot parent, UIOverlaySubPriceEntityContainer price)
    {
        var template = BuildTemplate(UIOverlaySubRequestEntityContainer.Create);
        var handler = new UIOverlaySubRequestHandlerEntityContainer { Price = price, RequestEntityContainerTemplate = template };
        return CreateRow(parent, handler, "requests");
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        // Checked first, because its ContextActive is read below and must belong to the same data.
        Price.CheckElementVisibility(data);
        base.CheckElementVisibility(data);
        // With no active request but an active price the result is true; on a ruin still locked by
        // level it is false in either case.
        ContextActive = (ContextActive || Price.ContextActive) && Overlay.IsUnlockedByLevel;
    }
}
