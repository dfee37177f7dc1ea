/*
 * Holds the saved form of an area: plain fields that one constructor fills from a living area and
 * that the constructor of SandboxAreaData reads back. AllowedFacilities and SpawnPoints pass by
 * reference both ways, so form and area share those lists.
 */
using Simulation.Model.Entities;

namespace Simulation.Model;

public sealed partial class SandboxAreaData
{
    public sealed class Serialized : SerializedSandboxDataChild
    {
        public List<string> AllowedFacilities = [];
        public Bounds Bounds;
        public int MaxSpawnedFacilities;
        public int Number;
        public List<Vector3> SpawnPoints = [];
        public int Tier5Facilities;
        public bool Unlocked;

        public Serialized() { }

        public Serialized(SandboxAreaData data)
        {
            AllowedFacilities = data.AllowedFacilities;
            Bounds = data.Bounds;
            MaxSpawnedFacilities = data.MaxSpawnedFacilities;
            Number = data.Number;
            SpawnPoints = data.SpawnPoints;
            Tier5Facilities = data.Tier5Facilities;
            Unlocked = data.Unlocked;
        }
    }
}
