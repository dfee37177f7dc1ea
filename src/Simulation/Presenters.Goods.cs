/*
 * Holds the presenters for boosters, inventory, shop, daily rewards and surveys. Each starts as
 * the shared Nobody, which can be assigned to them because this part of Silence takes on their
 * interfaces.
 */
using Simulation.Boosters;
using Simulation.DailyRewards;
using Simulation.Inventories;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Simulation;

public static partial class Presenters
{
    public static IBoosterPresenter Boosters { get; set; } = Nobody;
    public static IInventoryPresenter Inventory { get; set; } = Nobody;
    public static IShopPresenter Shop { get; set; } = Nobody;
    public static IDailyRewardPresenter DailyRewards { get; set; } = Nobody;
    public static ISurveyPresenter Surveys { get; set; } = Nobody;

    private sealed partial class Silence : IBoosterPresenter, IInventoryPresenter, IShopPresenter, IDailyRewardPresenter, ISurveyPresenter;
}
