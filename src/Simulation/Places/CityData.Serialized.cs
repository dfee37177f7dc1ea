/*
 * Carries a town between its live form and its saved form: the copying constructor reads a
 * CityData, and CityData.Create builds a town from the result.
 */
using Simulation.Model.Entities;

namespace Simulation.Places;

public sealed partial class CityData
{
    public sealed class Serialized : SerializedSandboxDataChildFacility
    {
        public int Experience;
        public string LocalizationKey = "";
        public string Name = "";

        /// <summary>0 until one was chosen.</summary>
        public int RandomSeed;

        public List<TransportableRequest.Serialized> RequestQueue = [];
        public string Visuals = "";

        public Serialized() { }

        public Serialized(CityData data) : base(data)
        {
            Experience = data.Experience;
            LocalizationKey = data.LocalizationKey;
            Name = data.Name;
            RandomSeed = data.RandomSeed;
            // Each request gets a serialized form of its own in a new list, so later changes to
            // the town's queue don't alter what is listed here.
            foreach (var request in data.RequestQueue) RequestQueue.Add(new(request));
            Visuals = data.Visuals;
        }
    }
}
