/*
 * Decides when an export tile shows, whether it carries a count and whether it pulses. Each check
 * combines the facts about the selection with those a subclass adds, asks the subclass's filter,
 * then updates the count and the animation from the result. Subclasses also choose when to show
 * activity and which rim to paint.
 */
using Client.Widgets;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>The large tile of what a place hands out. It shows only while a selection concerns it.</summary>
public abstract class UIOverlaySubExport : UIOverlaySubTransportableCount
{
    public Tile Look = null!;

    /// <summary>
    /// The tone painted last; null until a first one is set.
    /// </summary>
    private Tone? _rim;

    public override ElementSourceType SourceType => ElementSourceType.Export;

    /// <summary>Raw goods never run out.</summary>
    public override bool IsCountVisible => IsVisible && Data.Requirements.Count > 0;

    /// <summary>
    /// Without a function this is false, so the tile counts as not upgrading.
    /// </summary>
    protected bool IsUpgrading => FacilityUpgradingFunc?.Invoke() == true;
    private protected abstract IconFilter Filter { get; }

    private Func<bool>? FacilityUpgradingFunc { get; set; }

    public virtual void SetData(
        Parameters.TransportableInfo cargo, SandboxDataChildFacility facility, Func<int> couldProduceFunc, Func<bool> visibleFunc,
        Func<float> fillFunc, SubTransportableClicked onClicked, Func<bool>? facilityUpgradingFunc)
    {
        // Stored before the shared binding, so that anything it triggers already sees the new
        // function.
        FacilityUpgradingFunc = facilityUpgradingFunc;
        SetData(cargo, facility, couldProduceFunc, visibleFunc, fillFunc, onClicked);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        // An unbound tile fails at once. With IconFilter.Product, Related alone (4) passes during
        // Request but not during Export, where that row needs Selected and Related together (5).
        Decide(IsBound && Filter.Shows(GetFacts(data) | GetOwnFacts(data), data.Type));
        // The count comes after the decision because IsCountVisible reads IsVisible.
        UpdateCountValue();
        UpdateCountVisibility();

        var pulses = IsVisible && !IsWanted && !IsUpgrading && UIOverlayManager.Instance.UsePendingPulseAnimationOnExports;
        AnimState = pulses ? PulseState.Selected : PulseState.None;
    }

    public override void UpdateActiveAnimation() => Sparks.SetActive(false);

    /// <summary>
    /// Lets subclasses reach the base animation that the override above replaces by switching the
    /// sparks off.
    /// </summary>
    protected void ShowActivity() => base.UpdateActiveAnimation();

    protected void PaintRim(Tone? tone)
    {
        // An unchanged tone is not assigned again; a first call with null therefore leaves the
        // tile's rim untouched.
        if (tone != _rim) Look.Rim = _rim = tone;
    }

    /// <summary>
    /// None adds no bit, so by default the filter sees the shared facts alone.
    /// </summary>
    private protected virtual IconFacts GetOwnFacts(UIOverlayElementVisibilityData selection) => IconFacts.None;
}
