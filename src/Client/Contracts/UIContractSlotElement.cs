/*
 * Shows one contract slot and passes the player's wishes on to it. InitSlot binds the slot and
 * Refresh draws it; UpdateStates, which Refresh and each deed call, decides which faces and keys
 * are seen. Accepting, collecting and rerolling first check the slot, then act on it or send an
 * event, and while the slot is pending the card is covered and takes no input. A reward with stars
 * goes through ContractCompletedDialog, which collects it on closing.
 */
using Client.Jobs;
using Client.Services.Ads;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Contracts;

/// <summary>The card of one slot: locked, empty, or with a contract that is offered, running or over. Each deed waits for the server.</summary>
public sealed partial class UIContractSlotElement : Component
{
    public Label NameText = null!, DescriptionText = null!, UnlockLevelText = null!, RerollCostText = null!;
    public Key AcceptButton = null!, RerollButton = null!, ClaimButton = null!, UnableToClaimButton = null!;
    public UIContractElement ContractElement = null!;
    public SceneObject ActiveParentGo = null!, UnavailableParentGo = null!, LockedParentGo = null!;

    /// <summary>One of these stands at the foot: not yet accepted, running, over.</summary>
    public SceneObject PendingParentGo = null!, AcceptedParentGo = null!, FinishedParentGo = null!;

    public Marker SealImage = null!;

    /// <summary>Covers the card while it waits for the server.</summary>
    public Image RerollErrorElementsGo = null!;

    /// <summary>Signs of what three stars pay.</summary>
    public SceneObject ExperienceParentGo = null!, CoinsParentGo = null!, NotesParentGo = null!;

    /// <summary>A contract about several things has the picture of its kind, so they stand beside that.</summary>
    public Image CargoPattern = null!;

    public List<UIRatingElement> Ratings = [];

    /// <summary>
    /// Null until InitSlot; Refresh and the deeds then do nothing, but IsLocked and UpdateStates
    /// rely on it being set.
    /// </summary>
    private InGameContractSlot? _slot;

    public bool CanGetNew => _slot is { IgContract: null } && !IsLocked;

    private static PlayerData Player => PlayerData.Client!;
    private static bool RerollsByAd => Parameters.Current.ContractRerollUseAd;
    /// <summary>
    /// An empty slot passes as well, because null is also "not accepted". A running or finished
    /// contract doesn't, nor does a slot that waits.
    /// </summary>
    private bool CanReroll => _slot is { IsPending: false, IgContract: not { IsAccepted: true } };
    private bool IsLocked => _slot!.IsLocked(Player.LevelInfo.Level);

    public static Sprite? GetHighlightSprite(Parameters.Contract.ContractTier tier) => tier switch
    {
        Parameters.Contract.ContractTier.Gold => new("plate/chosen"),
        Parameters.Contract.ContractTier.Silver or Parameters.Contract.ContractTier.Bronze => new("plate/done"),
        _ => null,
    };

    /// <summary>
    /// Binds without drawing anything but the level, so Refresh has to follow.
    /// </summary>
    public void InitSlot(InGameContractSlot slot)
    {
        _slot = slot;
        UnlockLevelText.Text = LocalizationHelper.FormatInt(slot.UnlockLevel);
    }

    public void Refresh()
    {
        if (_slot is null) return;

        // Comes before the return below, so that a locked or empty slot still gets its proper
        // face.
        UpdateStates();
        if (IsLocked || _slot.IgContract is not { Contract: { } terms } contract) return;

        (NameText.Text, DescriptionText.Text) = (contract.GetLocalizedName(), contract.GetLocalizedDesc() + DescribeTarget(contract));
        ShowPrizes(terms.ThreeStarRating.Reward);
        ContractElement.SetData(_slot, static () => true);
        // A single thing is already the main picture, by ContractBar.GetIcon, so only two or more
        // are listed. An empty list clears what an earlier contract left.
        var cargo = terms.ActionData?.GetExtendedTypeSprites() is { Length: > 1 } several ? several : [];
        CargoPattern.ShowEach(cargo, static (image, sprite) => image.Sprite = sprite);
        foreach (var (index, rating) in terms.GetRatings().Index())
        {
            var goal = terms.ActionData?.GetUnitsString(terms.GetRatingRequiredCount(rating)) ?? "";
            // Only the highest level reached is marked: with two stars earned that is index 1, and
            // with none no row at all.
            Ratings[index].SetData(goal, rating, GetHighlightSprite(terms.Tier), highlight: contract.CompletedRewardCount() == index + 1);
        }
    }

    /// <summary>
    /// Checks nothing itself; CanGetNew tells whether the slot is open and empty.
    /// </summary>
    public void Create() => Ask(isReroll: false);

    public void AcceptContract()
    {
        // An empty slot fails this pattern too, so a second press or a missing contract does
        // nothing.
        if (_slot is not { IsPending: false, IgContract.IsAccepted: false }) return;

        Play(UIAudioTypes.ContractAccept);
        _slot.AcceptContract();
        UpdateStates();
    }

