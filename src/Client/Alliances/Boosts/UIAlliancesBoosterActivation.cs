using Client.Widgets;

namespace Client.Alliances.Boosts;

/// <summary>Shell: pays for the start of a booster.</summary>
public sealed class UIAlliancesBoosterActivation : AllianceSheet
{
    public static UIAlliancesBoosterActivation Create(Spot parent) =>
        CreateSheet(parent, new UIAlliancesBoosterActivation(), "Alliance/BOOSTER_ACTIVATE_TITLE", "RocketLaunch");
}
