/*
 * Carries a marker's name and position from a live marker into plain fields, which the marker's
 * constructor reads back.
 */
using Simulation.Model.Entities;

namespace Simulation.Model;

public sealed partial class TutorialMarkerData
{
    public sealed class Serialized : SerializedSandboxDataChild
    {
        public string Name = "";
        public Vector3 Position;

        public Serialized() { }

        public Serialized(TutorialMarkerData data)
        {
            Name = data.Name;
            Position = data.Position;
        }
    }
}
