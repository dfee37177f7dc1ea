using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Sounds;
using Engine.Scenes;
using Simulation.Sounds;
using Simulation.Vehicles;

namespace Client.Routes.Tooltips;

/// <summary>The bin of a route. It acts on the press itself: the first offers what to remove, the second removes this route.</summary>
public sealed class UIRemoveRouteTooltipTarget : ConfirmElement
{
    [NotAuthored] public RemoveRouteDataProvider? DataProvider { get; set; }

    public void SetElement(Action? elementTapped, RemoveRouteDataProvider? dataProvider)
    {
        SetElement(elementTapped, localizationKey: "");
        DataProvider = dataProvider;
    }

    public override void DoShow()
    {
        if (FirstTapDone)
        {
            Confirm();
            return;
        }

        UITooltipManager.ShowRemoveRouteTooltip(DataProvider, this, IsWorld);
        // a resting mouse opens nothing, and so arms nothing
        FirstTapDone = UITooltipManager.IsOpenAt(this);
        if (FirstTapDone) AudioManager.Current?.PlayOneShot(UIAudioTypes.Tap);
    }

    public sealed class RemoveRouteDataProvider(UIRouteData row)
    {
        public RouteData? Route { get; } = row.Data;
    }
}
