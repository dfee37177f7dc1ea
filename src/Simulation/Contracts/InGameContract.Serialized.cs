/*
 * Holds the lasting state of an in-game contract for serialization; the constructor reads it from
 * a live contract and InGameContract.Create builds one from it again.
 */
using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Model.Entities;

namespace Simulation.Contracts;

public sealed partial class InGameContract
{
    public class Serialized : SerializedSandboxDataChild
    {
        public int CompletedCount;
        public Parameters.Contract? Contract;
        /// <summary>
        /// Writes the type name into the JSON when the filter is of a derived class, which could
        /// not be restored otherwise.
        /// </summary>
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public InGameFilter? Filter;
        public bool IsAccepted;
        public bool IsCollected;
        public Timestamp Timestamp;

        public Serialized() { }

        /// <summary>
        /// IsBeingAccepted is left out, so a restored contract starts with it false.
        /// </summary>
        public Serialized(InGameContract data)
        {
            CompletedCount = data.CompletedCount;
            Contract = data.Contract;
            Filter = data.Filter;
            IsAccepted = data.IsAccepted;
            IsCollected = data.IsCollected;
            Timestamp = data.Timestamp;
        }
    }
}
