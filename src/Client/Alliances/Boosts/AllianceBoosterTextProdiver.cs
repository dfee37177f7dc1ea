/*
 * Composes the tooltip text for one kind of booster. ProvideText hands Type to the public
 * Describe, which looks up the matching booster of the client's alliance and passes it to the
 * generic overload. That one writes the name, then the description with the boosted amount and the
 * time left.
 */
using Client.Interface.Tooltips;
using Simulation.Alliances.Boosts;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Alliances.Boosts;

/// <summary>Says what a booster of the player's alliance does, and for how much longer.</summary>
public sealed class AllianceBoosterTextProdiver : TooltipTextProvider
{
    /// <summary>Set by the element that shows the booster.</summary>
    public AllianceBoosterType Type;

    /// <summary>
    /// The text holds the remaining time, which shrinks while the tooltip stands open.
    /// </summary>
    public override bool UpdateText => true;

    public override string ProvideText() => Describe(Type);

    public static string Describe(AllianceBoosterType type) => SandboxData.Client?.Player?.Alliance?.Boosters is not { } boosters ? "" : type switch
    {
        AllianceBoosterType.CityRequestGeneration => Describe(boosters.CityRequestGeneration),
        AllianceBoosterType.CityRequestRewards => Describe(boosters.CityRequestRewards),
        AllianceBoosterType.ExtraDrivers => Describe(boosters.ExtraDrivers),
        AllianceBoosterType.FuelDiscount => Describe(boosters.FuelDiscount),
        AllianceBoosterType.Road => Describe(boosters.Road),
        _ => "",
    };

    private static string Describe<TLevel>(AllianceBooster<TLevel> booster) where TLevel : AllianceBoosterLevelInfo
    {
        // The name and the description both come from the level, so a booster without one has
        // nothing to describe.
        if (booster.LevelInfo is not { } level) return "";
        var remaining = (booster.End - Timekeeper.CurrentPhysicsStamp).ToStringLocalizedReadableShortPartial();
        var name = Texts.Format(level.BaseInfo.NameLocalization, "").Trim();
        return $"{name}\n\n{Texts.Format(level.BaseInfo.DescriptionLocalization, level.GetBoostedParameterAmount(), remaining).Trim()}\n";
    }
}
