namespace Client.Overlays.Elements;

public sealed class UIOverlayPositionParentCity : UIOverlayPositionParent<UIOverlayCity>
{
    private bool _rewardsClaimInProgress;

    public override void UpdateVisibility(bool hasContext)
    {
        if (!_rewardsClaimInProgress) SetVisibility(hasContext);
    }

    /// <param name="isActive">False hides it for as long as rewards stand over the town; true ends that.</param>
    public void SetRewardClaimInProgress(bool isActive)
    {
        (IsVisible, _rewardsClaimInProgress) = (isActive, !isActive);
        SetVisibility(isActive);
    }
}
