/*
 * Describes the things that a step creates in the world, as data that turns into entities on
 * demand. A Data entry passes the caller's subID to its DatabaseEntity, whose kind builds the ID
 * and the entity from its own fields. ModuleData supplies the subID as the step's number and the
 * entry's index.
 */
using Client.Tutorial.Authoring;
using Simulation.Places;

namespace Client.Tutorial.Modules;

/// <summary>The changes of a step in the player's world.</summary>
public sealed class Database : StepComponent
{
    public List<Data> Datas = [];

    public sealed class Data
    {
        public string? ActionID;
        public DatabaseEntity? Entity;

        /// <summary>
        /// Null when the entry names no entity.
        /// </summary>
        public Entity? GetEntity(string subID) => Entity?.GetEntity(subID);
    }

    public abstract class DatabaseEntity
    {
        /// <summary>
        /// The same subID and fields give the same ID again, so an entity can be found later
        /// without storing its ID.
        /// </summary>
        public abstract string GetGeneratedID(string subID);
        public abstract Entity GetEntity(string subID);

        public sealed class DatabaseVehicle : DatabaseEntity
        {
            public string Type = "";
            public string? Variant;
            public int Level = 1;
            public int Amount;

            /// <summary>
            /// Type "Truck" in the first entry of step 2 gives "Truck_2_0".
            /// </summary>
            public override string GetGeneratedID(string subID) => $"{Type}_{subID}";
            public override Entity GetEntity(string subID) => new Entity.Vehicle(GetGeneratedID(subID), Type, Variant, Level);
        }

        public sealed class DatabaseRequest : DatabaseEntity
        {
            public string TargetID = "";
            public string Type = "";
            public RequestLength Length;
            public int Count;

            /// <summary>
            /// Target "Farm" in the second entry of step 3 gives "Farm_g3_1".
            /// </summary>
            public override string GetGeneratedID(string subID) => $"{TargetID}_g{subID}";
            public override Entity GetEntity(string subID) => new Entity.Request(GetGeneratedID(subID), TargetID, Type, Length, Count);
        }
    }
}
