using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Shopping.Cards;

/// <summary>The kinds of cards in the shop. A card copies nothing of the player: it asks anew whenever it is drawn.</summary>
public static partial class UIGameCard
{
    /// <summary>Where the shop's purchases are reported to come from.</summary>
    private const string PurchaseSource = "Gameshop";

    private static PlayerData Player => PlayerData.Client!;
    private static SandboxData Sandbox => SandboxData.Client!;

    /// <summary>Lets a tooltip explain a booster. What is no booster gets no text.</summary>
    /// <returns>Whether there is something to explain.</returns>
    public static bool SetupTooltip(SceneObject target, CustomType type, Func<QelTimespan>? timespan, Func<string> value, bool isAdPurchase)
    {
        TooltipTextProvider.ProviderData? data = timespan is null ? null : type switch
        {
            CustomType.ExtraDrivers => new TooltipTextProvider.DriverPurchaseData(timespan, value(), isAdPurchase),
            CustomType.InfiniteRequestGeneration => new TooltipTextProvider.UnlimitedRequestData(timespan),
            CustomType.IncreasedRequestRewards => new TooltipTextProvider.DoubleRewardsData(timespan),
            CustomType.BoostAllRoads => new TooltipTextProvider.BoostAllRoadsData(timespan),
            _ => null,
        };
        if (data is null) return false;

        var provider = target.GetOrAdd<TooltipTextProvider.ProductTooltipTextProvider>();
        provider.SetTextProvider(data);
        target.Get<UITooltipTarget>()?.TextProvider = provider;
        return true;
    }

    private static string Say(string term, params object[] values) => Term.Of(term, values).Text;
    private static string Number(int value) => LocalizationHelper.FormatInt(value);
}
