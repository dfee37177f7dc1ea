using Client.Flows;
using Client.Placement;
using Client.Placement.Products;
using Client.Placement.Roads;
using Client.Samples;
using Client.Shopping;
using Player.Piloting;

namespace Player.Clicking;

/// <summary>All that a player does with the build menu and its tools.</summary>
public static class BuildingDeeds
{
    private const int Middle = 2;

    public static bool CanConfirm => UIManager.IsPlacementActive && UIPlacementPanel.Instance.ConfirmButton.Button.Interactable;

    public static void OpenPageOf(this Pilot pilot, BuildProduct product)
    {
        if (BackButtonManager.Instance.Top is not UIGameShop)
        {
            pilot.CloseEverything();
            pilot.Click("BuildIcon");
        }

        pilot.Click($"{product.Type}Tab");
        if (product is FacilityBuildProduct { FacilityTier: { } tier }) pilot.Click($"tierButtons[{tier[^1] - '1'}]");
    }

    public static void Choose(this Pilot pilot, BuildProduct product)
    {
        pilot.OpenPageOf(product);
        pilot.Click($"UIGameShop > {product.Name}");
    }

    /// <summary>Up to the key that pays: its ends are clicked, and its middle is pulled aside if the plan bends.</summary>
    public static void Draw(this Pilot pilot, RoadPlan plan)
    {
        var knots = plan.Draft.Spline.Knots;
        pilot.Choose(new RoadBuildProduct());
        pilot.ClickGround(knots[0]);
        pilot.ClickGround(knots[^1]);
        if (plan.Draft.MovedMiddlePoint && RoadBuildNodeTappingScript.Instance.Draft is { } drawn)
            pilot.DragGround(drawn.Spline.Knots[Middle], knots[Middle]);
    }
}
