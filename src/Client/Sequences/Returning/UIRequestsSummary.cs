/*
 * Keeps the unclaimed orders of the given towns and shows them as rows with two totals. SetData
 * copies the towns, rebuilds the rows and then sums the pay, in that order, because the sums use
 * the order list that the rows leave behind. A bought doubler refreshes the values without
 * rebuilding. Collecting sends the kept towns to the simulation, and the flight of the pay uses
 * the sum last shown.
 */
using Client.Rewards.Flights;
using Client.Widgets;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;

namespace Client.Sequences.Returning;

/// <summary>A row for each finished order, and their totals at both rates.</summary>
public sealed class UIRequestsSummary : Component
{
    private const float PunchSeconds = 0.7f, RestSeconds = 2;

    private static readonly Vector3 Punch = new(1.5f, 1.5f, 0);

    public UIRequestSummaryItem OGTemplate = null!;
    public PayTotal Regular = null!;
    public PayTotal Double = null!;
    public Color DoubleValueColor = Palette.Of(Tone.Purple);

    private readonly List<UIRequestSummaryItem> _summaryItems = [];
    private List<TransportableRequest> _requests = [];
    private List<CityData> _cities = [];
    /// <summary>
    /// The sum at the rate in force, not always the single one; IsDoubled tells which.
    /// </summary>
    private RequestPay _total;

    /// <summary>The figures include the doubler.</summary>
    public bool IsDoubled { get; private set; }

    public static UIRequestsSummary Create(Spot column)
    {
        var list = ScrollArea.Create(column, spacing: 6).Stretching(1, 1);
        // The template stays hidden and is copied for each order.
        var summary = new UIRequestsSummary
        {
            OGTemplate = UIRequestSummaryItem.Create(list.Content).Hidden(),
            Regular = PayTotal.Create(column, "Sequences/REGULAR_PAY"),
            Double = PayTotal.Create(column, "Sequences/DOUBLE_PAY"),
        };
        summary.Double.Figures.Color = summary.DoubleValueColor;
        return column.Object.Add(summary);
    }

    /// <summary>
    /// Rows have no link to their summary, so they ask the current panel; without one they turn
    /// white.
    /// </summary>
    public static Color GetDoubleValueColor() => UIRequestCollectionPanel.Current?.Summary.DoubleValueColor ?? Color.White;

    public void SetData(List<CityData> cities)
    {
        // A copy, because the caller's list is cleared and trimmed while the panel is open.
        _cities = [.. cities];
        UpdateListElements();
        UpdateTotals();
    }

    public void UpdateListElements()
    {
        var orders = _cities.SelectMany(city => city.Requests.Where(request => request.UnClaimed).Select(request => (city, request))).ToList();
        _requests = orders.ConvertAll(order => order.request);
        // ShowEach hands over every row again, so old entries must go first or they would be
        // updated twice.
        _summaryItems.Clear();
        OGTemplate.ShowEach(orders, (row, order) =>
        {
            row.SetData(order.city.GetLocalizedName, order.request);
            _summaryItems.Add(row);
        });
    }

    public void UpdateListValues()
    {
        foreach (var row in _summaryItems) row.UpdateValues();
    }

    /// <summary>Takes the sums as the orders pay them now, with the doubler if the player has it.</summary>
    public void UpdateSummaryValues(int playerXP, int coins, int cityXP)
    {
        (_total, IsDoubled) = (new(playerXP, coins, cityXP), PlayerData.Client!.HasRequestRewardsDoubler);
        // The orders' pay already includes the doubler. A sum of 200 coins with it shows 100 and
        // 200; a sum of 100 without it also shows 100 and 200.
        Regular.Figures.Show(IsDoubled ? _total.Halved : _total);
        Double.Figures.Show(IsDoubled ? _total : _total.Doubled);
    }

    /// <summary>
    /// Exactly one card is ticked.
    /// </summary>
    public void UpdateSelector()
    {
        var hasDoubler = PlayerData.Client!.HasRequestRewardsDoubler;
        Regular.Tick(!hasDoubler);
        Double.Tick(hasDoubler);
    }

    public void OnDoubleRewardsPurchaseCallback()
    {
        // The orders are the same, but each now pays another amount, so rows and totals are both
        // read again.
        UpdateListValues();
        UpdateTotals();
    }

    public void CollectRequestsAction() => SandboxData.Client!.SendEvent.CollectAllRequests(_cities);

    /// <param name="action">Runs when the pay has flown to its counters.</param>
    public void OnRequestsCollected(Action action)
    {
        // The flight starts from the card whose rate was paid, and _total is already at that rate.
        var paid = (IsDoubled ? Double : Regular).Figures;
        ParticleAttractorGlobal.Current?.SpawnCollectAllRequest(paid.CoinsCount.Object, paid.PlayerXpCount.Object, _total.Coins, _total.PlayerXp);
        var cheer = Tweens.Sequence();
        // All three punches are inserted at 0 and run together. City experience has no flight of
        // its own, just the punch.
        foreach (var figure in new[] { paid.PlayerXpCount, paid.CoinsCount, paid.CityXpCount }) cheer.Insert(0, figure.Object.PunchScale(Punch, PunchSeconds));
        // The rest follows the punches, so the action runs after 0.7 + 2 = 2.7 seconds.
        cheer.AppendInterval(RestSeconds).OnComplete(() =>
        {
            // The panel may be destroyed during the wait.
            if (!IsDestroyed) action();
        });
    }

    private void UpdateTotals()
    {
        // The order of the three values matters: all are plain ints, so a swap would compile.
        var (playerXP, coins, cityXP) = RequestPay.Of(_requests);
        UpdateSummaryValues(playerXP, coins, cityXP);
        UpdateSelector();
    }
}
