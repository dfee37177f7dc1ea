/*
 * Shows the subscription tooltip for the product in its DataProvider. The provider has to be set
 * from outside, and until then DoShow does nothing. Toggle switches the whole object on or off.
 */
using Client.Interface.Tooltips;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Shopping.Subscriptions;

/// <summary>Explains a subscription.</summary>
public sealed class UISubscriptionTooltipTarget : UITooltipTarget
{
    [NotAuthored] public SubscriptionDataProvider? DataProvider { get; set; }

    public void Toggle(bool state) => Object.SetActive(state);

    public override void DoShow()
    {
        if (DataProvider is not null) UITooltipManager.ShowSubscriptionTooltip(DataProvider, this, IsWorld);
    }

    public sealed record SubscriptionDataProvider(Parameters.InAppProduct IAPProduct);
}
