/*
 * Holds a replaceable presenter for each subject of the model, and all begin as the same silent
 * Nobody. The initializers run first, from top to bottom; then the static constructor notes what
 * each property holds and hands Statics.AtEnd an action that puts those values back. Nobody
 * outside can set a presenter before that, so the noted values are the silent ones.
 */
using Engine.Running;
using Simulation.Alliances;
using Simulation.Boosters;
using Simulation.Chat;
using Simulation.Contracts;
using Simulation.DailyRewards;
using Simulation.Events;
using Simulation.Goals;
using Simulation.Harbour;
using Simulation.Inventories;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Rewards;
using Simulation.Roads;
using Simulation.Shopping;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Simulation;

/// <summary>
/// Through these the model tells what happened to whoever shows it. It says so on both ends; only the player's window
/// sets presenters of its own, everywhere else nobody listens.
/// </summary>
public static class Presenters
{
    /// <summary>
    /// Has to stand above the properties: static initializers run in the order they are written, so
    /// a property placed before it would start as null.
    /// </summary>
    private static readonly Silence Nobody = new();

    static Presenters()
    {
        // Reflection finds the public properties, so a new public one with a setter is put back at
        // the end without another line here. The object is null because they are static.
        var silent = typeof(Presenters).GetProperties().Where(presenter => presenter.CanWrite)
            .ToDictionary(presenter => presenter, presenter => presenter.GetValue(null));
        // The values are read before this, not inside the action: by then the properties could
        // hold the window's presenters.
        Statics.AtEnd(() =>
        {
            foreach (var (presenter, nobody) in silent) presenter.SetValue(null, nobody);
        });
    }

    public static IEntityPresenter Entities { get; set; } = Nobody;
    public static IClockPresenter Clock { get; set; } = Nobody;
    public static IRoadPresenter Roads { get; set; } = Nobody;
    public static IVehiclePresenter Vehicles { get; set; } = Nobody;
    public static IRoutePresenter Routes { get; set; } = Nobody;
    public static ICityPresenter Cities { get; set; } = Nobody;
    public static IBuildingPresenter Buildings { get; set; } = Nobody;
    public static IHarbourPresenter Harbour { get; set; } = Nobody;
    public static IPlayerPresenter Players { get; set; } = Nobody;
    public static IAccountPresenter Account { get; set; } = Nobody;
    public static IOrderPresenter Orders { get; set; } = Nobody;
    public static IRewardPresenter Rewards { get; set; } = Nobody;
    public static ISoundPresenter Sounds { get; set; } = Nobody;
    public static IAnalyticsPresenter Analytics { get; set; } = Nobody;
    public static ISupportPresenter Support { get; set; } = Nobody;
    public static IBoosterPresenter Boosters { get; set; } = Nobody;
    public static IInventoryPresenter Inventory { get; set; } = Nobody;
    public static IShopPresenter Shop { get; set; } = Nobody;
    public static IDailyRewardPresenter DailyRewards { get; set; } = Nobody;
    public static ISurveyPresenter Surveys { get; set; } = Nobody;
    public static IJobPresenter Jobs { get; set; } = Nobody;
    public static IContractPresenter Contracts { get; set; } = Nobody;
    public static ILiveEventPresenter LiveEvents { get; set; } = Nobody;
    public static IAlliancePresenter Alliances { get; set; } = Nobody;
    public static IChatPresenter Chat { get; set; } = Nobody;

    /// <summary>
    /// Has no body, so the members of these interfaces need default ones, such as the false that
    /// ISupportPresenter answers. A member added without a default stops the build here.
    /// </summary>
    private sealed class Silence :
        IEntityPresenter, IClockPresenter, IRoadPresenter, IVehiclePresenter, IRoutePresenter, ICityPresenter, IBuildingPresenter,
        IHarbourPresenter, IPlayerPresenter, IAccountPresenter, IOrderPresenter, IRewardPresenter, ISoundPresenter, IAnalyticsPresenter,
        ISupportPresenter, IBoosterPresenter, IInventoryPresenter, IShopPresenter, IDailyRewardPresenter, ISurveyPresenter, IJobPresenter,
        IContractPresenter, ILiveEventPresenter, IAlliancePresenter, IChatPresenter;
}
