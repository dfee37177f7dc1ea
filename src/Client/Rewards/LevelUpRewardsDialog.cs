/*
 * Runs one level-up celebration from its opening to its release. Init opens the dialog, sets the
 * shield back, writes the level, makes the cards from LevelUnlocks and offers a coin boost if the
 * level pays coins. SetCards then lays the cards out and brings in the band, and
 * FinishLevelUpRewards gives the HUD back and clears up. The ambient loop spans these steps: Init
 * starts it, and StopAmbient or the destruction of the dialog ends it.
 */
using Client.Hud;
using Client.Sounds;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Sound;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Sounds;

namespace Client.Rewards;

/// <summary>The shield of a new level, and then a card for everything that the level brings. The level itself has paid already.</summary>
public sealed partial class LevelUpRewardsDialog : RewardDialogBase
{
    private static LevelUpRewardsDialog? _instance;

    public Label LevelText = null!;
    public Image Shield = null!;
    public SceneObject ShieldElementsParent = null!;
    public ParticleSystem ShieldEffectWhite = null!;
    public UiGroup ShieldCanvasGroup = null!;

    /// <summary>Repeats the level when the shield has gone.</summary>
    public SceneObject Band = null!;

    public Label BandText = null!;

    /// <summary>Where the card of a new area goes in the end.</summary>
    public SceneObject UnlockDialog = null!;

    private AudioSource? _ambientSource;

    /// <summary>
    /// Asks whether the instance still lives, because the static field keeps its reference after
    /// the dialog has been destroyed.
    /// </summary>
    public static LevelUpRewardsDialog? Current => _instance.IsAlive() ? _instance : null;

    public AnimationSettings Animation { get; } = new();
    public override CardAnimationSettings CardAnimation => Animation;
    /// <summary>
    /// Follows the frame that Furnish assigned as Parent, so it turns false once
    /// FinishLevelUpRewards switches that off.
    /// </summary>
    public bool IsDialogCurrentlyVisible => Parent.ActiveInHierarchy;

    /// <param name="level">The company may have climbed on while this one waited for its turn.</param>
    public void Init(Parameters.PlayerLevelInfo level)
    {
        // The source arrives through a callback, so _ambientSource stays null until then, and also
        // when there is no AudioManager.
        AudioManager.Current?.PlayLooping(UIAudioTypes.PlayerLevelUpAmbient, source => _ambientSource = source);
        Open();
        ResetShield();
        Band.SetActive(false);
        ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.Resources);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PlayerLevelUp);
        LevelText.Text = $"{level.Level}";
        BandText.Say(Term.Of("General/LEVEL_VALUE_TEXT_PARAM_0", level.Level));

        GenerateRewardCards(level);
        // A level without a coin reward gives null here, and the ad button is not set up.
        if (FindCoins(level) is { } coins) InitAdButton(coins.IntValue, Parameters.Current.LevelUpAdRewardBoost);
    }

    public static Parameters.PlayerReward? FindCoins(Parameters.PlayerLevelInfo level) =>
        level.Rewards.Find(reward => reward.Type == Parameters.PlayerRewardType.Coins);

    public override void SetCards()
    {
        LayOutCards();
        Band.SetActive(true);
        // Has to be zero before the tween starts, or the band would stand at full size at once
        // instead of growing.
        Band.LocalScale = Vector3.Zero;
        Band.ScaleTo(1, Animation.CardMove).SetEase(Animation.CardMoveEase);
    }

    /// <summary>
    /// Null when the level opens no area; among several such cards the first one counts.
    /// </summary>
    public PlayerLevelUnlockItem? GetAreaCard() => Rewards.Find(card => card.Type == PlayerLevelUnlockItem.CardType.Area);

    public void FinishLevelUpRewards()
    {
        ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.All);
        Parent.SetActive(false);
        Cleanup();
        Unregister();
    }

    public void StopAmbient()
    {
        // The source may be null or destroyed by now. Forgetting it afterwards makes a second call
        // do nothing.
        if (_ambientSource.IsAlive()) _ambientSource.Stop();
        _ambientSource = null;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        StopAmbient();
    }

    private void ResetShield()
    {
        (ShieldElementsParent.LocalPosition, ShieldElementsParent.LocalScale) = (Vector3.Zero, Vector3.One);
        // The shield alone starts at nothing, inside a parent at full size, so it can grow
        // independently of the rays and the caption.
        Shield.Object.LocalScale = Vector3.Zero;
        ShieldEffectWhite.SetActive(false);
        ShieldElementsParent.SetActive(true);
    }

    private void GenerateRewardCards(Parameters.PlayerLevelInfo level)
    {
        var sandbox = SandboxData.Client!;
        var unlocks = new LevelUnlocks(sandbox, level);
        foreach (var card in unlocks.GetCards()) GenerateRewardCard(card);
        // One event goes out for each new vehicle, in list order, without waiting for its card to
        // be turned.
        foreach (var vehicle in unlocks.NewVehicles) sandbox.SendEvent.SetLastUnlockedVehicleType(vehicle.Type);
    }

    /// <summary>
    /// CardMove and CardMoveEase come from the base type. CardAnimation hands out the same object
    /// as Animation, so a change made through one is seen through the other.
    /// </summary>
    public sealed class AnimationSettings : CardAnimationSettings
    {
        public float ShieldShowScale = 1.5f;
        public float ShieldShowDuration = 0.25f;
        public Ease ShieldScaleShowEase = Ease.OutExpo;
        public float ShieldHideDuration = 0.25f;
        public Ease ShieldMoveHideEase = Ease.OutBack;
        public float ShieldHideScale = 0.5f;
        public Ease ShieldScaleHideEase = Ease.OutQuart;
        public float ShieldFadeDuration = 0.2f;
        public float ShieldFadeDelay = 0.15f;
    }
}
