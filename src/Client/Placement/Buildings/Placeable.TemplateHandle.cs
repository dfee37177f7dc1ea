using Client.Views.Buildings;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Roads;

namespace Client.Placement.Buildings;

public sealed partial class Placeable
{
    /// <summary>The preview of a building.</summary>
    public sealed class TemplateHandle(params TemplateObject[] objects)
    {
        private static readonly Quaternion HalfTurn = Quaternion.AngleAxis(180, Vector3.Up);

        /// <summary>Makes something that goes along with it, and shows wherever it may stand.</summary>
        public Func<SceneObject, SceneObject>? EffectCreate { get; init; }

        /// <summary>Makes what shows around it, anew for each place.</summary>
        public Func<SceneObject, RoadConnection?, SceneObject[]>? EffectUpdate { get; private init; }

        public static TemplateHandle ForBusStop(SceneObject half) => new(
            new(half, Quaternion.Identity, static (road, look) => BusStop.SetLocalOffsetPos(BusStop.GetOffset(road), look, isPos: true)),
            new(half, HalfTurn, static (road, look) => BusStop.SetLocalOffsetPos(BusStop.GetOffset(road), look, isPos: false)));

        /// <summary>Makes a preview that faces its road, as the built one will.</summary>
        public static TemplateHandle ForGasStation(SceneObject station, float range) =>
            new(new TemplateObject(station, HalfTurn, static (road, look) => GasStation.SetPositionsLocal(GasStation.GetOffset(road), look)))
            {
                EffectUpdate = (parent, road) => ObjectParams.Current.GasStationRangeIndicator?.Load() is { } strip
                    ? GasStation.CreateRangeIndicators(strip, parent, road, range)
                    : [],
            };

        public void Spawn(SceneObject parent)
        {
            foreach (var piece in objects) piece.Spawn(parent);
        }

        public void UpdatePosition(RoadConnection? roadConnection)
        {
            foreach (var piece in objects) piece.UpdatePosition(roadConnection);
        }

        public void Clear()
        {
            foreach (var piece in objects) piece.Clear();
        }
    }
}
