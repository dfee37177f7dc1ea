using Client.Interface.Dialogs;
using Simulation.Places;

namespace Client.EntityDialogs;

/// <summary>Shell: the levels of a factory.</summary>
public sealed partial class UIFacilityUpgradeDialog : UIDialog<UIFacilityUpgradeDialog>
{
    public void OnInstantPurchaseTapped(FacilityData data, int cost) { }
    public void Open(FacilityData facility) { }
}
