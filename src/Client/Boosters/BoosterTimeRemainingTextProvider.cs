/*
 * Builds the text about a subscription or a booster for a tooltip. Describe is static, so that
 * PlayerBoostTextProvider can use the same wording with sources of its own.
 */
using Client.Interface.Tooltips;
using Simulation.Boosters;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Boosters;

/// <summary>Describes the first that is set of a subscription, a booster and a subscription's booster.</summary>
public sealed class BoosterTimeRemainingTextProvider : TooltipTextProvider
{
    public Booster? Booster;
    public SubBooster? SubBooster;
    public IAPSubscriptionData? Subscription;

    public override bool UpdateText => true;

    public override string ProvideText() => Describe(Subscription?.GetText(), Booster ?? SubBooster);

    public static string Describe(string? subscription, Booster? booster)
    {
        if (PlayerData.Client is null) return "";
        // Only null passes on to the booster. A text found here ends in a line break, so more can
        // be appended.
        if (subscription is not null) return subscription + "\n";
        return booster is not null ? $"{booster.GetName()}\n{booster.GetDescription()}\n" : "";
    }
}
