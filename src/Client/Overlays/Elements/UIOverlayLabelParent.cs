using Client.Tutorial;

namespace Client.Overlays.Elements;

/// <summary>Carries the name and the star of a place. From near they are read whatever is selected.</summary>
public sealed class UIOverlayLabelParent<T> : UIOverlayPositionParent<T> where T : UIOverlayElementBase
{
    public override bool AllowContinuousUpdate => true;

    public override void UpdateVisibility(bool hasContext) =>
        SetVisibility(hasContext || IsZoomedIn && Overlay.IsAreaUnlocked && !TutorialTrigger.IsActive);
}