    public void CollectReward()
    {
        if (_slot is not { IsPending: false, IgContract: { } contract } || !contract.IsFinished()) return;

        // With at least one star the dialog takes over and collects the reward when it closes.
        // Without one there is nothing to celebrate, and the slot is cleared directly.
        if (contract.AnyCompleted())
        {
            // The panel makes way before the dialog opens.
            UIJobsContractsPanel.Current?.InstantHide();
            ContractCompletedDialog.Current?.ShowContractCompleteSequence(_slot);
        }
        else
        {
            Play(UIAudioTypes.ContractGetNew);
            _slot.CollectReward();
        }

        UpdateStates();
    }

    public void RerollContract()
    {
        if (!CanReroll) return;

        // Used only when coins pay. TryPayCoins is handed this same method, so a later call
        // through it passes the check above again.
        var price = Parameters.Current.ContractReRollCostSC;
        if (RerollsByAd)
        {
            // Reroll runs only when the film calls back, so nothing is asked of the server yet.
            AdManager.Watch(RewardedPlacement.RerollContract, Reroll);
        }
        else if (Player.TryPayCoins(price, RerollContract))
        {
            Reroll();
            AnalyticsManager.ContractReroll(price);
        }
    }

    // Nobody announces that a contract's time is over.
    protected override void OnFrame()
    {
        // Refresh hides the running foot once the contract is finished, which makes this condition
        // false again, so the card is redrawn once and not in every frame.
        if (AcceptedParentGo.ActiveInHierarchy && _slot?.IgContract?.IsFinished() == true) Refresh();
    }

    /// <summary>The place or the model that alone counts, in a line of its own.</summary>
    private static string DescribeTarget(InGameContract contract)
    {
        // A place named by the filter goes before the target of the action; an empty name counts
        // as none.
        var name = contract.Filter?.GetTargetName(contract.Sandbox) is { Length: > 0 } place
            ? place
            : contract.Contract?.ActionData?.GetTargetName();
        // Brings its own line break, so it can be added to the description, and stays empty when
        // nothing is named.
        return string.IsNullOrEmpty(name) ? "" : $"\n{Term.Of("General/TARGET_PARAM_0", $"<color=green>{name}</color>")}";
    }

    private static void Play(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);

    private void ShowPrizes(Parameters.ContractReward best)
    {
        ExperienceParentGo.SetActive(best.PlayerXP > 0);
        CoinsParentGo.SetActive(best.SC > 0);
        NotesParentGo.SetActive(best.HC > 0);
    }

    private void Reroll()
    {
        // A film takes its time, and the offer may have been accepted before it began.
        if (!CanReroll) return;

        Play(UIAudioTypes.ContractReroll);
        Ask(isReroll: true);
        // Shows at once whether the slot is now pending, without waiting for the answer.
        UpdateStates();
    }

    /// <summary>
    /// The event names the slot by its index and covers both wishes: a first contract for an empty
    /// slot and another in place of an offer.
    /// </summary>
    private void Ask(bool isReroll) => _slot?.Sandbox.SendEvent.ContractCreated(new() { Index = _slot.Index, IsReroll = isReroll });

    private void UpdateStates()
    {
        var (contract, isPending) = (_slot!.IgContract, _slot.IsPending);
        var (isAccepted, isFinished) = (contract is { IsAccepted: true }, contract?.IsFinished() == true);
        LockedParentGo.SetActive(IsLocked);
        ActiveParentGo.SetActive(!IsLocked && contract is not null);
        // While a new contract is on its way the slot isn't called empty; the waiting cover shows
        // instead.
        UnavailableParentGo.SetActive(!IsLocked && contract is null && !isPending);
        RerollErrorElementsGo.SetActive(isPending);
        SealImage.SetActive(isAccepted);
        // A missing contract also counts as not accepted, but then the face around this foot is
        // hidden.
        PendingParentGo.SetActive(!isAccepted);
        AcceptedParentGo.SetActive(isAccepted && !isFinished);
        // Over means accepted and finished, so of the three feet exactly one is on.
        FinishedParentGo.SetActive(isAccepted && isFinished);
        ClaimButton.SetActive(contract?.AnyCompleted() == true);
        // The exact opposite of the line above, null included, so one of the two keys is always
        // there.
        UnableToClaimButton.SetActive(contract?.AnyCompleted() != true);
        Get<UiGroup>()!.Interactable = !isPending;
        // The reroll key stands only in the foot of an offer, so its price and state needn't be
        // worked out otherwise.
        if (!isAccepted) UpdateRerollKey();
    }

    private void UpdateRerollKey()
    {
        // With the subscription no film has to be ready.
        var hasFilm = Player.HasNoAdsSubscription || AdManager.IsRewardedAvailable(RewardedPlacement.RerollContract);
        var price = RerollsByAd ? "<sprite=3>" : LocalizationHelper.GetPriceWithIcon(Price.NewCoinPrice(Parameters.Current.ContractReRollCostSC));
        // Whether a film is ready matters only when films pay; with coins, the slot and
        // ContractManager decide.
        var isPossible = CanReroll && ContractManager.IsRerollAllowed() && (!RerollsByAd || hasFilm);
        RerollCostText.Text = price;
        // Only a reroll by film is shown as pending; one for coins that isn't possible is just
        // disabled.
        RerollButton.IsPending = RerollsByAd && !isPossible;
        RerollButton.Button.Interactable = isPossible;
    }
}
