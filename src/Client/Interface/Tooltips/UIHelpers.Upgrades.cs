/*
 * Describes a facility upgrade from its change log, as icons, as new values and as attribute
 * names. The three methods test the same five flags in the same order, so the first icon, value
 * and name belong together, and so on. A new attribute has to go into all three at the same place.
 * When nothing changes there are no icons, and both texts are the same fixed word.
 */
using System.Text;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Interface.Tooltips;

/// <content>What a facility's next level changes, in words and as a picture.</content>
public static partial class UIHelpers
{
    /// <summary>
    /// Returned as it stands, without translation, so a caller can compare with it but never gets
    /// an empty text.
    /// </summary>
    private const string NoChange = "EMPTY";

    /// <summary>
    /// Takes the first changed attribute in the fixed order; null if nothing changes.
    /// </summary>
    public static Sprite? GetUpgradeIcon(FacilityUpgradeChangeLog log) => GetUpgradeIcons(log).FirstOrDefault();

    /// <summary>One for each attribute that changes.</summary>
    public static IEnumerable<Sprite?> GetUpgradeIcons(FacilityUpgradeChangeLog log)
    {
        // As this is an iterator, the parameters and the flags are read only when the caller
        // enumerates.
        var looks = ObjectParams.Current;
        if (log.LoadingSpeedMultiplierChanged) yield return looks.AttributeIconLoadSpeed;
        if (log.AdditionalPlatformsChanged) yield return looks.AttributeIconAdditionalPlatform;
        if (log.CapacityIncreaseChanged) yield return looks.AttributeIconCapacity;
        if (log.AutoSupplyDiscountPercentageChanged) yield return looks.AttributeIconAutoSupplyDiscount;
        if (log.MovableChanged) yield return looks.AttributeIconMovable;
    }

    /// <summary>A line with the new value of each attribute that changes.</summary>
    public static string GetUpgradeValue(FacilityUpgradeChangeLog log, FacilityData data, int level)
    {
        var lines = new StringBuilder();
        if (log.LoadingSpeedMultiplierChanged)
            lines.AppendLine(Texts.Format("Utility/TIMES_VALUE_PARAM_0", log.LoadingSpeedMultiplier));
        // The log holds the increase, not the total: 2 platforms at this level and 1 additional
        // are written as 3.
        if (log.AdditionalPlatformsChanged) lines.AppendLine(LocalizationHelper.FormatInt(log.AdditionalPlatforms + data.GetPlatforms(level)));
        if (log.CapacityIncreaseChanged)
        {
            // The perk bonus is left out here because the next line applies it to the sum. With
            // 100 in store and an increase of 50 it works on 150; with the bonus already in the
            // 100 it would count twice.
            var capacity = log.CapacityIncrease + data.GetStorageCapacity(level, addPerkBonus: false);
            lines.AppendLine(LocalizationHelper.FormatInt(data.GetStorageCapWithPossiblePerkBonus(capacity)));
        }
        if (log.AutoSupplyDiscountPercentageChanged)
            lines.AppendLine(Texts.Format("Utility/MINUS_PERCENTAGE_VALUE_PARAM_0", log.AutoSupplyDiscountPercentage));
        // The flag says only that movability changes; MovableWithCoins decides between yes and no.
        if (log.MovableChanged) lines.AppendLine(Texts.Translate(log.MovableWithCoins ? "General/YES_TEXT" : "General/NO_TEXT"));
        // Each line ends with a line break, the last one too.
        return lines.Length > 0 ? lines.ToString() : NoChange;
    }

    /// <summary>A line with the name of each.</summary>
    public static string GetUpgradeTooltip(FacilityUpgradeChangeLog log)
    {
        var lines = new StringBuilder();
        if (log.LoadingSpeedMultiplierChanged) lines.AppendLine(Texts.Translate("General/TOOLTIP_ATTRIBUTE_LOAD_SPEED"));
        if (log.AdditionalPlatformsChanged) lines.AppendLine(Texts.Translate("General/TOOLTIP_ATTRIBUTE_PLATFORMS"));
        if (log.CapacityIncreaseChanged) lines.AppendLine(Texts.Translate("General/TOOLTIP_ATTRIBUTE_CAPACITY"));
        if (log.AutoSupplyDiscountPercentageChanged) lines.AppendLine(Texts.Translate("General/TOOLTIP_ATTRIBUTE_AUTO-SUPPLY"));
        if (log.MovableChanged) lines.AppendLine(Texts.Translate("General/TOOLTIP_ATTRIBUTE_MOVABLE"));
        // The same word as in GetUpgradeValue, so both texts agree when nothing changes.
        return lines.Length > 0 ? lines.ToString() : NoChange;
    }
}
