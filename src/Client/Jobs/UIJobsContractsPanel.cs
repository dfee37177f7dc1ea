using Client.Contracts;
using Client.Interface.Dialogs;

namespace Client.Jobs;

/// <summary>Shell: goals and contracts.</summary>
public sealed partial class UIJobsContractsPanel : UIDialog<UIJobsContractsPanel>
{
    public UIContractsView ContractsView = null!;

    public void UpdateBadges(int goals, int contracts) { }
}
