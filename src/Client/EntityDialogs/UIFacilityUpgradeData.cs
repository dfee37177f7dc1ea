/*
 * Holds one factory level as a selectable list row, and works out where that level stands against
 * the factory's current one.
 */
using Client.Interface.Lists;
using Simulation.Places;

namespace Client.EntityDialogs;

/// <summary>One level of a factory, as a row of a list.</summary>
public sealed class UIFacilityUpgradeData(
    FacilityUpgradeChangeLog data, FacilityData facilityData, int index, int level, string tooltipText, Func<int>? levelFunc) : ISelectable
{
    public enum UpgradeState { Previous, Current, Next, Upcoming }

    public FacilityUpgradeChangeLog Data { get; } = data;
    public FacilityData FacilityData { get; } = facilityData;
    public int Index { get; set; } = index;
    public int Level { get; } = level;
    public string TooltipText { get; } = tooltipText;
    public bool IsSelected { get; set; }

    /// <summary>
    /// The current level is asked for on each call, so a row can change state without being
    /// rebuilt. With the factory at 3, rows 2, 3, 4 and 5 are Previous, Current, Next and Upcoming.
    /// Without levelFunc the current level counts as -1, which makes level 1 Upcoming.
    /// </summary>
    public UpgradeState GetState() => (Level - (levelFunc?.Invoke() ?? -1)) switch
    {
        < 0 => UpgradeState.Previous,
        0 => UpgradeState.Current,
        1 => UpgradeState.Next,
        _ => UpgradeState.Upcoming,
    };
}
