using Client.Hud;
using Simulation.DailyRewards;

namespace Client.DailyRewards;

/// <summary>Lets the screens follow the tracks of daily rewards.</summary>
internal sealed partial class DailyRewardPresenter : IDailyRewardPresenter
{
    public void Checked()
    {
        ResourceUIHandler.Current?.DailyRewardsHUDElement.Refresh();
        ResourceUIHandler.Current?.UpdateShopBadge();
    }
}
