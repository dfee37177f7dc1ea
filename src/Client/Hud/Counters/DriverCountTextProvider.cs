/*
 * Builds the driver tooltip from up to three parts: how to get more drivers, those from a
 * subscription, and the extra ones with the boosters that give them. It stays empty without a
 * client player or without any driver offer in the shop.
 */
using System.Text;
using Client.Interface.Tooltips;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Hud.Counters;

/// <summary>How the company gets more drivers, and which it has on top of its own.</summary>
public sealed class DriverCountTextProvider : TooltipTextProvider
{
    public override bool UpdateText => true;

    public static string GetDriverCountText()
    {
        if (SandboxData.Client is null || PlayerData.Client is not { } player) return "";
        // The cast to a nullable makes Min return null for an empty list instead of throwing.
        if (IAPShop.GetExtraDriversPurchases().Min(static offer => (int?)offer.TargetValue) is not { } smallestOffer) return "";

        var text = new StringBuilder(DescribeNextDrivers(player, smallestOffer));
        if (player.SubscriptionDrivers > 0)
            text.Append($"\n{Texts.Format("General/DRIVER_SUBSCRIPTION_ACTIVE_TOOLTIP_PARAM_0", player.SubscriptionDrivers)}\n");
        if (player.ExtraDrivers <= 0) return text.ToString();

        text.Append($"\n{Texts.Format("General/TOOLTIP_DRIVER_LIMIT_TOTAL_DRIVERS_PARAMS_0", player.ExtraDrivers)}\n");
        foreach (var proxy in player.Boosters)
            if (proxy.Booster is Booster.Drivers booster) text.Append($"{booster.GetDescription()}\n");
        foreach (var proxy in player.SubBoosters)
            if (proxy.Booster is SubBooster.SubDrivers booster) text.Append($"{booster.GetDescription()}\n");
        return text.ToString();
    }

    public override string ProvideText() => GetDriverCountText();

    private static string DescribeNextDrivers(PlayerData player, int smallestOffer)
    {
        // Find takes the first match, so the levels must be in ascending order for this to name
        // the nearest one.
        if (Parameters.Current.PlayerLevelInfos.Find(level => level.DriverCount > player.DriverCount) is { } next)
            return Texts.Format("General/TOOLTIP_DRIVER_LIMIT_NEXT_NEW_DRIVERS_PARAMS_0", next.Level);

        // Even the smallest offer must fit under the cap: 5 offered, 90 own and 10 extra fit a cap
        // of 105, but not 104.
        var hasRoom = smallestOffer + player.DriverCount + player.ExtraDrivers <= Parameters.Current.MaxAllowedDrivers;
        var term = hasRoom ? "General/TOOLTIP_DRIVER_LIMIT_MAX_LEVEL_LIMIT_NOT_REACHED" : "General/TOOLTIP_DRIVER_LIMIT_MAX_LEVEL_LIMIT_REACHED";
        return Texts.Translate(term) + "\n";
    }
}
