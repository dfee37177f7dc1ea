/*
 * Fills and shows a single shared menu for the alliances' screens. Show clears what the last
 * request left, writes the texts, offers the keys and rewards, then makes the menu visible and
 * registers it for the back button; Hide reverses this. Explain is a lighter form with text alone:
 * it lowers the cover behind the menu, so OnFrame has to watch for the click that closes it. The
 * _explains flag tells the two forms apart.
 */
using Client.Flows;
using Client.Interface.ContextMenus;
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances;

/// <summary>The one plate on which all screens of the alliances explain, ask and offer choices. A click anywhere else closes it.</summary>
public sealed partial class UIAlliancesContextMenu : UIContextMenuBase, IBackButtonHandler
{
    public Label InfoText = null!;
    public Label InfoSubText = null!;
    public Key GrayButton = null!;
    public Key GreenButton = null!;
    public Key BlueButton = null!;
    public Key YellowButton = null!;
    public Key RedButton = null!;
    public AllianceTierRewards AllianceRewards = null!;
    public SceneObject ProjectRewardsParent = null!;
    public List<RewardTile> RewardButtons = [];

    /// <summary>All the screen behind the menu.</summary>
    public Button ContextMenuHideButton = null!;

    private GameState _gameUIState = GameState.Modal;

    /// <summary>There are only words, so the click that closes them does what it was meant for.</summary>
    private bool _explains;

    /// <summary>The second half of the double click that opened it doesn't close it.</summary>
    private double _closableFrom;

    /// <summary>
    /// Raised by every Hide, even if the menu was not visible, as when the dialog changes its view.
    /// </summary>
    public event Action? OnHide;

    public ref GameState GameState => ref _gameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => true;

    public void Explain(Component target, string text, UIPivot side = UIPivot.Top)
    {
        // Explaining the same text at the same target again closes the menu, so a second click
        // works as a toggle.
        if (_explains && IsSameTarget(target.Get<UiRect>()) && InfoText.Text == text)
        {
            Hide();
            return;
        }
        // Show resets _explains and turns the cover on, so the flag, the time and the lowered
        // cover must be set after it.
        Show(new() { Target = target.Get<UiRect>(), Pivot = side, MessageText = text });
        (_explains, _closableFrom) = (true, Clock.UnscaledNow + CurrentClick.LongestDoubleClick);
        ContextMenuHideButton.SetActive(false);
    }

    public void Show(UIAlliancesContextMenuParam param)
    {
        // Without this, keys and tiles of the last request that the new one doesn't use would
        // stay.
        Clear();
        _explains = false;
        (Pivot, Target) = (param.Pivot, param.Target);
        Write(InfoText, param.MessageText);
        Write(InfoSubText, param.MessageSubText);
        Offer(GrayButton, param.GrayButtonText, param.GrayButtonAction);
        Offer(GreenButton, param.GreenButtonText, param.GreenButtonAction);
        Offer(BlueButton, param.BlueButtonText, param.BlueButtonAction);
        Offer(YellowButton, param.YellowButtonText, param.YellowButtonAction);
        Offer(RedButton, param.RedButtonText, param.RedButtonAction);
        // The player must be in an alliance here, as its project is read without a check.
        if (param.ShowProjectAllianceRewards) AllianceRewards.Show(PlayerData.Client!.Alliance!.Project, param.Index);
        // Both kinds of rewards use the same tiles, so the personal ones win if both are asked
        // for.
        if (param.ShowProjectPlayerRewards) OfferPersonalRewards();
        else if (param.ShowProjectTierRewards) OfferTierRewards(param.Index);
        Show();
    }

    public override void Show()
    {
        base.Show();
        ContextMenuHideButton.SetActive(true);
        Register();
    }

    public override void Hide()
    {
        // Leaving the way back once more would put HUD and map right while another screen is on its way.
        var wasVisible = IsVisible;
        base.Hide();
        Clear();
        ContextMenuHideButton.SetActive(false);
        _explains = false;
        if (wasVisible) Unregister();
        // Comes last, when the menu is already emptied and unregistered, so a handler finds it in
        // its closed state.
        OnHide?.Invoke();
    }

