/*
 * Draws one level of a booster or perk on the card and settles what the action key does. ShowLevel
 * comes first, because it fills the texts and takes the key's action away; ShowNeighbours then
 * sets the arrows, and SetAction, Deny or OfferPurchase gives the key its new action. A confirmed
 * purchase ends in OnConfirmUnlock, and HandleAnswer redraws the page and lifts the pending state,
 * which is kept solely in the visibility of PendingObject.
 */
using Client.Flows;
using Client.Interface.ContextMenus;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Alliances.Boosts;

/// <summary>The common part of the pages of boosters and perks: all kinds at the left, and one level of the selected kind at the right.</summary>
public abstract partial class EffectPage : AlliancePage
{
    protected const string LockedHint = "Alliance/BOOSTER-PERK_ERROR_TOOLTIP_1", RoleHint = "Alliance/BOOSTER_ERROR_TOOLTIP_2";

    public RowList<UILoopGridItemAllianceEffect> Grid = null!;
    public Key PrevLevelButton = null!, NextLevelButton = null!;
    public StagePicture Stage = null!;
    public Label NameText = null!, DescText = null!, ActionHeaderText = null!;
    public SupplyAmounts Cost = null!;
    public Key ActionButton = null!;
    public Image PendingObject = null!;

    /// <summary>Until the server has answered, whatever it answers.</summary>
    [NotAuthored] public bool IsPending { get => PendingObject.Object.ActiveSelf; set => PendingObject.SetActive(value); }

    /// <summary>
    /// A player without a seat gives null, which does not equal true, and so may not use them.
    /// </summary>
    protected static bool MayUseSupplies => OwnSeat?.Holds(Rules.AlliancePermissions.UseSupplies) == true;

    /// <summary>Buys the level that is displayed.</summary>
    public abstract void OnConfirmUnlock();

    /// <summary>
    /// Needs a client alliance. Reaching the level is enough: with an unlock level of 5, an
    /// alliance of level 4 is locked out and one of level 5 is not.
    /// </summary>
    protected static bool IsLocked(int unlockLevel) => AllianceData.Client!.LevelInfo.Level < unlockLevel;

    /// <summary>The tiles and the displayed level, as the alliance is now.</summary>
    protected abstract void Redraw();

    protected override void OnLanguageChanged() => Redraw();

    protected void HandleAnswer()
    {
        Redraw();
        IsPending = false;
    }

    /// <summary>The key is left without an action.</summary>
    protected void ShowLevel(string name, int level, Sprite? picture, string description, AlliancePriceTriple price)
    {
        (NameText.Text, Stage.Picture.Sprite, DescText.Text) = (Term.Of(name, level).Text, picture, description);
        Cost.Show(price);
        // Level 1 is the unlocking itself, and all others count as upgrades.
        ActionHeaderText.Text = Texts.Translate(level == 1 ? "General/UNLOCK_PRICE_TEXT" : "General/UPGRADE_PRICE_TEXT");
        ActionButton.Text = Texts.Translate(level == 1 ? "General/UNLOCK_TEXT" : "General/UPGRADE_TEXT");
        // Drops the action of the level shown before; otherwise a caller that sets none would
        // leave the old purchase on the key.
        SetAction(null, Tone.Grey);
    }

    protected void ShowNeighbours<TLevel>(TLevel? previous, TLevel? next, Action<TLevel> display) where TLevel : class
    {
        Lead(PrevLevelButton, previous);
        Lead(NextLevelButton, next);

        void Lead(Key key, TLevel? level)
        {
            // A missing neighbour hides its arrow, so the action below, which relies on a level,
            // cannot be pressed without one.
            key.SetActive(level is not null);
            UIContextMenuBase.ActionToButton(key.Button, () =>
            {
                display(level!);
                Play(UIAudioTypes.Tap);
            });
        }
    }

    protected void SetAction(Action? action, Tone tone = Tone.Green) => Offer(ActionButton, action, tone);

    /// <summary>
    /// The key looks grey but still reacts: pressing it tells the reason.
    /// </summary>
    protected void Deny(string hint) => SetAction(() => ShowHint(hint), Tone.Grey);

    protected void OfferPurchase(AlliancePriceTriple price)
    {
        // The role is tested before the price, so a member without the right hears of that even
        // when supplies are short as well.
        if (!MayUseSupplies) Deny(RoleHint);
        else if (AllianceData.Client!.CanPay(price)) SetAction(() => AskToConfirm(ActionButton, OnConfirmUnlock, UIPivot.Left));
        else SetAction(ShowShortage, Tone.Grey);
    }

    private void ShowShortage()
    {
        UIManager.DoMissingAllianceCurrencies();
        ShowHint("Alliance/NOT_ENOUGH_SUPPLIES_TOOLTIP");
    }

    private void ShowHint(string hint) => Explain(ActionButton, Texts.Translate(hint), UIPivot.Left);
}
