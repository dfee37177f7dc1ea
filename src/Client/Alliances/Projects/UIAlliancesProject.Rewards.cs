/*
 * Shows the points and rewards of the weekly project, and leads the player from choosing his
 * rewards to collecting them. A click on a tile opens the context menu, whose answer arrives in
 * one of the Confirm methods. These note the choice, send it, and let GoOnTo open the next tier
 * that needs one. The end key starts collecting: a chosen booster is first offered for use or for
 * the inventory, then the request for all rewards goes out. In the project, choices are numbers
 * from 1, and 0 means that none was made.
 */
using Client.Interface.Tooltips;
using Client.PanelKit;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances.Projects;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Rewards;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Alliances.Projects;

public sealed partial class UIAlliancesProject
{
    private const float BarSeconds = 0.3f;

    public RewardTierReference PlayerReward = null!;
    public List<RewardTierReference> RewardTiers = [];
    public Key ProjectEndButton = null!;

    /// <summary>
    /// Counts from 0. ConfirmTierReward learns from it which tier the menu was opened for.
    /// </summary>
    private int _selectedRewardTier;

    /// <summary>The player has that week's booster. Until the server has answered, he may ask for the other rewards again.</summary>
    private int? _weekOfLastBooster;

    public static void SelectPlayerReward(UiRect rect) => ContextMenu.Show(GetChoice(rect) with { ShowProjectPlayerRewards = true });

    /// <summary>
    /// The tier has to be noted before the menu opens, because the answer brings the index of the
    /// reward alone.
    /// </summary>
    public void SelectTierReward(int tier)
    {
        _selectedRewardTier = tier;
        ContextMenu.Show(GetChoice(RewardTiers[tier].ButtonRect) with { ShowProjectTierRewards = true, Index = tier });
    }

    public void RefreshProgress()
    {
        if (Project is not { AllianceProject: var shared } project) return;

        PlayerReward.ShowPoints(project.ProjectPoints, Rules.AllianceProject.PlayerPointLimit, BarSeconds);
        // Each tier's bar takes longer than the one before: 0.3 seconds, then 0.6, then 0.9 and so
        // on.
        foreach (var (index, tier) in RewardTiers.Index())
            tier.ShowPoints(shared.Points, shared.Scale.Tiers[index].PointRequirement, BarSeconds * (index + 1));
        ShowRewards(project);
    }

    /// <summary>
    /// The choice is written to the project at once, so that the page shows it without waiting for
    /// the server. In the message, tier number 0 stands for the personal reward.
    /// </summary>
    public void ConfirmPersonalReward(int index)
    {
        Project!.ChosenPlayerRewardNumber = index + 1;
        Send.AllianceProjectRewardChoose(tierNumber: 0, index + 1);
        GoOnTo(0);
    }

    /// <summary>
    /// For the second tier (_selectedRewardTier 1) and the third reward (index 2) this stores 3 at
    /// [1], sends tier 2 with reward 3, and goes on to the tier at index 2.
    /// </summary>
    public void ConfirmTierReward(int index)
    {
        Project!.ChosenTierRewardNumbers[_selectedRewardTier] = index + 1;
        Send.AllianceProjectRewardChoose(_selectedRewardTier + 1, index + 1);
        GoOnTo(_selectedRewardTier + 1);
    }

    /// <summary>This key leads to the first choice that is open, and collects when none is.</summary>
    public void RefreshProjectEndButton()
    {
        if (Project is not { } project) return;

        // Searches the reached tiers alone for a 0. With the choices 1, 0, 0 and two tiers reached
        // the result is 1; with one tier reached it is -1. TiersReached must not exceed the length
        // of the array, or IndexOf throws.
        var openTier = Array.IndexOf(project.ChosenTierRewardNumbers, 0, 0, project.AllianceProject.TiersReached);
        // The order of these cases is the order in which the player is led: own reward, then the
        // tiers, then collecting.
        if (project is { HasEarnedPersonalReward: true, ChosenPlayerRewardNumber: 0 })
            Label("Alliance/SELECT_TEXT", Tone.Gold, () => SelectPlayerReward(PlayerReward.ButtonRect));
        else if (openTier >= 0) Label("Alliance/SELECT_TEXT", Tone.Gold, () => SelectTierReward(openTier));
        else if (project.HasEnded) Label("General/RETURN_REQUEST_COLLECT_COLLECTNOW_BUTTON", Tone.Green, CollectProjectRewardsBegin);

        void Label(Term text, Tone tone, Action action)
        {
            ProjectEndButton.Caption.Say(text);
            Offer(ProjectEndButton, action, tone);
        }
    }

