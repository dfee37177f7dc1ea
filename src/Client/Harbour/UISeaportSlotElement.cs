/*
 * Fills one trade deal row and keeps it current. Show stores the ship and the slot, works out
 * which state holds and switches plates and keys to match; DoTimedRefresh and DoTextUpdate then
 * write cargo, rewards and texts. While a slot is set, OnFrame moves the ship along its bar and
 * repeats the timed part once a second has passed. Clicks change nothing here but are passed to
 * the Do actions, which the row's user supplies. Hide clears the slot, and with it the work per
 * frame stops.
 */
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Time;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Localization;

namespace Client.Harbour;

/// <summary>A trade deal: where to, with what, and for how much. What the player is asked or waits for lies on a plate over it.</summary>
public sealed partial class UISeaportSlotElement : Component
{
    public Image TradeCityIcon = null!;
    public Label TradeCityName = null!, TimeLabel = null!, FuelLabel = null!;
    public QelLibUIImageLabel DeliveryElement = null!;
    public QelLibUIImageRewardLabel ImageRewardElement = null!;
    public Sprite CityPlaceholder = new("sign/Anchor");

    public SceneObject CooldownParent = null!, SelectedParent = null!, CompletedParent = null!, UnavailableParent = null!, PendingParent = null!;
    public Label CooldownTopLabel = null!, CooldownBotLabel = null!, SelectedLabel = null!;
    public UITooltipTarget UnavailableTooltip = null!;
    public GenericTextProvider UnavailableTextProvider = null!;
    public Button ElementButton = null!, AcceptButton = null!, CancelButton = null!, AbortButton = null!, ClaimButton = null!;
    public UIIAPElement RequestNewElement = null!;

    /// <summary>Below the deal of a ship in its dock: how far it has come.</summary>
    public SceneObject ExtendedParent = null!;
    public Image SourceIcon = null!, DestinationIcon = null!, ShipIcon = null!;
    public Slider ShipSlider = null!;

    private SeaportSlot? _slot;
    private ShipData? _ship;
    /// <summary>
    /// Unscaled time of the last DoTimedRefresh, from which OnFrame tells when the next is due.
    /// </summary>
    private double _writtenAt;

    [NotAuthored] public Action? DoSelect { get; set; }
    [NotAuthored] public Action? DoDeselect { get; set; }
    [NotAuthored] public Action? DoAccept { get; set; }
    [NotAuthored] public Action? DoAbort { get; set; }
    /// <summary>
    /// Handed to RequestNewElement during Show, so it must be set before that call; the other
    /// actions are looked up at the click.
    /// </summary>
    [NotAuthored] public Action? DoRequestNew { get; set; }
    [NotAuthored] public Action? DoClaim { get; set; }

    [NotAuthored] public bool IsAcceptable { get; private set; }
    /// <summary>
    /// Has no field of its own: the plate being active is the selection, so the two can't disagree.
    /// </summary>
    [NotAuthored] public bool IsSelected { get => SelectedParent.ActiveSelf; set => SelectedParent.SetActive(value); }

    /// <summary>
    /// Gives the first reason that applies, or an empty text, which Show takes as a sign to switch
    /// the tooltip off. The checks run from the slot through the cargo to the fuel.
    /// </summary>
    public static string GetUnavailableText(SeaportSlot slot, ShipData? ship)
    {
        if (slot.IsOnVoyage) return Texts.Translate("General/SEAPORT_TD_ACTIVE_ANOTHER_DOCK_TEXT");
        if (ship is null || slot.TradeDeal is not { } deal) return "";

        var (type, fuel) = (ship.TypeInfo, slot.GetFuelRequirement());
        if (!type.CanTransport(deal.Requests.Select(static request => Parameters.Current.TransportableInfos[request.Transportable])))
            return Term.Of("General/TOOLTIP_VEHICLE_INCOMPATIBLE_CARGO", type.GetLocalizedName()).Text;
        // Compares the type's last level first, then the ship as it is. For a need of 50, a type
        // that ends at 40 can never serve, while a ship at 30 whose type reaches 60 gets the
        // message below.
        if (type.LevelInfos[^1].FuelCapacity < fuel) return Texts.Translate("General/HIGHER_TIER_TRADE_DEAL");
        return ship.MaxFuel < fuel ? Term.Of("General/INVALID_TRADE_DEAL", type.GetLocalizedName()).Text : "";
    }

