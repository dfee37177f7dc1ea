/*
 * Runs the right side of the seaport panel: a row for each trade slot, or, for a docked ship, its
 * own deal and the log of its voyage. UpdateSlots makes the rows and decides which are shown, and
 * CreateRow ties their keys to the port. Deeds that change the port go through Act, which plays
 * the sound, does the deed and then draws the panel anew. The selection is kept in the rows, and
 * SelectRow leaves one selected at most.
 */
using Client.Interface.Controls;
using Client.Services.Ads;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Rewards;
using Simulation.Sounds;

namespace Client.Harbour;

// The right side: the deals on offer, or the dock's voyage and its log.
public sealed partial class UISeaportPanel
{
    private const int RowsOfAFullPage = 5;

    public UISeaportSlotElement TradeDealElement = null!;
    public UIGrayoutGroup GrayoutGroup = null!;

    /// <summary>Fills the room that the few deals of a small seaport leave.</summary>
    public SceneObject Outlook = null!;
    public SceneObject CaptainsLogParent = null!;
    public ScrollArea CaptainsLog = null!;
    public Label LogElement = null!;

    /// <summary>One for each slot, also while it's hidden.</summary>
    private readonly List<UISeaportSlotElement> _tradeDeals = [];
    /// <summary>
    /// The number of log lines last drawn, by which UpdateLog tells whether to scroll.
    /// </summary>
    private int _logLines;

    public UISeaportSlotElement? GetFirstAvailableTD() => _tradeDeals.Find(static row => row.IsAcceptable);
    public UISeaportSlotElement? GetSelectedTD() => _tradeDeals.Find(static row => row.IsSelected);

    /// <summary>Only asks; the key on the row calls the voyage off.</summary>
    public void OfferAbort()
    {
        // The slot number also finds the row, because rows are added in the order of the slots and
        // never removed.
        if (Port.IsShipOnTradeDeal(_viewedShip, out var slot)) SelectRow(_tradeDeals[slot]);
    }

    public void RerollAllTradeDeals() =>
        AdManager.Watch(RewardedPlacement.RerollTradeDeals, () => Act(UIAudioTypes.TradeDealRegenerate, RequestFreeDeals));

    private void RequestFreeDeals() => Port.RequestNewTradeDeals(isPurchase: false, isReward: true);

    private void UpdateSlots()
    {
        var isInDock = Port.IsShipDocked(_viewedShip, out _);
        // A ship without a slot gives null, which passes the pattern too, so only a ship on
        // voyage, or no ship at all, rules out a choice.
        var isSelectable = _viewedShip is not null && Port.GetTradeDealSlot(_viewedShip, out _) is not { IsOnVoyage: true };
        while (_tradeDeals.Count < Port.TradeSlots.Count) _tradeDeals.Add(CreateRow(_tradeDeals.Count));

        foreach (var (row, slot) in _tradeDeals.Zip(Port.TradeSlots))
        {
            if (isInDock && slot.Ship != _viewedShip) row.Hide();
            else row.Show(_viewedShip, slot, isInDock, isSelectable);
        }

        // rows and their pictures come and go
        if (_viewedShip is null) GrayoutGroup.CreateCache();
        GrayoutGroup.SetState(_viewedShip is null);
        CaptainsLogParent.SetActive(isInDock);
        // A port of 3 slots shows the outlook below its rows; from 5 slots on it stays hidden.
        Outlook.SetActive(!isInDock && Port.TradeSlots.Count < RowsOfAFullPage);
    }

    private UISeaportSlotElement CreateRow(int slot)
    {
        // The slot number is captured for good, while _viewedShip and _lastViewedTab are read at
        // the time of the click, so a row needs no new handlers when another ship is viewed.
        var row = TradeDealElement.Copy(TradeDealElement.Object.Parent!);
        row.DoSelect = () => SelectByClick(row, UIAudioTypes.TradeDealTap);
        row.DoDeselect = () => SelectByClick(null, UIAudioTypes.TradeDealCancel);
        row.DoAccept = () => Act(UIAudioTypes.TradeDealAccept, () => Port.AcceptTradeDealForSlot(_viewedShip!, slot, _lastViewedTab));
        row.DoAbort = () => EndVoyage(UIAudioTypes.TradeDealAbort, static ship => ship.AbortVoyage());
        row.DoClaim = () => EndVoyage(UIAudioTypes.TradeDealClaim, static ship => ship.ClaimVoyage());
        row.DoRequestNew = () => Regenerate(slot);
        return row;
    }

    private void SelectRow(UISeaportSlotElement? chosen)
    {
        // Null matches no row and so clears the selection.
        foreach (var row in _tradeDeals) row.IsSelected = row == chosen;
    }

    private void SelectByClick(UISeaportSlotElement? row, UIAudioTypes sound)
    {
        Play(sound);
        SelectRow(row);
    }

    private void Act(UIAudioTypes sound, Action deed)
    {
        Play(sound);
        deed();
        ShowAnew();
    }

    private void EndVoyage(UIAudioTypes sound, Action<ShipData> end)
    {
        // Has to be kept before Act, which draws the panel anew as soon as the voyage has ended.
        _previouslyViewedShip = _viewedShip;
        Act(sound, () => end(_viewedShip!));
    }

    private void Regenerate(int slot)
    {
        var notes = Parameters.Current.SeaportConfig.RequestNewTradeDealCost;
        // The cooldown is tested before the payment, so a slot that isn't cooling down costs no
        // notes.
        if (!Port.TradeSlots[slot].IsOnCooldown || !Player.TryPayNotes(notes, "")) return;

        AnalyticsManager.SeaportNewTD(notes);
        Act(UIAudioTypes.TradeDealRegenerate, () => Port.RegenerateTradeDeal(slot));
    }

    private void UpdateLog()
    {
        if (_viewedShip is not { IsAvailable: false, VoyageLog: { } log }) return;

        var now = TimestampExtensions.NowPlayer(Player);
        // Entries can bear a time still to come. At 10:05 those of 10:00 and 10:05 are shown, and
        // one of 10:10 waits.
        var entries = log.UpdateLogParams(log.Entries.FindAll(entry => entry.Timestamp <= now));
        LogElement.ShowEach(entries.OrderBy(static entry => entry.Timestamp), static (line, entry) => line.Text = entry.ToText());
        // With no new line the scroll position is left alone, so a player who reads further up
        // isn't moved.
        if (entries.Count == _logLines) return;

        // the newest line is the last
        _logLines = entries.Count;
        // The layout has to take in the new lines first, or the scroll position would be set
        // against the old height.
        UiLayout.Rebuild(Frame.Mover);
        CaptainsLog.Scroll.NormalizedPosition = Vector2.Zero;
    }
}
