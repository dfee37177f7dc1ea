/*
 * Shows a facility's running build or upgrade as a bar with the time left, and sells its immediate
 * end. Refresh starts a schedule that calls UpdateTimer once a second, and that redraws the bar
 * and the price until IsRunning turns false. The price key needs the facility to be selected as
 * well, so OverlaySelected and UpdateVisibility both go through UpdatePrice. A paid click stops
 * the schedule, hides the part and reports to the sandbox; the key stays pending until a Refresh
 * finds the upgrade over.
 */
using Client.Overlays.Buttons;
using Client.Overlays.Elements;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;

namespace Client.Overlays.Icons;

/// <summary>Counts down the work on a factory. While that is selected, a key beside it finishes the work for notes.</summary>
public sealed class UIOverlaySubTimerFacility : UIOverlaySubElement<UIOverlayFacility>
{
    /// <summary>The room that the key needs beside its price.</summary>
    public const float IAPElementWidth = 72;

    public WorkTimer TimerParent = null!;
    public UIIAPElementOverlay IAPElement = null!;

    private Repeating? _schedule;

    private FacilityData Facility => Overlay.OverlayData.Data;
    private bool IsComplete => Facility.IsUpgrading && Facility.GetIsUpgradeComplete();
    /// <summary>
    /// Pending work doesn't count as running, so neither the bar nor the price shows for it.
    /// </summary>
    private bool IsRunning => Facility.UpgradeStatus is { Upgrading: true, IsPending: false } && !Facility.GetIsUpgradeComplete();

    public static UIOverlaySubTimerFacility Create(Spot above)
    {
        var row = Part.Row(above, "timer", 10, Alignment.MiddleCenter).High(46);
        var part = new UIOverlaySubTimerFacility { TimerParent = WorkTimer.Create(row), IAPElement = UIIAPElementOverlay.Create(row).High(46) };
        part.IAPElement.Floating.DoScaling = false;
        return row.Object.Add(part);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = ContextActive = IsComplete;

    public override void UpdateVisibility(bool hasContext)
    {
        SetVisibility(IsRunning);
        UpdatePrice();
    }

    public override void OverlaySelected() => UpdatePrice();

    public override void Refresh()
    {
        // the server has answered
        if (!Facility.IsUpgrading && IAPElement.IsPending) IAPElement.IsPending = false;
        if (!IsRunning)
        {
            _schedule?.Cancel();
            return;
        }

        SetTimerValues();
        // Refresh can come many times during one piece of work, and this test keeps a single
        // schedule alive. The first tick may wait a second because the values were drawn just
        // above.
        if (_schedule is not { IsScheduled: true }) _schedule = Repeat(UpdateTimer, first: 1, every: 1);
    }

    public void SetTimerValues()
    {
        var remaining = Facility.UpgradeStatus.UpgradeTimestamp - Timekeeper.CurrentPhysicsStamp;
        // A placement is timed by the level it has, an upgrade by the level it leads to: from
        // level 3 the time of level 4 counts.
        var duration = Facility.TypeInfo.GetUpgradeTimeInfo(Facility.Level + (Facility.UpgradeStatus.IsPlacement ? 0 : 1)).TimeToUpgrade;
        // With 30 of 120 seconds left the share is 1 - 0.25 = 0.75. A duration of zero gives 0
        // instead of a division by zero.
        var share = duration.Milliseconds > 0 ? 1 - (float)remaining.Milliseconds / duration.Milliseconds : 0;
        TimerParent.Show(share, remaining.ToStringLocalizedReadable());
    }

    public void UpdateTimer()
    {
        if (!IsRunning)
        {
            // ends the schedule, and makes way for the key that finishes the work
            UIOverlayManager.Instance.DoElementActions(Overlay.OverlayData, refresh: true, checkVisibility: true, updateVisibility: true);
            return;
        }

        SetTimerValues();
        UpdatePrice();
    }

    public void FacilityInstantCompleteTimer(FacilityData facility)
    {
        // Payment may call this method again later through the callback below, and the work can
        // have ended by then, so this is tested before each attempt to charge.
        if (!IsRunning) return;

        var notes = facility.GetUpgradeTimerInstantCompletePrice();
        var price = Price.NewNotePrice(notes);
        if (!PlayerData.Client!.TryPayPrice(price, () => FacilityInstantCompleteTimer(facility))) return;

        IAPElement.IsPending = true;
        _schedule?.Cancel();
        SetVisibility(false);
        if (facility.UpgradeStatus.IsPlacement) facility.Sandbox.SendEvent.FacilityBuildCompleted(facility, notes);
        else facility.Sandbox.SendEvent.FacilityUpgradeComplete(facility, notes);
        AnalyticsManager.FacilityUpgrade(facility.TypeName, facility.Level, price);
    }

    private void UpdatePrice()
    {
        if (!IsRunning || !Overlay.IsSelected)
        {
            IAPElement.Hide();
            return;
        }

        // bound once: binding anew would take back a first click
        var price = Facility.GetUpgradeTimerInstantCompletePrice();
        // The action reads Facility when it is clicked, so one binding is enough while the price
        // goes on changing.
        if (!IAPElement.HasAction) IAPElement.SetElement(() => FacilityInstantCompleteTimer(Facility), price);
        IAPElement.UpdateCost(price);
        IAPElement.Toggle(price > 0);
        IAPElement.Wide(IAPElement.CostText.PreferredWidth + IAPElementWidth);
    }
}
