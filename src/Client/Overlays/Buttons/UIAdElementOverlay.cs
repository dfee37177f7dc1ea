/*
 * Puts a key on a map element that runs an action at the second tap, with Floating holding its
 * target and place. SetElement binds the action and the target, then Show decides whether the key
 * may appear. The availability of rewarded ads drives IsPending, both at Show and through an event
 * held from creation to destruction; a pending key ignores taps.
 */
using Client.Interface.Tooltips;
using Client.Services.Ads;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Overlays.Buttons;

/// <summary>Offers something on the map for watching a film. It waits while none is ready.</summary>
public sealed class UIAdElementOverlay : TwoClickTarget, IFloatingKey
{
    public Key Key = null!;
    public Floating Floating = null!;

    public bool IsVisible => Object.ActiveSelf;
    [NotAuthored] public bool IsPending { get => Key.IsPending; set => Key.IsPending = value; }

    public override string TooltipText => Texts.Translate("General/AD_ELEMENT_COMPLETE_CONFIRM_TEXT");

    protected override bool IsWaiting => IsPending;

    public static UIAdElementOverlay Create(Spot parent)
    {
        // The pivot below counts in key widths: -(116 / 2 + 8) / 48 = -1.375. That puts the left
        // edge 66 right of the centre, 8 beyond the price key's half width of 58.
        const float size = UIIAPElementOverlay.Height, gap = 8;
        var key = Key.Create(parent, Tone.Blue, sign: Signs.Extra).At(Alignment.LowerCenter, 0, 0, size, size);
        key.Content.Padding = default;
        // beside the price key, which may stand on the same target
        key.Get<UiRect>()!.Pivot = new(-(UIIAPElementOverlay.Width / 2 + gap) / size, 0);
        var floating = key.Object.Add(new Floating { OverlayFlag = FloatingOverlayFlags.AdOverlay });
        return Attach(key.Button, new UIAdElementOverlay { Key = key, Floating = floating, IsWorld = true }).Hidden();
    }

    public void SetElement(Action elementTapped, UiRect target)
    {
        Bind(elementTapped);
        Floating.Target = target.Object;
        Show();
    }

    public override void Show()
    {
        if (!Floating.MayShow) return;
        // The event tells only of changes, so the present state is asked for here.
        FollowAvailability(AdManager.IsRewardedAvailable(RewardedPlacement.RerollRequest));
        base.Show();
    }

    public override void Hide() => Floating.Hide();
    public void UpdatePosition() => Floating.UpdatePosition();
    public void HandleScaling(float relativeZoom) => Floating.HandleScaling(relativeZoom);

    public override void OnElementTap()
    {
        if (IsPending) return;
        if (FirstTapDone) Confirm();
        else Ask(IsWorld);
    }

    protected override void OnCreated() => AdManager.OnRewardedAvailabilityChanged += FollowAvailability;
    protected override void OnDestroyed() => AdManager.OnRewardedAvailabilityChanged -= FollowAvailability;

    /// <summary>
    /// A subscriber without ads doesn't wait; with no player loaded, the key waits until a film is
    /// ready.
    /// </summary>
    private void FollowAvailability(bool isAvailable) => IsPending = !isAvailable && PlayerData.Client is not { HasNoAdsSubscription: true };
}
