/*
 * SetData comes first: it stores the view, gathers the sub-elements, ties them to this overlay and
 * moves linked graphics to their layers. After that each pass loops over the sub-elements.
 * CheckVisibility lets them note their own state, which UpdateVisibility then combines with
 * HasContext, so the check has to run before the update. Child links are brought into place
 * separately, by a delayed routine or at once if the object is inactive.
 */
using Client.Sounds;
using Client.Views;
using Engine.Cameras;
using Engine.Running;
using Engine.Scenes;
using Simulation.Places;
using Simulation.Sounds;

namespace Client.Overlays.Elements;

/// <summary>The overlay of one kind of view. It hands every pass on to its parts.</summary>
public abstract class UIOverlayElement<T> : UIOverlayElementBase where T : DataChildComponent
{
    /// <summary>
    /// Set while an update of the links is pending, and cleared by UpdateLinks.
    /// </summary>
    private Routine? _delayedUpdate;

    [NotAuthored] public T OverlayData { get; private set; } = null!;

    public virtual Vector3 WorldPosition => OverlayData.WorldPosition;

    /// <summary>Without context it is switched off as a whole.</summary>
    protected virtual bool HidesWithoutContext => false;

    /// <summary>
    /// One part with context is enough; without parts it is false.
    /// </summary>
    protected bool HasPartWithContext => Array.Exists(OverlaySubElements, static part => part.ContextActive);

    public override void SetData(IOverlayData data)
    {
        // Throws if the data is not the view type T of this overlay.
        OverlayData = (T)data;
        // Parts are gathered before the links move graphics away, since a part no longer below
        // this object would not be found.
        FindSubElements();
        FindChildLinks();
    }

    public void FindSubElements()
    {
        // Replaces the whole array, so an icon added through AddSubElement stays listed only if
        // its object lies below this one.
        OverlaySubElements = [.. Object.GetBelow<UIOverlaySubElementBase>(evenInactive: true)];
        Init();
    }

    public void FindChildLinks()
    {
        OverlayChildLinks = [.. Object.GetBelow<UIOverlayChildLink>(evenInactive: true)];
        foreach (var link in OverlayChildLinks) link.AddChildLinks();
    }

    public override void Init()
    {
        foreach (var part in OverlaySubElements) part.SetOverlay(this);
    }

    public override void Refresh()
    {
        foreach (var part in OverlaySubElements) part.Refresh();
    }

    public override void Select() => IsSelected = true;
    public override void Deselect() => IsSelected = false;

    public override void CheckVisibility(UIOverlayElementVisibilityData data)
    {
        foreach (var part in OverlaySubElements) part.CheckElementVisibility(data);
    }

    /// <summary>Whether anything on it is worth showing.</summary>
    public virtual bool HasContext() => HasPartWithContext;

    public override void UpdateVisibility(bool isUpdate)
    {
        var hasContext = HasContext();
        // A zoom-only pass (isUpdate true) reaches just the parts that allow continuous updates; a
        // full pass reaches them all.
        foreach (var part in OverlaySubElements)
            if (!isUpdate || part.AllowContinuousUpdate) part.UpdateVisibility(hasContext);
        // Switching the object off while a link update is pending makes OnDisabled finish that
        // update at once.
        if (HidesWithoutContext) Object.SetActive(hasContext);
    }

    public override void SetVisibilityActive(bool isActive) { }

    public override void UpdateChildLinks()
    {
        if (OverlayChildLinks.Length == 0) return;
        // Several requests in a row share one routine, because a new one starts only when none is
        // pending. An inactive object can't run a routine, so its links are updated directly.
        if (Object.ActiveInHierarchy) _delayedUpdate ??= StartRoutine(DelayedUpdate());
        else UpdateLinks();
    }

    public override void HandleScaling(float relativeZoom)
    {
        foreach (var part in OverlaySubElements) part.HandleElementZooming(relativeZoom);
    }

    public override void HandlePosition(Camera? cam, bool isWorld)
    {
        // The parts get the place with the sidestep already added, so those in other layers move
        // aside together with the overlay.
        var place = WorldPosition + Sidestep.ToWorld(Sidestep.Way, cam, WorldPosition);
        Object.PlaceOver(place, cam, isWorld);
        foreach (var part in OverlaySubElements) part.HandleElementPosition(cam, isWorld, place);
    }

    public override void DoHighlight() { }

    protected static void Play(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);

    /// <summary>While the overlays are hidden, everything turns grey with the world.</summary>
    protected void KeepColors(bool isWanted)
    {
        // A missing manager counts as not hidden, so the colours are then kept if wanted.
        if (isWanted && UIOverlayManager.Current is not { IsHidden: true }) OverlayData.ExcludeGrayout();
        else OverlayData.IncludeGrayout();
    }

    /// <summary>
    /// Reaches the parts whether or not they allow continuous updates, and leaves the object's own
    /// activity as it is.
    /// </summary>
    protected void UpdateSubElements(bool hasContext)
    {
        foreach (var part in OverlaySubElements) part.UpdateVisibility(hasContext);
    }

    protected void TellSubElements(bool isSelected)
    {
        foreach (var part in OverlaySubElements)
        {
            if (isSelected) part.OverlaySelected();
            else part.OverlayDeselected();
        }
    }

    /// <summary>The routine ends with the object's activity, and must not be waited for.</summary>
    protected override void OnDisabled()
    {
        if (_delayedUpdate is not null) UpdateLinks();
    }

    /// <summary>The layout has settled by then.</summary>
    private IEnumerator<Wait?> DelayedUpdate()
    {
        yield return null;
        yield return null;
        UpdateLinks();
    }

    private void UpdateLinks()
    {
        foreach (var link in OverlayChildLinks) link.UpdateLinks();
        // Without this the ??= in UpdateChildLinks would never start another routine.
        _delayedUpdate = null;
    }
}
