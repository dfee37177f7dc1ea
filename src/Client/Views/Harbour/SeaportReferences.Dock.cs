using Engine.Scenes;

namespace Client.Views.Harbour;

public sealed partial class SeaportReferences
{
    /// <summary>A place for one ship.</summary>
    /// <param name="point">Where it lies.</param>
    /// <param name="path">Its ways to the sea.</param>
    /// <param name="parkingSpots">The places of the vehicles that serve it.</param>
    public sealed class Dock(SceneObject point, ShipPath[] path, SceneObject[] parkingSpots)
    {
        private int _rollingIndex;

        public SceneObject Point => point;
        public ShipPath[] Path => path;
        public SceneObject[] ParkingSpots => parkingSpots;

        internal SceneObject GetNextSpot()
        {
            _rollingIndex = (_rollingIndex + 1) % parkingSpots.Length;
            return parkingSpots[_rollingIndex];
        }
    }
}
