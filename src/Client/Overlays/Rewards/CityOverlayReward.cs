/*
 * Runs one pooled group of up to three reward bubbles. Show places the group over the town and
 * starts the bubbles, each of which grants what it still owes when it ends or is cancelled. The
 * first to end calls AddBackToPool, which hides the group and hands it back to
 * OverlayRequestRewardHandler. The field _showing is the token of the present run: it's null while
 * the group is idle, and the End of a run with another token does nothing.
 */
using Client.Cameras;
using Client.Overlays.Elements;
using Client.Services.Ads;
using Client.Sounds;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Overlays.Rewards;

/// <summary>The rewards of one order over its town. A click takes them at once; the key on the coins offers more for a film.</summary>
public sealed partial class CityOverlayReward : Component
{
    private static readonly Vector3 Raised = new(0, 5, 0);

    /// <summary>Canvas units, over the town's orders when these stay to be clicked.</summary>
    private const float RoomForOrders = 120;

    public UIOverlayReward CoinsReward = null!, PlayerXPReward = null!, CityXPReward = null!;
    public Key AdButton = null!;

    /// <summary>All that the group takes on the screen.</summary>
    public UiRect Room = null!;

    /// <summary>Canvas units.</summary>
    public float DistanceBetweenRewards = 104, DistanceBetweenCity = 200;

    public bool HideCityRequestOverlay = true;

    private float _currentRelativeZoom = float.MaxValue;
    private Action? _onAdWatched;

    // Tells the bubbles of one order from those of the next, which may come before the last has ended.
    private object? _showing;

    [NotAuthored] public CityData? City { get; private set; }

    private UIOverlayCity? CityOverlay => UIOverlayManager.Current?.Get(City?.GetClientScript()) as UIOverlayCity;

    /// <summary>
    /// Coins always count, so the result is 1 to 3: with 0 experience for the town and 5 for the
    /// player it's 2.
    /// </summary>
    public static int GetRewardCount(TransportableRequest request) =>
        1 + (request.XPValueForCity() > 0 ? 1 : 0) + (request.XPValueForPlayer() > 0 ? 1 : 0);

    public static UIAudioTypes GetCompleteSound(RequestLength length) => length switch
    {
        RequestLength.Large => UIAudioTypes.RequestCompletedLarge,
        RequestLength.Medium => UIAudioTypes.RequestCompletedMedium,
        _ => UIAudioTypes.RequestCompletedSmall,
    };

    /// <summary>
    /// The new token is set before StartBubbles, because InitSequence first completes a bubble's
    /// former run, whose End must not pool the group again.
    /// </summary>
    public void Show(TransportableRequest request, CityData city)
    {
        (City, _showing) = (city, new());
        Object.SetActive(true);
        // The offset below is multiplied by LocalScale.Y, so the scale has to be up to date first.
        FollowZoom();
        Object.Position = city.Position;
        var hasMore = city.Requests.Exists(other => other != request && !other.IsNone && !other.IsCollected);
        // With other orders open and a scale of 0.5 this is (200 + 120) * 0.5 = 160 upwards.
        Object.LocalPosition += Vector3.Up * ((DistanceBetweenCity + (hasMore ? RoomForOrders : 0)) * Object.LocalScale.Y);
        UIOverlayManager.Current?.MakeReachable(Object, Room, hasMore ? CityOverlay : null);

        StartBubbles(request, city);
        OfferAd(request);
        AudioManager.Current?.PlayOneShot(GetCompleteSound(request.Length));
        if (HideCityRequestOverlay && !hasMore) CityOverlay?.SetVisibilityOverlayPositionParent(false);
    }

    /// <summary>
    /// A zero vector from the overlay counts as no icon, and the bubbles then rise from the place
    /// itself.
    /// </summary>
    public Vector3 GetRequestWorldPosition(TransportableRequest request) =>
        CityOverlay?.GetRequestWorldPosition(request) is { } icon && icon != Vector3.Zero ? icon : request.Facility.Position;

