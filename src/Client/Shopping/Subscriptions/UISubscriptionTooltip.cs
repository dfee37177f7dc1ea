/*
 * Provides the tooltip that explains a subscription. Create sets up the view with its text label,
 * and GetTooltipText picks the words by the product's content type and by whether the player holds
 * it.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Subscriptions;

/// <summary>The benefits of a subscription, in other words while the player has it.</summary>
public sealed class UISubscriptionTooltip : UIPointedTooltip
{
    public static UISubscriptionTooltip Create(Spot area)
    {
        var view = Create(area, new UISubscriptionTooltip(), out var column);
        view.TooltipText = UITooltipManager.AddText(column, TextStyle.Body);
        return view;
    }

    public static string GetTooltipText(Parameters.InAppProduct product)
    {
        var isHeld = IAPShop.IsSubscriptionActive(PlayerData.Client!, product);
        // A held product of type Drivers gets the ACTIVE text and one not held the plain text,
        // while Multiple reads the same either way. An unlisted content type gives null and so
        // ends as an empty string.
        var term = product.ContentType switch
        {
            "InfiniteFuel" => isHeld ? "General/FUEL_SUBSCRIPTION_TOOLTIP_ACTIVE" : "General/FUEL_SUBSCRIPTION_TOOLTIP",
            "Drivers" => isHeld ? "General/DRIVER_SUBSCRIPTION_ACTIVE_TOOLTIP_PARAM_0" : "General/DRIVER_SUBSCRIPTION_TOOLTIP_PARAM_0",
            "UnlimitedRequests" => isHeld ? "General/REQUEST_SUBSCRIPTION_ACTIVE_TOOLTIP" : "General/REQUEST_SUBSCRIPTION_TOOLTIP",
            "Multiple" => "General/SUBSCRIPTION_MONTHLY_SHORT_DESC",
            _ => null,
        };
        // The amount is passed with whichever term was chosen; with Drivers and an amount of 2,
        // the 2 becomes the text's first parameter.
        return term is null ? "" : Texts.Format(term, product.ContentAmount);
    }
}
