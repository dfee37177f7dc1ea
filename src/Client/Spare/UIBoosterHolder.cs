/*
 * Lines up the player's boosters and the alliance's in one row. Create fixes which kinds appear
 * and in what order; the elements start hidden, and nothing shows until the owner calls
 * UpdateElements, which refreshes each in turn and lets it decide on its own visibility.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Alliances.Boosts;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Spare;

/// <summary>A plain row of the boosters that run, for paper. Its owner says when it looks again.</summary>
public sealed class UIBoosterHolder : Component
{
    public UIBoosterElement[] Boosters = [];
    public UIAllianceBoosterElement[] AllianceBoosters = [];

    public static UIBoosterHolder Create(Spot parent)
    {
        var row = Part.Row(parent, "boosters", 10).High(40);
        // A value added to AllianceBoosterType gets its element here by itself, whereas a new
        // CustomType needs its own line.
        return row.Object.Add(new UIBoosterHolder
        {
            Boosters =
            [
                UIBoosterElement.Create(row, CustomType.ExtraDrivers, "Drivers", "+{0}"),
                UIBoosterElement.Create(row, CustomType.InfiniteRequestGeneration, "UnlimitedRequests"),
                UIBoosterElement.Create(row, CustomType.IncreasedRequestRewards, "DoubleRewards"),
                UIBoosterElement.Create(row, CustomType.BoostNotes),
                UIBoosterElement.Create(row, CustomType.BoostAllRoads),
                UIBoosterElement.Create(row, CustomType.InfinityFuel, "InfiniteFuel"),
            ],
            AllianceBoosters = [.. Enum.GetValues<AllianceBoosterType>().Select(type => UIAllianceBoosterElement.Create(row, type))],
        });
    }

    /// <summary>
    /// Returns the first match, or null for a kind that the row does not hold.
    /// </summary>
    public UIBoosterElement? GetBoosterByType(CustomType type) => Array.Find(Boosters, element => element.Type == type);

    public void UpdateElements()
    {
        foreach (var element in Boosters) element.Refresh();
        foreach (var element in AllianceBoosters) element.Refresh();
    }
}
