using Client.Widgets;

namespace Client.Alliances.Projects;

/// <summary>Shell: the page of the week's project.</summary>
public sealed class UIAlliancesProject : AlliancePage
{
    public void ConfirmPersonalReward(int index) { }
    public void ConfirmTierReward(int index) { }

    public static UIAlliancesProject Create(Spot parent) => CreatePage(parent, new UIAlliancesProject());
}
