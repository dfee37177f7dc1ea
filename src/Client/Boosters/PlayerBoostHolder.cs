/*
 * Holds the row of booster discs and decides which of them show, and in what colours. Create makes
 * one disc for each type up front; UpdateBoosts then refreshes, shows or hides them, but neither
 * adds nor removes any. The static colour methods depend only on their arguments: alliance
 * boosters share one scheme, the others are looked up by type.
 */
using Client.Widgets;
using Simulation.Boosters;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Boosters;

/// <summary>The row of discs under the company's name: one for each kind of booster that runs.</summary>
public sealed class PlayerBoostHolder : SceneSingleton<PlayerBoostHolder>
{
    private static readonly Color DefaultColor = Color.White, AllianceColor = new(0.643f, 0.536f, 0.969f);
    private static readonly Color NeonAzureFill = new(0, 0.761f, 1), SolarAmberFill = new(1, 0.816f, 0), MossJadeFill = new(0.005f, 0.842f, 0.012f);
    private static readonly Color VolcanicRushFill = new(0.985f, 0.298f, 0), PlasmaPurpleFill = new(0.608f, 0.067f, 0.808f);
    private static readonly Color PumpkinBlazeGradient = new(0.985f, 0.408f, 0), LimeGoldGradient = new(0.743f, 0.819f, 0);
    private static readonly Color HoneyGlazeGradient = new(0.955f, 0.830f, 0.380f), ElectricOrchidGradient = new(0.953f, 0.471f, 1);

    public List<PlayerBoost> Boosts = [];

    public static PlayerBoostHolder Create(Spot parent)
    {
        var row = Part.Row(parent, "boosts", 8).Sized(520, PlayerBoost.Size);
        // Undefined is left out, so the row has no disc for it. The discs follow the order of the
        // enum's values.
        var types = Enum.GetValues<BoosterType>().Where(static type => type != BoosterType.Undefined);
        return row.Object.Add(new PlayerBoostHolder { Boosts = [.. types.Select(type => PlayerBoost.Create(row, type))] });
    }

    public static Color IconOutline(bool isAlliance) => isAlliance ? AllianceColor : DefaultColor;
    public static Color IconFill(bool isAlliance, BoosterType type) => isAlliance ? AllianceColor : FillFromBoosterType(type);
    /// <summary>
    /// An alliance icon has AllianceColor as its fill and white as its gradient, whatever its type.
    /// </summary>
    public static Color IconGradient(bool isAlliance, BoosterType type) => isAlliance ? DefaultColor : GradientFromBoosterType(type);

    public static Color FillFromBoosterType(BoosterType type) => type switch
    {
        BoosterType.ExtraDrivers or BoosterType.InfiniteRequestGeneration => NeonAzureFill,
        BoosterType.RequestRewards => SolarAmberFill,
        BoosterType.Notes => MossJadeFill,
        BoosterType.Roads => VolcanicRushFill,
        BoosterType.InfinityFuel => PlasmaPurpleFill,
        _ => Color.White,
    };

    /// <summary>
    /// ExtraDrivers and InfiniteRequestGeneration have a fill but no entry here, so their
    /// NeonAzureFill goes with a white gradient.
    /// </summary>
    public static Color GradientFromBoosterType(BoosterType type) => type switch
    {
        BoosterType.RequestRewards => PumpkinBlazeGradient,
        BoosterType.Notes => LimeGoldGradient,
        BoosterType.Roads => HoneyGlazeGradient,
        BoosterType.InfinityFuel => ElectricOrchidGradient,
        _ => DefaultColor,
    };

    public PlayerBoost? GetBoosterByType(CustomType type) => Boosts.Find(boost => boost.GetTypeAsCustomType() == type);

    public void UpdateBoosts()
    {
        foreach (var boost in Boosts)
        {
            // The data must be refreshed before the check reads them. A booster that has run out
            // is hidden even if its disc still waits for an icon.
            boost.RefreshData();
            if (boost.IsActiveCheck()) boost.Setup(isEffect: false);
            else boost.SetActive(false);
        }
    }
}