    /// <summary>
    /// The booster is asked about once per project. On a second attempt in the same week this goes
    /// straight to collecting, so that it isn't handed out twice.
    /// </summary>
    public void CollectProjectRewardsBegin()
    {
        if (GetChosenBooster(Project!) is { } booster && Project!.ID != _weekOfLastBooster) OfferBooster(booster);
        else CollectProjectRewardsComplete();
    }

    public void CollectProjectRewardsComplete()
    {
        if (Project is not { } project) return;

        // Stops at the first tier without a choice, so that a reward's position in the list still
        // tells its tier. The choices 2, 1, 0 give two rewards, while 1, 0, 2 give just the first.
        var tierRewards = Enumerable.Range(0, project.ChosenTierRewardNumbers.Length)
            .Select(tier => GetChosenReward(project, tier))
            .TakeWhile(static reward => reward is not null)
            .Select(static reward => reward!.Type);
        Send.AllianceProjectRewardsCollect(GetChosenBooster(project)?.Value.BoosterType, [.. tierRewards]);
        // Disarms the key, so that a second click doesn't send the request again.
        Refuse(ProjectEndButton);
    }

    private static UIAlliancesContextMenuParam GetChoice(UiRect rect) =>
        new() { Target = rect, Pivot = UIPivot.Right, MessageSubText = Texts.Translate("Alliance/CHOOSE_YOUR_REWARD_TEXT") };

    /// <summary>
    /// With no choice made the index is 0 - 1 = -1, for which ElementAtOrDefault gives null instead
    /// of throwing.
    /// </summary>
    private static BoosterReward? GetChosenBooster(PlayerAllianceProject project) =>
        project.PlayerRewards.RewardChoices.ElementAtOrDefault(project.ChosenPlayerRewardNumber - 1);

    private static Parameters.PlayerReward? GetChosenReward(PlayerAllianceProject project, int tier) =>
        project.PlayerRewards.Tiers[tier].RewardChoices.ElementAtOrDefault(project.ChosenTierRewardNumbers[tier] - 1);

    private void ShowRewards(PlayerAllianceProject project)
    {
        var booster = GetChosenBooster(project)?.GetIcon();
        PlayerReward.ShowReward(project.HasEarnedPersonalReward, booster, () => SelectPlayerReward(PlayerReward.ButtonRect));
        foreach (var (index, tier) in RewardTiers.Index())
        {
            // Null while nothing is chosen, which ShowReward takes as an open choice.
            var chosen = GetChosenReward(project, index)?.GetSprite(useDefault: false);
            tier.ShowReward(index < project.AllianceProject.TiersReached, chosen, () => SelectTierReward(index));
        }
    }

    /// <summary>After one choice comes the next, so that the player walks through all in one go.</summary>
    private void GoOnTo(int tier)
    {
        var project = Project!;
        // Tiles and key are redrawn first, so that the new choice is visible behind the next menu.
        ShowRewards(project);
        RefreshProjectEndButton();
        // The first test also guards the array: after the last tier the index equals its length,
        // but is then no longer below TiersReached. The menu closes as well when the next tier
        // already has its choice.
        if (tier < project.AllianceProject.TiersReached && project.ChosenTierRewardNumbers[tier] == 0) SelectTierReward(tier);
        else ContextMenu.Hide();
    }

    /// <summary>
    /// Both buttons deal with the booster in their own way and then meet in Finish, which collects
    /// the remaining rewards.
    /// </summary>
    private void OfferBooster(BoosterReward booster)
    {
        var panel = QelLibUIManager.Instance.ItemPanel;
        panel.SetData(new()
        {
            Title = "Alliance/PROJECT_FINISHED_TEXT",
            Description = Term.Of(() => booster.GetRewardValue(doShort: false)),
            Rewards = { booster },
            IsHideCloseButtonActive = true,
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            Buttons = { QelLibUIParamButtons.Inventory.GetUIButton_InventoryUseLater(Keep), GetUIButton_UseNow(Use, UniversalButtonType.Green) },
        });
        panel.Show();

        void Keep()
        {
            // Puts the booster into the inventory as an item, to be used later.
            Send.InventoryEntityAdd(booster.GetRewardAsItem()!, isSupportGift: false);
            booster.InvokeClaimEffect(panel.Icon.Object, toInventory: true);
            Finish();
        }

        void Use()
        {
            // Applies the booster right away instead of storing it.
            booster.GiveRewardAsItem(SandboxData.Client!);
            Finish();
        }

        void Finish()
        {
            // Noted before collecting, so that another attempt in this week skips the offer of the
            // booster.
            _weekOfLastBooster = Project?.ID;
            Play(booster.GetClip());
            panel.InstantHide();
            CollectProjectRewardsComplete();
        }
    }
}
