/*
 * Turns the entries of the chosen board into ranked rows and keeps them in CachedList, from which
 * the list view reads by index. SetTargetList and SetFilter only note their value; the rows change
 * at the next Init or Update, so these come afterwards. Friends are ranked by one rule and the
 * other boards by another.
 */
using Client.Interface.Lists;
using Simulation.Leaderboards;
using Simulation.Players;

namespace Client.Leaderboards;

/// <summary>Ranks the entries of one board.</summary>
public sealed class UILoopListDataScores : UILoopListDataSource<UIScoreData, List<LeaderboardScoreData>, LeaderboardScoreData>
{
    private Predicate<LeaderboardScoreData>? _filter;
    private UILoopListViewScores.TargetCategory _target;
    /// <summary>
    /// Below zero until Init is given a size, so no empty rows are added; a size of 0 adds none
    /// either.
    /// </summary>
    private int _minSize = -1;

    public override int TotalItemCount => CachedList?.Count ?? 0;

    private static PlayerData Player => PlayerData.Client!;

    public override void Init() => Update();
    /// <summary>
    /// A board that has no list yet gives no rows.
    /// </summary>
    public override void Update() => CachedList = CreateFrom(GetTargetList() ?? []);
    public override void SetFilter(Predicate<LeaderboardScoreData>? filter) => _filter = filter;
    /// <summary>
    /// An index outside the list gives null and doesn't throw.
    /// </summary>
    public override UIScoreData? GetItemDataByIndex(int index) => CachedList?.ElementAtOrDefault(index);
    public override UIScoreData?[]? GetItemDataByIndex(int index, int count) => CachedList?.Skip(index).Take(count).ToArray();

    /// <summary>A board with fewer entries is filled up with empty rows.</summary>
    public void Init(int minSize)
    {
        _minSize = minSize;
        Init();
    }

    public void SetTargetList(UILoopListViewScores.TargetCategory target) => _target = target;

    public List<LeaderboardScoreData>? GetTargetList() => _target switch
    {
        UILoopListViewScores.TargetCategory.Friends => Player.FriendsAndI,
        UILoopListViewScores.TargetCategory.Alliances => LeaderboardManagerClient.Alliance,
        UILoopListViewScores.TargetCategory.Regional => LeaderboardManagerClient.Regional,
        UILoopListViewScores.TargetCategory.Global => LeaderboardManagerClient.Global,
        _ => null,
    };

    public override List<UIScoreData> CreateFrom(List<LeaderboardScoreData> collection)
    {
        var entries = _filter is null ? collection : collection.FindAll(_filter);
        // Sorting works on these new rows, so the board's own list keeps its order. The rank of 0
        // is replaced below, and so is the index.
        List<UIScoreData> rows = [.. entries.Select(static (entry, index) => new UIScoreData(entry, index, 0, entry.PlayerID == Player.ID))];
        rows = _target == UILoopListViewScores.TargetCategory.Friends ? RankFriends(rows) : RankInOrder(rows);
        while (rows.Count < _minSize) rows.Add(new(null, rows.Count, rank: 0, isSelf: false));
        return rows;
    }

    /// <summary>Those who are away come last.</summary>
    private static List<UIScoreData> RankFriends(List<UIScoreData> rows)
    {
        // This marks the player's own row as well, which is why the friend tag also asks for
        // IsSelf.
        foreach (var row in rows) row.SetAsFriend();
        rows = [.. rows.OrderBy(static row => row.IsInactive).ThenByDescending(static row => row.Points)];
        // Ranks run on from the active to the inactive, and equal points get different ranks here.
        foreach (var (index, row) in rows.Index()) (row.Index, row.Rank) = (index, index + 1);
        return rows;
    }

    /// <summary>Equal scores share the rank of the first of them.</summary>
    private static List<UIScoreData> RankInOrder(List<UIScoreData> rows)
    {
        // the player may have overtaken others since
        if (rows.Exists(static row => row.IsSelf)) rows = [.. rows.OrderByDescending(static row => row.Points)];
        // Without the player among them, the rows are ranked in the order in which the board
        // delivers them.
        foreach (var (index, row) in rows.Index())
        {
            row.Index = index;
            // Points of 900, 700, 700 and 500 give the ranks 1, 2, 2 and 4. The row before must
            // have its rank already, so this has to run from the top down.
            row.Rank = index > 0 && row.Points >= rows[index - 1].Points ? rows[index - 1].Rank : index + 1;
            if (Player.FriendsAndI.Exists(friend => friend.PlayerID == row.PlayerID)) row.SetAsFriend();
        }
        return rows;
    }
}
