/*
 * Keeps the key in step with whether a film can be had: OnEnabled asks AdManager when the key is
 * shown, and its event reports later changes. Both end in IsPending, which switches the button,
 * the sign and the spinner together.
 */
using Client.Services.Ads;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.PanelKit;

/// <summary>A panel's key that offers a film. It waits while there is none, and takes one click each time that it is shown.</summary>
public sealed class QelLibBtnAds : Component
{
    public SceneObject IconObject = null!;
    public SceneObject PendingObject = null!;
    public Label Text = null!;
    public Button Button = null!;

    public RewardedPlacement Placement { get; set; }

    public bool IsPending
    {
        get;
        private set
        {
            (field, Button.Interactable) = (value, !value);
            IconObject.SetActive(!value);
            PendingObject.SetActive(value);
        }
    }

    protected override void OnCreated()
    {
        AdManager.OnRewardedAvailabilityChanged += OnRewardedAdAvailabilityChanged;
        // Blocks a second click on the same offer; setting IsPending to false makes the key
        // clickable again.
        Button.Clicked.Add(() => Button.Interactable = false);
    }

    protected override void OnEnabled() => OnRewardedAdAvailabilityChanged(AdManager.IsRewardedAvailable(Placement));
    /// <summary>
    /// The event is static and would otherwise keep calling a destroyed key.
    /// </summary>
    protected override void OnDestroyed() => AdManager.OnRewardedAvailabilityChanged -= OnRewardedAdAvailabilityChanged;

    /// <summary>
    /// With the no-ads subscription the key never waits, even when no film is available.
    /// </summary>
    private void OnRewardedAdAvailabilityChanged(bool available) => IsPending = !available && PlayerData.Client is not { HasNoAdsSubscription: true };
}
