/*
 * Passes a counter's tooltip on to the provider for its resource type.
 */
using Client.Interface.Tooltips;
using Simulation.Catalog;

namespace Client.Hud.Counters;

/// <summary>The tooltip of a counter, by what it counts.</summary>
public sealed class ResourceTextProvider : TooltipTextProvider
{
    public ResourceTypeHolder resourceTypeHolder = null!;

    public override bool UpdateText => Author is { UpdateText: true };

    /// <summary>
    /// Chosen at first use and then kept, so a later change of the holder's type has no effect. A
    /// null isn't kept: for other types the switch runs again at each call.
    /// </summary>
    private TooltipTextProvider? Author => field ??= resourceTypeHolder.ResourceType switch
    {
        ResourceTypes.SoftCurrency => new SoftCurrencyTextProvider(),
        ResourceTypes.HardCurrency => new HardCurrencyTextProvider(),
        ResourceTypes.Fuel => new FuelResourceTextProvider(),
        ResourceTypes.Driver => new DriverCountTextProvider(),
        _ => null,
    };

    public override string ProvideText() => Author?.ProvideText().TrimEnd() ?? "";
}
