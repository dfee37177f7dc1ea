using Client.Interface.Dialogs;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>Shell: the shop and the build menu.</summary>
public sealed partial class UIGameShop : UIDialog<UIGameShop>
{
    public void RefreshVisible() { }
    public string NavigationSource { get; set; } = "";

    public void NavigateTo(CardType type) { }
    public void NavigateToShop() { }
    public void Refresh() { }
    public int GetShopTagCount() => 0;
    public int GetBuildTagCount() => 0;
}
