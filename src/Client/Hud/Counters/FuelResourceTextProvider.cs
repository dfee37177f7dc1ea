/*
 * Explains the fuel state in order of precedence: infinite fuel, then a full tank, and only then
 * the coming deliveries with amount and time left.
 */
using Client.Interface.Tooltips;
using Simulation.Boosters;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Timed;
using Simulation.Players;

namespace Client.Hud.Counters;

/// <summary>When more fuel comes, or why none is needed.</summary>
public sealed class FuelResourceTextProvider : TooltipTextProvider
{
    public override bool UpdateText => true;

    public override string ProvideText()
    {
        if (PlayerData.Client is not { } player) return "";
        // Checked before the tank's level, so infinite fuel is explained even when the tank is
        // full. Without a fuel booster the subscription text is used.
        if (player.HasInfiniteFuel)
            return player.Boosters.Find(static proxy => proxy.Booster is Booster.Fuel)?.Booster!.GetDescription()
                ?? Texts.Translate("General/FUEL_SUBSCRIPTION_TOOLTIP_ACTIVE");
        if (player.Fuel >= player.FuelCapacity) return Texts.Translate("General/TOOLTIP_FUEL_RESOURCE_IS_FULL");

        // Without a sandbox the list is empty, and only the general text about the tank remains.
        var deliveries = SandboxData.Client?.TimedEvents.OfType<FuelGenerationBaseTimedEvent>() ?? [];
        return string.Concat(deliveries.Select(Describe)) + Texts.Translate("General/TOOLTIP_FUEL_TANK");
    }

    private static string Describe(FuelGenerationBaseTimedEvent delivery) =>
        Texts.Format("General/FUEL_IN_PARAMS_0", delivery.GetFuelGenerationAmount, delivery.TimeToRunEvent().ToStringLocalizedReadable()) + "\n";
}