    /// <param name="ship">The one that the panel shows.</param>
    /// <param name="slot">The slot of this row.</param>
    /// <param name="inDock">That ship has a dock.</param>
    /// <param name="selectable">That ship is free for a deal.</param>
    public void Show(ShipData? ship, SeaportSlot slot, bool inDock, bool selectable)
    {
        (_ship, _slot) = (ship, slot);
        // A slot without a deal counts as awaited even if it isn't marked pending, but a slot on a
        // voyage doesn't.
        var isAwaited = !slot.IsOnVoyage && (slot.IsPending || slot.TradeDeal is null);
        // Awaiting outranks the cooldown, so these two plates never show together.
        var isOnCooldown = slot.IsOnCooldown && !isAwaited;
        IsAcceptable = slot.IsTradeDealAcceptable(ship) && !isAwaited && !isOnCooldown;

        PendingParent.SetActive(isAwaited);
        CooldownParent.SetActive(isOnCooldown);
        CompletedParent.SetActive(ship?.Voyage is { IsCompleted: true });
        // The veil is only for a ship that is free for a deal, and only when neither the waiting
        // nor the cooldown plate already explains the state.
        UnavailableParent.SetActive(selectable && !IsAcceptable && !isAwaited && !isOnCooldown);
        UnavailableTextProvider.Text = GetUnavailableText(slot, ship);
        UnavailableTooltip.Enabled = UnavailableTextProvider.Text.Length > 0;
        RequestNewElement.SetElement(isOnCooldown ? DoRequestNew : null, isOnCooldown ? Parameters.Current.SeaportConfig.RequestNewTradeDealCost : 0);

        ElementButton.Interactable = selectable;
        AcceptButton.SetActive(IsAcceptable);
        AbortButton.SetActive(slot.IsAbortable);
        ClaimButton.SetActive(slot.IsClaimable);
        // the ship has left, or the deal has gone, while the player was asked
        if (!IsAcceptable && !slot.IsAbortable) IsSelected = false;

        ExtendedParent.SetActive(inDock && slot.IsOnVoyage);
        (SourceIcon.Sprite, DestinationIcon.Sprite, ShipIcon.Sprite) = (Voyage.GetSourceIcon(), slot.GetDestinationSprite(), ship?.GetSideIcon());
        // Fills the row at once and restarts the one-second count, before the row becomes visible.
        DoTimedRefresh(slot);
        Object.SetActive(true);
    }

    /// <summary>
    /// Also drops the selection, so that a row used again doesn't open with an old question.
    /// </summary>
    public void Hide()
    {
        (_slot, IsAcceptable, IsSelected) = (null, false, false);
        Object.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_slot is null) return;

        // Takes the ship from the slot rather than _ship, since the voyage belongs to the ship
        // that carries this deal.
        if (ExtendedParent.ActiveSelf && _slot.Ship?.Voyage is { } voyage) ShowProgress(voyage);
        if (Clock.UnscaledNow - _writtenAt >= 1) DoTimedRefresh(_slot);
    }

    protected override void OnLanguageChanged()
    {
        // Only texts depend on the language, so the pictures and lists can wait for the timed
        // refresh.
        if (_slot is not null) DoTextUpdate(_slot);
    }

    private static void ShowDelivery(QelLibUIImageLabel label, (string Cargo, int Count) delivery)
    {
        // An unknown cargo or a missing picture gives null here, and the count is still written.
        var picture = Parameters.Current.TransportableInfos.GetValueOrDefault(delivery.Cargo)?.GetObjectInfo()?.IconAndBackgroundSprite;
        label.Set(LocalizationHelper.FormatInt(delivery.Count), picture);
    }

    /// <summary>Out and back along the same bar. The picture of a ship heads right.</summary>
    private void ShowProgress(Voyage voyage)
    {
        // Runs from 0 to 2, with 1 at the destination. For a half distance of 100 and 150
        // travelled, legs is 1.5, the bar stands at 1 - 0.5 = 0.5 and the picture is mirrored for
        // the way back.
        var legs = voyage.TraversedDistance / voyage.HalfDistance;
        ShipSlider.Value = 1 - MathF.Abs(1 - legs);
        ShipIcon.Object.LocalScale = new(legs <= 1 ? 1 : -1, 1, 1);
    }

    private void DoTimedRefresh(SeaportSlot slot)
    {
        _writtenAt = Clock.UnscaledNow;
        DeliveryElement.ShowEach(slot.GetRequirements(), ShowDelivery);
        ImageRewardElement.ShowEach(slot.GetRewards(), static (label, container) => label.Set(container.Reward));
        DoTextUpdate(slot);
    }

    private void DoTextUpdate(SeaportSlot slot)
    {
        var destination = slot.GetLocalizedDestination();
        (TradeCityName.Text, TradeCityIcon.Sprite) = (destination, slot.GetDestinationSprite() ?? CityPlaceholder);
        // A ship already carrying the deal decides the duration; otherwise it is the viewed one.
        TimeLabel.Text = _ship is null ? "-" : slot.GetDuration(slot.Ship ?? _ship).ToStringLocalizedReadableShortPartial();
        FuelLabel.Text = LocalizationHelper.FormatInt(slot.GetFuelRequirement());
        // One plate serves both questions: whether to accept a deal, or to abort the running one.
        var question = slot.IsOnVoyage ? "General/ABORT_TRADE_DEAL_INFO_PARAM_0" : "General/ACCEPT_TRADE_DEAL_PARAM_0";
        var about = slot.IsOnVoyage ? "" : LocalizationHelper.Describe(slot.TradeDeal?.TradeCity?.GetObjectInfo()?.NameKey ?? "");
        SelectedLabel.Text = $"{Term.Of(question, destination)}\n<size=65%>{about}</size>";
        // Without a timed event the cooldown labels keep their last texts.
        if (slot.DelayTimedEvent?.TimeToRunEvent() is not { } wait) return;

        CooldownTopLabel.Text = Term.Of("General/TRADE_DEAL_COOLDOWN_REMAINING_PARAM_0", wait.ToStringLocalizedReadableShortPartial()).Text;
        CooldownBotLabel.Text = Texts.Translate("General/TRADE_DEAL_GET_NEW_TEXT");
    }

    /// <summary>
    /// The buttons are bound to these methods once, so the actions can be replaced later; with none
    /// set a click does nothing.
    /// </summary>
    private void OnSelect() => DoSelect?.Invoke();
    private void OnCancel() => DoDeselect?.Invoke();
    private void OnAccept() => DoAccept?.Invoke();
    private void OnAbort() => DoAbort?.Invoke();
    private void OnClaim() => DoClaim?.Invoke();
}
