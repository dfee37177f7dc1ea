/*
 * Turns a share of a contract's count into the number a star needs, and holds what the star pays.
 * Copies take their reward along as a new object, so a change to one contract's reward leaves the
 * other's alone.
 */
namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A star of a contract.</summary>
    public class ContractRating
    {
        public ContractReward Reward = new();

        /// <summary>The part of the contract's count that earns the star.</summary>
        public virtual float PercentageRequired { get; set; }

        public int GetRequiredCount(int fromCount)
        {
            var share = PercentageRequired * 0.01f;
            // Halves go to the even number: 50 percent of 5 is 2.5 and gives 2, 50 percent of 7 is
            // 3.5 and gives 4.
            return (int)Math.Round((double)(share * fromCount));
        }

        public virtual ContractRating Copy() => new() { Reward = Reward.Copy(), PercentageRequired = PercentageRequired };
    }

    /// <summary>The last star: always the whole task.</summary>
    public class StaticContractRating : ContractRating
    {
        public override float PercentageRequired
        {
            get => 100;
            // Ignores the value, so that loaded data can't lower the last star.
            set { }
        }

        public override StaticContractRating Copy() => new() { Reward = Reward.Copy() };
    }

    public class ContractReward
    {
        public int SC;
        public int HC;
        public int PlayerXP;

        public ContractReward Copy() => new() { SC = SC, HC = HC, PlayerXP = PlayerXP };

        public override string ToString() => $"Reward: SC: {SC} HC: {HC} Player XP: {PlayerXP}";
    }
}
