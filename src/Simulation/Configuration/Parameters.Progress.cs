using Simulation.Goals;

namespace Simulation.Configuration;

public partial class Parameters
{
    public const int ContractSlotCount = 3;

    public bool ContractsEnabled;
    public bool ContractRerollUseAd;
    public int ContractReRollCostSC;
    public float ContractAdRewardBoost;
    public QelTimespan ContractRerollCooldown;

    /// <summary>Offered contracts share their record with the catalog instead of holding a copy.</summary>
    public bool KeepDataLinked;

    /// <summary>The player level that opens each slot; the first one opens the contracts themselves.</summary>
    public int[] ContractUnlockLevels = new int[ContractSlotCount];

    public List<Contract> Contracts = [];

    /// <summary>Jobs by player level.</summary>
    public Dictionary<int, GoalSystem.GoalParameters> LevelGoals = [];

    public int PlayerGoalsUnlockLevel = 3;

    public List<TutorialCompletionReward> TutorialCompletionRewards = [];
    public string? TutorialVehiclePurchased;
    public int TutorialXPFirst;
    public int TutorialXPSecond;
    public float PassengerRequestRadiusForTutorial;
    public float TutorialSkipSpeed;

    public class TutorialCompletionReward
    {
        public string ModuleName = "";
        public List<PlayerBundleRewardJsonProxy> Rewards = [];
    }
}
