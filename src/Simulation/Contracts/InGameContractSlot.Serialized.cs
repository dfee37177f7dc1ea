/*
 * Carries only the slot's contract, null for an empty slot; InGameContractSlot.Create derives
 * index and unlock level from the list position.
 */
using Simulation.Model.Entities;

namespace Simulation.Contracts;

public sealed partial class InGameContractSlot
{
    public class Serialized : SerializedSandboxDataChild
    {
        public InGameContract.Serialized? IgContract;

        public Serialized() { }

        public Serialized(InGameContractSlot data)
        {
            if (data.IgContract is not null) IgContract = new(data.IgContract);
        }
    }
}
