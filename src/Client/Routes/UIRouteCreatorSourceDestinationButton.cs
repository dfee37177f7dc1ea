using Client.Widgets;
using Engine.Scenes;
using Simulation.Model.Entities;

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

    public void SetData(SandboxDataChildFacility data, Action onTap)
    {
        LocationButton.Clicked.Clear();
        LocationButton.Clicked.Add(onTap);
        LocationButton.Text = data.GetLocalizedName();
    }
}
