/*
 * Gives the simulation a presenter for each kind of event through the static Presenters, by which
 * the model reaches its views. Calling it again replaces them all with new ones.
 */
using Client.Sounds;
using Simulation;

namespace Client.Views;

/// <summary>Lets the model be seen.</summary>
public static class WorldViews
{
    /// <summary>Before the first world is loaded.</summary>
    public static void Listen()
    {
        Presenters.Entities = new EntityPresenter();
        Presenters.Roads = new RoadPresenter();
        Presenters.Vehicles = new VehiclePresenter();
        Presenters.Routes = new RoutePresenter();
        Presenters.Cities = new CityPresenter();
        Presenters.Buildings = new BuildingPresenter();
        Presenters.Harbour = new HarbourPresenter();
        Presenters.Sounds = new SoundPresenter();
    }
}
