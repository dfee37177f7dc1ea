namespace Simulation.Alliances.Projects;

public partial class TaskData
{
    /// <summary>A task that the alliance's project offers to a player.</summary>
    public class Serialized
    {
        public int RelatedProductAmount;

        /// <summary>The cargo to deliver; only some kinds of task have one.</summary>
        public string? RelatedProductType;

        /// <summary>The kind of task; by its number here, by its name everywhere else.</summary>
        public int Type;

        /// <summary>Counted from 1.</summary>
        public int Variant;

        public Serialized() { }

        public Serialized(TaskData data)
        {
            (Type, Variant) = ((int)data.Type, data.Variant.Level);
            (RelatedProductAmount, RelatedProductType) = (data.RelatedProductRequiredAmount, data.RelatedProductType);
        }
    }
}
