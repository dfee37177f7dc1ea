/*
 * Plays a map drag whose overlay is switched off before the release, then expects the build menu
 * still to lead to the placement panel.
 */
using Client.Cameras;
using Client.Diagnostics.Checks;
using Engine.Pointing;

namespace Play.Tests.Placement;

public sealed class LostDragTests : PlayedTest
{
    [Test]
    public void BuildingStillBeginsAfterADragWhoseOverlayHasVanished()
    {
        var pilot = Start(company: 15);
        var pixel = pilot.Locate("@Merribrook > Icons[0]");
        pilot.Hold(pixel);
        var overlay = Pointer.FindHandler<IDragEnd>(Reach.FindHit(Pointer.Position))!;
        pilot.Hover(pixel + new Vector2(80, 0));
        Assert.That(CameraScript.Instance.IsDragging);
        // Done while the button is still down, so the drag ends with its handler inactive.
        overlay.SetActive(false);
        pilot.LetGo();

        pilot.Click("BuildIcon");
        pilot.Click("Farms and factories");
        pilot.Click("Tier 3");
        pilot.Click("Bakery");

        pilot.Sees("UIPlacementPanel");
    }
}