    public void NavigateBack(bool visualize = true)
    {
        // While this is set, the back button leaves the menu open and registered.
        if (IsIgnoreHideAndClear) return;

        Target = null;
        Hide();
    }

    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);

    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    protected override void OnFrame()
    {
        // Just the explaining form is closed here; otherwise the cover takes the click.
        if (!_explains || !Pointer.IsReleased(PointerButton.Primary)) return;
        // A release over the target is ignored until the time for a double click has passed. A
        // release elsewhere closes the menu at once, and a missing target counts as elsewhere.
        if (Clock.UnscaledNow > _closableFrom || Target?.Contains(Pointer.Position) != true) Hide();
    }

    private static void Write(Label label, string? text)
    {
        label.Text = text ?? "";
        label.SetActive(!string.IsNullOrEmpty(text));
    }

    /// <summary>
    /// The action decides whether the key is visible: text without an action stays hidden, and an
    /// action without text leaves the caption unchanged.
    /// </summary>
    private static void Offer(Key key, string? text, Action? action)
    {
        ActionToButton(key.Button, action);
        if (!string.IsNullOrEmpty(text)) key.Text = text;
        key.SetActive(action is not null);
    }

    private static string GetValueText(Parameters.PlayerReward reward)
    {
        switch (reward.Type)
        {
            case Parameters.PlayerRewardType.Coins or Parameters.PlayerRewardType.PlayerXP:
                return LocalizationHelper.FormatBigLong(reward.IntValue);
            case Parameters.PlayerRewardType.CoinsByNoteValue:
                // The value is converted with the player's own data, so the tile shows coins.
                return LocalizationHelper.FormatBigLong(PlayerData.Client!.GetCoinsEquivalent(reward.IntValue));
            case Parameters.PlayerRewardType.Fuel or Parameters.PlayerRewardType.Notes or Parameters.PlayerRewardType.Token:
                return $"{reward.IntValue}";
            case Parameters.PlayerRewardType.PlayerXPPercentageByLevel:
                // A value of 25 becomes 0.25; dividing by 100f avoids the integer division that
                // would give 0.
                return LocalizationHelper.FormatPercent(reward.IntValue / 100f);
            default:
                // The tile is still offered, but without a value.
                Logger.LogError("UIAlliancesContextMenu Show unhandled reward type", reward.Type);
                return "";
        }
    }

    /// <summary>
    /// Runs before new content is written and again on hiding. Offering null also takes the old
    /// action off each key.
    /// </summary>
    private void Clear()
    {
        foreach (var label in (Label[])[InfoText, InfoSubText]) Write(label, null);
        foreach (var key in (Key[])[GrayButton, GreenButton, BlueButton, YellowButton, RedButton]) Offer(key, null, null);
        foreach (var tile in RewardButtons) tile.SetActive(false);
        AllianceRewards.SetActive(false);
        ProjectRewardsParent.SetActive(false);
    }

    private void OfferPersonalRewards()
    {
        foreach (var (index, reward) in PlayerData.Client!.AllianceProject!.PlayerRewards.RewardChoices.Index())
        {
            // Extra drivers get their amount on a line above the duration: an amount of 5 gives
            // "+5", then the time.
            var isDrivers = reward.Value.BoosterType == Parameters.PurchasedCurrencyConversion.CustomType.ExtraDrivers;
            var value = (isDrivers ? $"+{reward.Value.Amount}\n" : "") + reward.Value.Timespan.ToStringLocalizedReadableShortPartial();
            OfferReward(index, reward.GetImage(), value, UIAlliancesPanel.Instance.ProjectView.ConfirmPersonalReward);
        }
    }

    /// <summary>
    /// The tier must be a valid index into the project's tiers; it comes from the request's Index.
    /// </summary>
    private void OfferTierRewards(int tier)
    {
        foreach (var (index, reward) in PlayerData.Client!.AllianceProject!.PlayerRewards.Tiers[tier].RewardChoices.Index())
        {
            OfferReward(index, reward.GetSprite(useDefault: false), GetValueText(reward), UIAlliancesPanel.Instance.ProjectView.ConfirmTierReward);
            RewardButtons[index].Stage.Tone = GetTone(reward.Type);
        }
    }

    private static Tone GetTone(Parameters.PlayerRewardType type) => type switch
    {
        Parameters.PlayerRewardType.Coins or Parameters.PlayerRewardType.CoinsByNoteValue => Tone.Gold,
        Parameters.PlayerRewardType.Notes => Tone.Purple,
        Parameters.PlayerRewardType.Fuel => Tone.Teal,
        _ => Tone.Blue,
    };

    /// <summary>
    /// The index selects the tile and is also what the choice reports back, so tiles and choices
    /// must keep the same order.
    /// </summary>
    private void OfferReward(int index, Sprite? picture, string value, Action<int> choose)
    {
        var (tile, button) = (RewardButtons[index], RewardButtons[index].Get<Button>()!);
        tile.Show(picture, value);
        tile.SetActive(true);
        ProjectRewardsParent.SetActive(true);
        ActionToButton(button, () =>
        {
            // The button loses its action before the choice is passed on, so a second click can't
            // choose again. The next offer sets a new action.
            ActionToButton(button, null);
            choose(index);
        });
    }
}
