using Client.Interface.Lists;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Leaderboards;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Leaderboards;

/// <summary>A row of a board.</summary>
public sealed class UIScoreData(LeaderboardScoreData? data, int index, int rank, bool isSelf) : ISelectable
{
    public const int ShortFromDigits = 8;

    /// <summary>None for a row that only fills the list.</summary>
    public LeaderboardScoreData? Data { get; } = data;
    public int Index { get; set; } = index;
    public int Rank { get; set; } = rank;
    public bool IsSelf { get; } = isSelf;
    public bool IsFriend { get; set; }

    /// <summary>A friend who hasn't played for long.</summary>
    public bool IsInactive { get; set; }
    public bool IsSelected { get; set; }

    public string FormattedName => Data?.CompanyName ?? "";
    public string Score => Data is null ? "" : LocalizationHelper.FormatBigLong(Points, ShortFromDigits);
    public string Level => Data is null ? "" : LocalizationHelper.FormatInt(LevelNumber);

    // A board dates from the start of the game, and the player's own company has grown since.
    public long Points => IsSelf ? Player.CompanyValue.GetRealtimeScore(Player) : Data?.Score ?? 0;
    public int LevelNumber => IsSelf ? Player.LevelInfo.Level : Data?.Level ?? 0;

    public string PlayerID => Data?.PlayerID ?? "";
    public string FacebookID => Data?.FacebookID ?? "";
    public ProfileBorder Border => Data?.Border ?? default;
    public AllianceInfo? AllianceInfo => Data?.AllianceInfo;

    private static PlayerData Player => PlayerData.Client!;

    public void SetAsFriend()
    {
        IsFriend = true;
        // whatever is known of the own profile, the player is here
        if (IsSelf) return;

        var profile = ProfileInfoManager.Client.Get(PlayerID);
        IsInactive = !profile.IsOnline && Timekeeper.GameTimeNow - profile.OnlineUpdated > Parameters.Current.InactiveFriendTimespan;
    }
}
