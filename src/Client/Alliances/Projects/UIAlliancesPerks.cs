using Client.Widgets;

namespace Client.Alliances.Projects;

/// <summary>Shell: the page of the alliance's perks.</summary>
public sealed class UIAlliancesPerks : AlliancePage
{
    public static UIAlliancesPerks Create(Spot parent) => CreatePage(parent, new UIAlliancesPerks());
}
