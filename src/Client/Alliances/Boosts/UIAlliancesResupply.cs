using Client.Widgets;

namespace Client.Alliances.Boosts;

/// <summary>Shell: buys supplies for the alliance.</summary>
public sealed class UIAlliancesResupply : AllianceSheet
{
    public static UIAlliancesResupply Create(Spot parent) =>
        CreateSheet(parent, new UIAlliancesResupply(), "Alliance/DONATE_TO_ALLIANCE_TEXT", "HandHeart");
}
