/*
 * Keeps a cargo icon's count, ring, sparks and pulse in step with functions that its owner passes
 * to SetData. Refresh reads them and passes the results on through ItemCount, FillAmount and
 * VehicleCount, so its steps depend on their order. The pulse is applied apart from that, in
 * OnAfterWorld, from AnimState, which this class only reads and leaves to subclasses to set.
 */
using System.Globalization;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Players;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>A cargo icon with a count and a ring. It pulses while it waits, and sparks circle it while vehicles work for it.</summary>
public partial class UIOverlaySubTransportableCount : UIOverlaySubTransportable
{
    private const float SparkDegreesPerSecond = 55;

    /// <summary>A tile has none: its rim is always whole.</summary>
    [Optional] public Image? FillProgressImage;
    public CountTag CountBg = null!;
    public Label CountText = null!;
    public SceneObject HighlightTarget = null!;
    public UiRect Sparks = null!;

    /// <summary>Somebody else scales the part that pulses.</summary>
    public bool IsHighlightTargetOverride;

    /// <summary>With so many vehicles the sparks are at their fastest.</summary>
    public int AnimMaxedOutCount = 10;
    public float RequestAnimSpeedMin = 1;
    public float RequestAnimSpeedMax = 5;

    private Tone? _countTone;

    public enum PulseState { None, Idle, Selected }

    [NotAuthored] public PulseState AnimState { get; protected set; }
    [NotAuthored] public int ItemCount { get; private set; } = -1;
    [NotAuthored] public float FillAmount { get; private set; }
    public virtual bool IsCountVisible => IsVisible && ItemCount > 0;

    /// <summary>
    /// Starts at -1, so that a first count of 0 also passes for new and gets written.
    /// </summary>
    private int LastItemCount { get; set; } = -1;
    private Func<int>? CountFunc { get; set; }
    private Func<float>? FillFunc { get; set; }

    public virtual void SetData(
        Parameters.TransportableInfo? data, SandboxDataChildFacility? facility, Func<int>? countFunc, Func<bool>? visibleFunc,
        Func<float>? fillFunc, SubTransportableClicked? onClicked)
    {
        // The base drops out early when data is null and keeps its old cargo, but the two
        // functions below are replaced even then.
        SetData(data, facility, visibleFunc, true, onClicked);
        (CountFunc, FillFunc) = (countFunc, fillFunc);
    }

    public override void Refresh()
    {
        if (!IsBound) return;

        // The base counts the vehicles, which the sparks need at the end; the count must be read
        // before the fill and the visibility are updated from it.
        base.Refresh();
        UpdateCountValue();
        UpdateFill();
        UpdateCountVisibility();
        UpdateActiveAnimation();
    }

    public virtual void UpdateCountValue()
    {
        if (ReadCount()) CountText.Text = WriteCount();
    }

    public virtual void UpdateFill() => FillProgressImage?.Fill = FillAmount;
    public void UpdateCountVisibility() => CountBg.SetActive(IsCountVisible);

    public virtual void UpdateActiveAnimation()
    {
        Sparks.SetActive(VehicleCount > 0);
        // Five vehicles of 10 give 0.5, a speed of 3 and so 165 degrees per second; from 10
        // vehicles on it stays at 5 and 275.
        var speed = Maths.Lerp(RequestAnimSpeedMin, RequestAnimSpeedMax, Math.Clamp((float)VehicleCount / AnimMaxedOutCount, 0, 1));
        Sparks.Get<Whirl>()!.DegreesPerSecond = SparkDegreesPerSecond * speed;
    }

    protected override void OnAfterWorld()
    {
        // Leaves the scale as it is, without setting it back to one, while somebody else is in
        // charge of it.
        if (IsHighlightTargetOverride || TutorialTrigger.IsActive && !TutorialTrigger.IsOverrideTutorialPulse) return;

        // Working vehicles overrule any pulse, and without a manager there is no pulse to follow;
        // both cases end at full size.
        var scale = (VehicleCount > 0 ? PulseState.None : AnimState, UIOverlayManager.Current) switch
        {
            (PulseState.Selected, { } manager) => manager.GetHighlightScale(),
            (PulseState.Idle, { } manager) => manager.GetIdleScale(),
            _ => Vector3.One,
        };
        if (HighlightTarget.LocalScale != scale) HighlightTarget.LocalScale = scale;
    }

    /// <summary>The pulse of an icon that waits: any selection starts it, and for beginners it runs without one.</summary>
    protected static PulseState GetWaitingPulse(ElementSourceType selection)
    {
        if (selection != ElementSourceType.Undefined) return PulseState.Selected;
        // Without a player the comparison with null is false, and the icon stays still.
        return PlayerData.Client?.LevelInfo.Level <= UIOverlayManager.Instance.PendingPulseAnimationLevelCap ? PulseState.Idle : PulseState.None;
    }

    /// <returns>Whether the count is another than the last time.</returns>
    protected bool ReadCount()
    {
        if (!IsBound) return false;

        (ItemCount, FillAmount) = (CountFunc?.Invoke() ?? 0, FillFunc?.Invoke() ?? 0);
        var isNew = ItemCount != LastItemCount;
        LastItemCount = ItemCount;
        return isNew;
    }

    protected string WriteCount(bool isEndless = false) => isEndless ? "<size=150%>∞</size>" : ItemCount.ToString(CultureInfo.InvariantCulture);

    protected void PaintCount(Tone tone)
    {
        // The remembered tone is null at first, so the first call always paints; later ones do so
        // only for another tone.
        if (tone != _countTone) CountBg.Tone = tone;
        _countTone = tone;
    }
}
