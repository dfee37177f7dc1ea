using Simulation.Model.Entities;

namespace Simulation.Vehicles;

public sealed partial class RouteData
{
    public sealed class Serialized : SerializedSandboxDataChild
    {
        /// <summary>Identifiers of nodes; the first one is the source, the last one the destination.</summary>
        public List<int> Path = [];

        public string TransportableType = "";

        public Serialized() { }

        public Serialized(RouteData data)
        {
            Path = [data.Source.ID, data.Destination.ID];
            TransportableType = data.TransportableInfo.Type;
        }
    }
}
