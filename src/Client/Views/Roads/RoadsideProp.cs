using System.Globalization;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Something beside a road that says how fast one may drive there.</summary>
public sealed class RoadsideProp : Component
{
    [Optional] public Label? PropText;

    public void UpdateProp(RoadData road) => PropText?.Text = road.LevelInfo.maxSpeed.ToString("F0", CultureInfo.InvariantCulture);
}
