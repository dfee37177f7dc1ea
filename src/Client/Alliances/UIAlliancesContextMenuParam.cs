using Client.Interface.Tooltips;
using Engine.Interface;

namespace Client.Alliances;

/// <summary>The content of the alliances' menu. A key appears when it has an action.</summary>
public struct UIAlliancesContextMenuParam
{
    /// <summary>The tier of the project whose rewards are shown.</summary>
    public int Index;

    public UIPivot Pivot;
    public UiRect? Target;
    public string? MessageText;
    public string? MessageSubText;
    public string? GrayButtonText;
    public Action? GrayButtonAction;
    public string? GreenButtonText;
    public Action? GreenButtonAction;
    public string? BlueButtonText;
    public Action? BlueButtonAction;
    public string? YellowButtonText;
    public Action? YellowButtonAction;
    public string? RedButtonText;
    public Action? RedButtonAction;
    public bool ShowProjectAllianceRewards;
    public bool ShowProjectPlayerRewards;
    public bool ShowProjectTierRewards;
}
