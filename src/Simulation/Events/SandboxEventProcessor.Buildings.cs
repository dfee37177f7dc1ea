using Simulation.Places;

namespace Simulation.Events;

/// <summary>How the work on a factory begins and ends.</summary>
public partial class SandboxEventProcessor
{
    public void FacilityUpgradeStart(FacilityData facility) => SetUpgrading(facility, true);
    public void FacilityUpgradeStop(FacilityData facility) => SetUpgrading(facility, false);

    public void FacilityUpgradeInvestment(FacilityData facility, int cost)
    {
        if (!facility.IsUpgrading)
        {
            LogNoTrace("Can't do investment, facility is not upgrading", facility);
            return;
        }
        if (facility.UpgradeRequiredAssetsInvested())
        {
            LogNoTrace("Already invested!", facility);
            return;
        }

        var status = facility.UpgradeStatus;
        if (status.RequiredCost < cost) LogNoTrace("Over-invested", cost, "in", facility, "when required upgrade investment was only", status.RequiredCost, "coins");
        status.RequiredCost = Math.Max(0, status.RequiredCost - cost);
    }

    /// <summary>The first construction is over.</summary>
    public void FacilityBuildCompleted(FacilityData facility)
    {
        AwaitInvestment(facility);
        FacilityUpgradeStop(facility);
    }

    public void FacilityUpgradeComplete(FacilityData facility)
    {
        facility.TryLevelUp();
        AwaitInvestment(facility);
        facility.UpgradeStatus.UpgradeTimestamp = default;
        FacilityUpgradeStop(facility);
    }

    private static void AwaitInvestment(FacilityData facility)
    {
        var status = facility.UpgradeStatus = FacilityData.UpgradeUpdateRequirements(facility.Sandbox, facility);
        status.IsPending = status.IsPlacement = status.Upgrading = false;
    }

    private static void SetUpgrading(FacilityData facility, bool isUpgrading)
    {
        facility.UpgradeStatus.Upgrading = isUpgrading;
        Presenters.Buildings.ConstructionChanged(facility);
        foreach (var route in facility.Sandbox.Routes.FindAll(route => route.Source == facility || route.Destination == facility))
        {
            route.Delete();
            Presenters.Routes.EndsChanged(route);
        }
        Presenters.Entities.OverlayChanged(facility, visibility: true);
    }
}
