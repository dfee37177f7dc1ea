using Client.Interface.Tooltips;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.LiveEvents.Objectives;

/// <summary>Shows what counts for an objective of an event. Its owner binds <see cref="ShowTooltip"/> to a click.</summary>
public sealed class UIEventObjectiveTooltipTarget : UITooltipTarget
{
    [NotAuthored] public string Title = "";
    [NotAuthored] public UIEventObjectiveTooltip.GridData[]? GridData;
    [NotAuthored] public UIEventObjectiveTooltip.LineData[]? LineData;

    public void Toggle(bool state) => Object.SetActive(state);

    public void ShowTooltip() => UITooltipManager.ShowObjectiveTooltip(this, Title, GridData, LineData);

    /// <summary>Serves a list that scrolls away from under the tooltip.</summary>
    public void ScrollHide()
    {
        if (UITooltipManager.Current is { ObjectiveTooltip.IsActiveAndEnabled: true }) Selection.Clear();
    }
}
