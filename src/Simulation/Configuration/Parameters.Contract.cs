using Newtonsoft.Json;
using Simulation.Contracts;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A timed task for a contract slot. An offered contract carries a copy of this record.</summary>
    public class Contract
    {
        /// <summary>Where big numbers begin to be shortened in a contract's texts.</summary>
        public const int BIG_NUMBER_FORMAT_START_FACTOR = 4;

        /// <summary>Replaces the terms that follow from the contract's place in the catalog.</summary>
        public string? LocalizationKey;

        public bool Enabled = true;
        public int Weight = 100;
        public int ID;
        public ContractTier Tier;
        public IconType Icon;
        public string Name = "";
        public string Description = "";
        public ContractRating OneStarRating = null!;
        public ContractRating TwoStarRating = null!;
        public StaticContractRating ThreeStarRating = null!;

        /// <summary>The count that is the whole task.</summary>
        public int CompletionCount;

        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public ContractActionData? ActionData;

        /// <summary>For how long the contract is not offered again.</summary>
        public QelTimespan Cooldown;

        public QelTimespan TimeLimit;

        public enum ContractTier { Undefined, Bronze, Silver, Gold }

        public enum IconType { Action, Custom }
    }

    /// <summary>A star of a contract.</summary>
    public class ContractRating
    {
        public ContractReward Reward = new();

        /// <summary>The part of the contract's count that earns the star.</summary>
        public virtual float PercentageRequired { get; set; }
    }

    /// <summary>The last star: always the whole task.</summary>
    public class StaticContractRating : ContractRating
    {
        public override float PercentageRequired
        {
            get => 100;
            set { }
        }
    }

    public class ContractReward
    {
        public int SC;
        public int HC;
        public int PlayerXP;

        public override string ToString() => $"Reward: SC: {SC} HC: {HC} Player XP: {PlayerXP}";
    }
}
