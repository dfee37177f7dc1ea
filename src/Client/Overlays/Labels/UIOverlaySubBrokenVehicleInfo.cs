/*
 * Shows which of three stages a wreck's repair is in, with the time left and a bar while it runs.
 * Refresh updates the time, then the pooled effects and the stage objects, all from the wreck's
 * current state. Between refreshes, the frame hooks fade the label while it rests and pulse the
 * highlight.
 */
using Client.Overlays.Elements;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Overlays.Labels;

/// <summary>How far the repair of a wreck has come.</summary>
public sealed class UIOverlaySubBrokenVehicleInfo : UIOverlaySubElement<UIOverlayBrokenVehicle>
{
    public SceneObject NotStartedGo = null!, RepairingGo = null!, CompletedGo = null!;
    public Label StatusLabel = null!;
    public Slider Progress = null!;

    /// <summary>Pulses until the repair has begun.</summary>
    public SceneObject HighlightTarget = null!;

    private Fader _fader;
    private readonly PooledEffect _completedGo = new(), _repairingGo = new();

    public override bool AllowContinuousUpdate => true;

    /// <summary>A click would only close what is open.</summary>
    [NotAuthored] public bool IsResting { get; set; }

    private BrokenVehicleData Wreck => Overlay.OverlayData.Data;

    /// <summary>
    /// The data is not looked at: a wreck's label shows whatever is selected.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = ContextActive = true;

    public override void UpdateVisibility(bool hasContext)
    {
        ShowStage();
        SetVisibility(IsVisible || hasContext);
    }

    public override void Refresh()
    {
        // first, since asking for the time is what ends the repair
        if (Wreck.State == BrokenVehicleState.Repairing) ShowTimeLeft();
        // The state is read anew, so a repair that ended just above gets its completed effect in
        // the same pass.
        _completedGo.Show(Wreck.State == BrokenVehicleState.Completed, UIOverlayManager.CompletedEffectTemplate, Object);
        _repairingGo.Show(Wreck.State == BrokenVehicleState.Repairing, UIOverlayManager.ActiveEffectTemplate, Object);
        ShowStage();
    }

    /// <summary>As if the wreck itself had been clicked.</summary>
    public void OnClick() => Overlay.OverlayData.OnPointerClick(null!);

    protected override void OnFrame() => _fader.Approach(IsResting ? Fader.Resting : 1, Object);

    protected override void OnAfterWorld()
    {
        // The pulse follows the active stage object, so ShowStage is what starts and stops it.
        if (NotStartedGo.ActiveSelf && UIOverlayManager.Current is { } overlays) HighlightTarget.LocalScale = overlays.GetIdleScale();
    }

    protected override void OnLanguageChanged() => Refresh();

    private void ShowTimeLeft()
    {
        // A missing configuration counts as a duration of zero.
        var seconds = QelTimespan.FromMinutes(Wreck.Configuration?.RepairDuration ?? 0).Seconds;
        StatusLabel.Text = Wreck.GetRemainingRepairTime();
        // The share done: all the time left gives 0, none left gives 1. A zero duration gives 0
        // instead of a division by zero.
        Progress.Value = seconds > 0 ? 1 - Wreck.GetRemainingRepairTimeSpan().Seconds / seconds : 0;
    }

    private void ShowStage()
    {
        NotStartedGo.SetActive(Wreck.State == BrokenVehicleState.NotStarted);
        RepairingGo.SetActive(Wreck.State == BrokenVehicleState.Repairing);
        CompletedGo.SetActive(Wreck.State == BrokenVehicleState.Completed);
    }
}
