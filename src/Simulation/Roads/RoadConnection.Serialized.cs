/*
 * Stores a place on a road as just the road's ID and the milepost; RoadConnection.Create looks the
 * road up and works out the other positions again.
 */
namespace Simulation.Roads;

public sealed partial class RoadConnection
{
    public sealed class Serialized
    {
        public float Milepost;

        /// <summary>The road's identifier.</summary>
        public int Road;

        public Serialized() { }

        public Serialized(RoadConnection data)
        {
            Milepost = data.Milepost;
            Road = data.Road.ID;
        }

        public static Serialized From(RoadConnection connection) => new(connection);
    }
}
