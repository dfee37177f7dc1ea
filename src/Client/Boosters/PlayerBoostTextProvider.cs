/*
 * Writes the tooltip of a disc from the sources that its DataProvider holds. Alliance boosters and
 * drivers have texts of their own; the rest use BoosterTimeRemainingTextProvider, where a
 * subscription goes before a booster.
 */
using Client.Alliances.Boosts;
using Client.Hud.Counters;
using Client.Interface.Tooltips;
using Simulation.Boosters;

namespace Client.Boosters;

/// <summary>Says what the booster of a disc does, and for how much longer.</summary>
public sealed class PlayerBoostTextProvider : TooltipTextProvider
{
    public PlayerBoost playerBoost = null!;

    public override bool UpdateText => true;

    public override string ProvideText()
    {
        var sources = playerBoost.DataProvider;
        var text = playerBoost switch
        {
            { IsAlliance: true } => AllianceBoosterTextProdiver.Describe(sources.GetAllianceBoosterTypeFromBoosterType()),
            { Type: BoosterType.ExtraDrivers } => DriverCountTextProvider.GetDriverCountText(),
            _ => BoosterTimeRemainingTextProvider.Describe(sources.LatestSubscription?.GetText(sources.IAPType), sources.LatestBooster ?? sources.LatestSubBooster),
        };
        if (playerBoost.Type == BoosterType.Notes) text += HardCurrencyTextProvider.DescribeWaiting();
        // Describe ends its text with a line break, which would leave an empty line at the bottom.
        return text.TrimEnd();
    }
}
