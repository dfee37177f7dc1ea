using Simulation.Boosters;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Interface.Tooltips.Providers;

/// <summary>Describes the first that is set of a subscription, a booster and a subscription's booster.</summary>
public sealed class BoosterTimeRemainingTextProvider : TooltipTextProvider
{
    public Booster? Booster;
    public SubBooster? SubBooster;
    public IAPSubscriptionData? Subscription;

    public override bool UpdateText => true;

    public override string ProvideText()
    {
        if (PlayerData.Client is null) return "";
        if (Subscription is not null) return Subscription.GetText() + "\n";
        return (Booster ?? SubBooster) is { } booster ? $"{booster.GetName()}\n{booster.GetDescription()}\n" : "";
    }
}
