/*
 * Carries the state from which RoadData.Create builds a road, taken either from an existing road
 * or from a request for a new one.
 */
using Simulation.Model.Entities;
using Simulation.Protocol.Payloads.Traffic;

namespace Simulation.Roads;

public sealed partial class RoadData
{
    public sealed class Serialized : SerializedSandboxDataChildEntity
    {
        public bool IsSelectable = true;
        public bool IsVisible = true;
        public Timestamp SpeedBoosterEnd;
        public Spline Spline = null!;
        public bool UseProps = true;
        public bool WorldOwned;

        public Serialized() { }

        public Serialized(RoadData data) : base(data)
        {
            // This flattens the live road too, and must precede reading the spline, which is
            // shared rather than copied.
            data.FlattenKnots();
            IsSelectable = data.IsSelectable;
            IsVisible = data.IsVisible;
            SpeedBoosterEnd = data.SpeedBoosterEnd;
            Spline = data.Spline;
            UseProps = data.UseProps;
            WorldOwned = data.WorldOwned;
        }

        /// <summary>
        /// A new road keeps the field defaults: visible, selectable, with props and not
        /// world-owned.
        /// </summary>
        public Serialized(RoadCreationParam data) : base(data) => Spline = data.Spline;
    }
}
