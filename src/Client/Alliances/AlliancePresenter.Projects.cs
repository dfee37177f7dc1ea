using Simulation.Protocol.Payloads.Alliances;

namespace Client.Alliances;

internal sealed partial class AlliancePresenter
{
    public void RewardsArrived(ProjectRewardsCollectionResultParam result)
    {
        if (UIAlliancesDialog.Current is { } dialog) dialog.Show(dialog.ProjectRewards.SetData(result));
    }

    public void RewardsGranted()
    {
        UIAlliancesPanel.Current?.ProjectView.OnReceiveProjectRewards();
        UIAlliancesPanel.Current?.UpdateProjectTag();
    }
}
