using Engine.Running;
using Simulation.Events;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Rewards;
using Simulation.Roads;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Simulation;

/// <summary>
/// Through these the model tells what happened to whoever shows it. It says so on both ends; only the player's window
/// sets presenters of its own, everywhere else nobody listens. A feature adds its own in a file beside this one.
/// </summary>
public static partial class Presenters
{
    static Presenters()
    {
        var silent = typeof(Presenters).GetProperties().Where(presenter => presenter.CanWrite)
            .ToDictionary(presenter => presenter, presenter => presenter.GetValue(null));
        Statics.AtEnd(() =>
        {
            foreach (var (presenter, nobody) in silent) presenter.SetValue(null, nobody);
        });
    }

    // No field of this class: its files are initialised in no known order.
    private static Silence Nobody => Silence.Only;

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

    private sealed partial class Silence :
        IEntityPresenter, IClockPresenter, IRoadPresenter, IVehiclePresenter, IRoutePresenter,
        ICityPresenter, IBuildingPresenter, IHarbourPresenter, IPlayerPresenter, IAccountPresenter, IOrderPresenter, IRewardPresenter,
        ISoundPresenter, IAnalyticsPresenter, ISupportPresenter
    {
        public static readonly Silence Only = new();
    }
}
