using Simulation.Alliances;
using Simulation.Model;
using Simulation.Model.Timed;

namespace Simulation.Players;

public sealed partial class PlayerData
{
    public PlayerData(Serialized data, bool isClient, AllianceData? alliance = null, List<AllianceInfo>? allianceApplications = null)
    {
        IsClient = isClient;
        RunTimeTracker.BeginSample("PlayerData constructor");
        if (isClient) Client = this;

        ReadAccount(data);
        ReadAds(data);
        ReadCompany(data);
        ReadUnlocks(data);
        ReadLevels(data);
        ReadBalances(data);
        ReadBoosters(data);
        ReadInventory(data);
        ReadShopping(data);
        ReadDailyRewards(data);
        ReadFriends(data);
        ReadAlliance(data, alliance, allianceApplications);
        Events = new(this, data.Events);
        ReadGoals(data);
        _others = data.Others;
        RunTimeTracker.EndSample();
    }

    /// <summary>Prepares what needs both the player and the world: the ends of subscriptions and boosters, fuel, the company's value.</summary>
    public void DeferredInitializationWithSandbox(SandboxData sandbox)
    {
        if (FuelGenerationGoldTimedEvent.ShouldRun(this)) FuelGenerationGoldTimedEvent.Resume(sandbox);
        else if (FuelGenerationSilverTimedEvent.ShouldRun(this)) FuelGenerationSilverTimedEvent.Resume(sandbox);
        FuelGenerationTimedEvent.Resume(sandbox);
        Join(sandbox);
    }

    /// <summary>Also for a record that takes over in a running world; what this schedules, <see cref="HandOverTo"/> has to withdraw.</summary>
    private void Join(SandboxData sandbox)
    {
        ResumeOffers(sandbox);
        ResumeBoosters(sandbox);
        CompanyValue.Start(sandbox);
        CopyGoalRewards(sandbox);
        if (IsClient && Subscriptions.Count > 0) Presenters.Players.BenefitsChanged();
    }
}