    /// <summary>From left to right, within the group.</summary>
    public Vector3[] GetRewardPositions(int count)
    {
        // At a distance of 104, three bubbles stand at -104, 0 and 104, and two at -52 and 52; the
        // middle or single one is raised by 5.
        var step = Vector3.Right * DistanceBetweenRewards;
        return count switch
        {
            3 => [-step, Raised, step],
            2 => [-step / 2, step / 2],
            _ => [Raised],
        };
    }

    public void AddBackToPool()
    {
        if (_showing is null) return;

        // Read before AddRewardToPool, whose OnFinished listener may show this group again for
        // another town.
        var (overlays, town) = (UIOverlayManager.Current, City?.GetClientScript());
        if (HideCityRequestOverlay) CityOverlay?.SetVisibilityOverlayPositionParent(true);
        _showing = null;
        Object.SetActive(false);
        overlays?.OverlayRequestRewardHandler.AddRewardToPool(this);
        overlays?.DoElementActions(town, refresh: true, checkVisibility: true, updateVisibility: true);
    }

    public void RewardSequenceTapped()
    {
        if (_showing is null) return;

        AudioManager.Current?.PlayOneShot(UIAudioTypes.SelectGeneric);
        Finish();
    }

    /// <summary>Grants what still hangs over the town.</summary>
    public void Finish()
    {
        // The first call may already pool the group; the others still grant theirs, and a bubble
        // that has ended has nothing left to run.
        foreach (var bubble in (ReadOnlySpan<UIOverlayReward>)[CityXPReward, CoinsReward, PlayerXPReward]) bubble.CancelSequence();
    }

    public void AdButtonTapped()
    {
        // taken now: when the film ends, this group may show another order
        (var grant, _onAdWatched) = (_onAdWatched, null);
        if (_showing is null || grant is null) return;

        RewardSequenceTapped();
        AdManager.Watch(RewardedPlacement.RewardBoostAd, grant);
    }

    public void HandleElementZooming(float relativeZoom)
    {
        if (UIOverlayManager.Current is { } overlays && overlays.DefaultZoomInfo.TryFollow(relativeZoom, ref _currentRelativeZoom, out var scale))
            Object.LocalScale = scale;
    }

    protected override void OnAfterWorld() => FollowZoom();

    private void FollowZoom() => HandleElementZooming(CameraScript.Current?.GetZoomRelative() ?? 0);

    private void StartBubbles(TransportableRequest request, CityData city)
    {
        var (start, showing, playerXP) = (GetRequestWorldPosition(request), _showing, request.XPValueForPlayer());
        // The player's experience takes the left end and the coins the right; the town's goes to
        // the middle when there are three, and to the left without player experience.
        var ends = GetRewardPositions(GetRewardCount(request));
        // The coins' sequence brings the key in again after 0.6 seconds, but not while the
        // tutorial is active.
        AdButton.SetActive(false);
        // They end in this order, which is the server's: what comes after the experience may count for the next level's jobs.
        Start(CityXPReward, request.XPValueForCity(), ends[playerXP > 0 ? 1 : 0]);
        CoinsReward.InitSequence(start, ends[^1], request.GetSCValue(), city, AdButton.Object, End);
        Start(PlayerXPReward, playerXP, ends[0]);

        void Start(UIOverlayReward bubble, int amount, Vector3 end)
        {
            if (amount > 0) bubble.InitSequence(start, end, amount, city, adButton: null, End);
            else bubble.SetActive(false);
        }

        void End()
        {
            if (_showing == showing) AddBackToPool();
        }
    }

    private void OfferAd(TransportableRequest request)
    {
        // The amount and the sandbox are fixed here, so the grant needs neither the request nor
        // the group later.
        var (extra, sandbox) = (new CoinsReward { Value = request.GetAdSCValue() }, request.Facility.Sandbox);
        AdButton.Text = $"+{LocalizationHelper.FormatPercent(Parameters.Current.RequestTierAdRewards[(int)request.TransportableInfo.MyTier])}";
        _onAdWatched = () => extra.GiveRewardAsItem(sandbox);
    }
}
