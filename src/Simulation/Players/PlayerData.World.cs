using Simulation.Alliances;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Offers;

namespace Simulation.Players;

/// <summary>What the world asks of its owner.</summary>
public partial class PlayerData
{
    /// <summary>The player at this end; none on the server.</summary>
    public static PlayerData? Client { get; set; }

    public string ID = "";
    public SandboxData? Sandbox;
    public QelTimespan UTCOffset;
    public AllianceData? Alliance;
    public DynamicScoreData CompanyValue = new();

    public long Coins;
    public int Notes;
    public int Fuel;
    public int Experience;
    public long Score;

    public int FuelCapacity => LevelInfo.FuelPoolCapacity;

    /// <summary>What came together while nobody was there to see it, and waits to be collected.</summary>
    public int OfflineFuelGained;

    public int OfflineNotesGained;

    public Timestamp FuelGenerationLast;
    public Timestamp FuelGenerationGoldLast;
    public Timestamp FuelGenerationSilverLast;

    public List<Booster.Proxy> Boosters = [];
    public List<IAPSubscriptionData> Subscriptions = [];

    public string ActiveVipSubscription => "";
    public bool HasRequestGenerationSubscription => false;
    public float RequestGenerationSpeed => 1;
    public int BoosterRequestRewardMultiplier => 1;

    public void AddFuel(int amount, bool isPurchase) => Fuel += amount;

    public bool TryPayNotes(int amount, string fromSource)
    {
        if (Notes < amount) return false;
        Notes -= amount;
        return true;
    }

    /// <summary>What needs both the player and the world: subscriptions, fuel, boosters.</summary>
    public void DeferredInitializationWithSandbox(SandboxData sandbox)
    {
        if (FuelGenerationGoldTimedEvent.ShouldRun(this)) FuelGenerationGoldTimedEvent.Resume(sandbox);
        else if (FuelGenerationSilverTimedEvent.ShouldRun(this)) FuelGenerationSilverTimedEvent.Resume(sandbox);
        FuelGenerationTimedEvent.Resume(sandbox);
    }
}
