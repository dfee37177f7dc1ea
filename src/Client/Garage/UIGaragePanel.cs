using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Garage;

/// <summary>Shell: the garage's grid with its tabs. The keys of its foot, and what it does when it opens and closes, are still to come.</summary>
public sealed partial class UIGaragePanel : UIDialog<UIGaragePanel>
{
    public UILoopListViewVehicleGrid LoopList = null!;
    public TabBar TabController = null!;
    [Optional] public Button? RefuelButton, UpgradeBtn;

    public void UpdateButtons() { }
    public void ShowSelector() { }
}
