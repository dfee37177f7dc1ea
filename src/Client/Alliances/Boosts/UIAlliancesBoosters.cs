using Client.Widgets;

namespace Client.Alliances.Boosts;

/// <summary>Shell: the page of the alliance's boosters.</summary>
public sealed class UIAlliancesBoosters : AlliancePage
{
    public static UIAlliancesBoosters Create(Spot parent) => CreatePage(parent, new UIAlliancesBoosters());
}
