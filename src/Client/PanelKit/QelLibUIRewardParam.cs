using Client.Widgets;
using Simulation.Rewards;

namespace Client.PanelKit;

public sealed class QelLibUIRewardParam
{
    public List<QelLibUIParamBase> Buttons = [];
    public Term? Description;

    /// <summary>The panel can be closed without an answer.</summary>
    public bool IsHideCloseButtonActive;
    public int PanelWidth = (int)QelLibUIWidthPanelType.Small;
    public List<Reward> Rewards = [];
    public Term? Title;
}
