using Client.Interface.Dialogs;

namespace Client.DailyRewards;

/// <summary>Shell: the tracks of daily rewards.</summary>
public sealed partial class UIDailyRewardsPanel : UIDialog<UIDailyRewardsPanel>
{
    public void OpenFromHUD() { }
}
