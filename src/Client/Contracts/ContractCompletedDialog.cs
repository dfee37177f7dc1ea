/*
 * Shows a finished contract and pays for it on closing. ShowContractCompleteSequence checks the
 * slot, Init fills the row and the reward cards, and GameSequenceManager then plays the sequence.
 * FinishContractCompleteSequence collects the reward, hides the dialog and clears it for the next
 * contract. IgContractSlot links the two ends: it is set while a reward is still to be collected
 * and null otherwise.
 */
using Client.Hud;
using Client.Rewards;
using Client.Sequences;
using Client.Sounds;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Contracts;

/// <summary>A finished contract with its stars, and then its rewards as cards. They are paid when it closes, and not before.</summary>
public sealed partial class ContractCompletedDialog : RewardDialogBase
{
    private static ContractCompletedDialog? _instance;

    public SceneObject ContractAnimationContainer = null!;
    public UiGroup ContainerCanvasGroup = null!;
    public UIContractCompletedElement BigContractElement = null!;

    /// <summary>
    /// The static field may outlive the scene object, so a dialog that is no longer alive is given
    /// out as null.
    /// </summary>
    public static ContractCompletedDialog? Current => _instance.IsAlive() ? _instance : null;

    public InGameContractSlot? IgContractSlot { get; private set; }
    public AnimationSettings Animation { get; } = new();
    public override CardAnimationSettings CardAnimation => Animation;

    public static UIAudioTypes GetCompletedSound(Parameters.Contract.ContractTier tier) => tier switch
    {
        Parameters.Contract.ContractTier.Gold => UIAudioTypes.ContractCompletedGold,
        Parameters.Contract.ContractTier.Silver => UIAudioTypes.ContractCompletedSilver,
        _ => UIAudioTypes.ContractCompletedBronze,
    };

    public bool IsActive() => Parent.ActiveInHierarchy;

    public void ShowContractCompleteSequence(InGameContractSlot slot)
    {
        // A slot without a contract is ignored, and so is a call while the dialog is open, which
        // would replace a reward not yet collected.
        if (slot.IgContract is not { Contract: not null } || IsActive()) return;

        Init(slot);
        GameSequenceManager.Instance.TriggerContractCompletedSequence(this);
    }

    /// <summary>
    /// Needs a slot with a contract and its terms; ShowContractCompleteSequence checks both
    /// beforehand.
    /// </summary>
    public void Init(InGameContractSlot slot)
    {
        var contract = slot.IgContract!;
        Open();
        (ContractAnimationContainer.LocalPosition, ContractAnimationContainer.LocalScale) = (Vector3.Zero, Vector3.One);
        // The dialog is hidden and used again, not rebuilt, so the container is put back to its
        // place, full size and visibility each time.
        ContractAnimationContainer.SetActive(true);
        ResourceUIHandler.Current?.ToDeactivateBtnHUD(HUDFlags.Resources);
        AudioManager.Current?.PlayOneShot(GetCompletedSound(contract.Contract!.Tier));

        IgContractSlot = slot;
        BigContractElement.SetDataDirect(contract);
        // No reward becomes an empty one, whose zero amounts then give no cards.
        var reward = contract.GetReward() ?? new();
        AddCard("General/PLAYER_XP_TEXT", reward.PlayerXP, Parameters.PlayerRewardType.PlayerXP);
        AddCard("General/TYPE_NOTES_PLURAL", reward.HC, Parameters.PlayerRewardType.Notes);
        AddCard("General/TYPE_COINS_PLURAL", reward.SC, Parameters.PlayerRewardType.Coins);
        InitAdButton(reward.SC, Parameters.Current.ContractAdRewardBoost);
    }

    public override void SetCards() => LayOutCards();

    public void FinishContractCompleteSequence()
    {
        if (IgContractSlot is not { } slot) return;

        // Cleared before anything is paid, so a second press of the key returns above and the
        // reward is collected only once.
        IgContractSlot = null;
        slot.CollectReward();
        Parent.SetActive(false);
        ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.Resources);
        Unregister();
        Cleanup();
        // Comes last, when the reward is collected and this dialog is out of the way of the next
        // sequence.
        PlayerData.Client!.TryBeginLevelUpSequence();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
    }

    private void AddCard(string title, int amount, Parameters.PlayerRewardType type)
    {
        // Only what is really paid gets a card: 50 experience, 0 notes and 200 coins make two.
        if (amount <= 0) return;

        GenerateRewardCard(RewardCard.ForAmount(Texts.Translate(title), amount, ObjectParams.Current.GetRewardSprite(type, amount)));
    }

    public sealed class AnimationSettings : CardAnimationSettings
    {
        public float ContainerShowScale = 1.25f;
        public float ContainerShowDuration = 0.25f;
        public Ease ContainerScaleShowEase = Ease.InQuart;
        public float ContainerHideScale = 0.5f;
        public float ContainerHideDuration = 0.25f;
        public Ease ContainerScaleHideEase = Ease.OutQuart;
        public float ContainerFadeDelay = 0.15f;
        public float ContainerFadeDuration = 0.2f;

        /// <summary>The seconds for a full bar.</summary>
        public float ProgressBarDuration = 1.5f;
    }
}
