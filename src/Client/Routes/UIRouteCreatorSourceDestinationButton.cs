using Client.Widgets;
using Engine.Scenes;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Client.Routes;

/// <summary>One of the places that could be an end of the route.</summary>
public sealed class UIRouteCreatorSourceDestinationButton : Component
{
    public Key LocationButton = null!;

    public static UIRouteCreatorSourceDestinationButton Create(Spot parent, string sign)
    {
        var key = Key.Create(parent, Tone.Blue, sign: sign);
        key.Caption.FontSize = TextStyle.Value.Size;
        return key.Object.Add(new UIRouteCreatorSourceDestinationButton { LocationButton = key });
    }

    /// <param name="data">The place.</param>
    /// <param name="hasTwin">Another one that is offered has its name: then the nearest town tells them apart.</param>
    /// <param name="onTap">Chooses it.</param>
    public void SetData(SandboxDataChildFacility data, bool hasTwin, Action onTap)
    {
        LocationButton.Clicked.Clear();
        LocationButton.Clicked.Add(onTap);
        LocationButton.Text = hasTwin ? $"{data.GetLocalizedName()} ({FindTown(data).GetLocalizedName()})" : data.GetLocalizedName();
    }

    private static CityData FindTown(SandboxDataChildFacility place) =>
        place.Sandbox.Cities.MinBy(town => Vector3.Distance(town.Position, place.Position))!;
}
