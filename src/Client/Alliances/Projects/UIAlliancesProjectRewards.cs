using Client.Widgets;

namespace Client.Alliances.Projects;

/// <summary>Shell: what the week has brought.</summary>
public sealed class UIAlliancesProjectRewards : AllianceSheet
{
    public static UIAlliancesProjectRewards Create(Spot parent) =>
        CreateSheet(parent, new UIAlliancesProjectRewards(), "Alliance/PROJECT_REWARDS_TEXT", "Gift");
}
