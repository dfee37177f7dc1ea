/*
 * Shows one dock of the seaport as a tab that can be chosen once the dock is built. Create wires
 * the click a single time, and each call of Show replaces the view action, the lock, the tooltip
 * and the caption, so a tab can be refreshed freely.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;

namespace Client.Harbour;

/// <summary>The tab of a dock. One that isn't built yet has a lock, and tells which level of the seaport brings it.</summary>
public sealed class DockTab : Component
{
    public QelTab Tab = null!;
    public Image Lock = null!;
    public UITooltipTarget Tooltip = null!;
    public GenericTextProvider Reason = null!;

    private Action? _view;

    public static DockTab Create(Spot bar)
    {
        var dock = new DockTab { Tab = QelTab.Create(bar, null, "Anchor").Wide(210), Reason = new() };
        dock.Lock = Part.Sign(dock.Tab, "Lock").Sized(24, 24).Tinted(Palette.Of(Tone.Grey));
        dock.Tooltip = dock.Tab.WithTooltip(dock.Reason, UIPivot.Bottom).Get<UITooltipTarget>()!;
        // Bound to OnClick rather than to a view, so repeated calls of Show don't pile up
        // handlers.
        dock.Tab.Button.Clicked.Bind(dock.OnClick);
        return dock.Tab.Object.Add(dock);
    }

    public void Show(SeaportData seaport, int dock, bool isChosen, Action view)
    {
        // Docks count from 0: with a capacity of 2, docks 0 and 1 are built and 2 is locked.
        var isBuilt = dock < seaport.ShipCapacity;
        // Finds the first level with room for this dock, which needs levels in rising order. With
        // 1, 2 and 4 docks, dock 2 gets the third level. First throws if no level reaches that
        // far.
        var level = Parameters.Current.SeaportInfo.LevelInfos.First(level => level.Docks > dock).Level;
        (_view, Tab.Button.Interactable, Tooltip.Enabled) = (view, isBuilt, !isBuilt);
        Reason.Text = Term.Of("Harbour/DOCK_LOCKED_PARAM_0", level).Text;
        Lock.SetActive(!isBuilt);
        Tab.TabTextMesh.Say(Term.Of("General/DOCK_NUMBERED_PARAM_0", dock + 1));
        Tab.SetActiveTab(isChosen);
    }

    private void OnClick() => _view?.Invoke();
}
