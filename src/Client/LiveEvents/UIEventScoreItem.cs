/*
 * One row of the event ranking: a company row with a coloured background and an icon for its tier.
 * Create builds the widgets once, and SetItemData rewrites each of them, so a row can be filled
 * again with another entry.
 */
using Client.Leaderboards;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Players;

namespace Client.LiveEvents;

/// <summary>A company in the ranking of an event, in the colour of its tier.</summary>
public sealed class UIEventScoreItem : Component
{
    private static readonly Color Dimmed = new(0.85f, 0.85f, 0.85f);

    public CompanyRow Row = null!;
    public Image Background = null!, TierIcon = null!;

    public static UIEventScoreItem Create(Spot parent)
    {
        var row = CompanyRow.Create(parent);
        var item = new UIEventScoreItem { Row = row, Background = Part.Panel(row, "plate/pale").Along(Edge.Left, 6, 66, 6, 6) };
        // First among its siblings, the background lies behind the rest of the row.
        item.Background.Object.SiblingIndex = 0;
        item.TierIcon = Part.Slot(row.Extra).Sized(44, 44);
        row.Value.Wide(130);
        return row.Object.Add(item);
    }

    public void SetItemData(EventLeaderboardEntry entry)
    {
        // Tier 0 looks up entry -1, which gives null instead of an exception. The row then gets
        // the pale plate and no icon.
        var (profile, tier) = (entry.Profile, ObjectParams.Current.EventTiers.ElementAtOrDefault(entry.Tier - 1));
        var isOwn = profile.ID == PlayerData.Client?.ID;
        // A company without a name, null or empty, is shown as a dash.
        Row.Show(profile.CompanyName is { Length: > 0 } name ? name : "-", profile.Level, "", LocalizationHelper.FormatInt(entry.Points));
        Row.ShowCompany(profile.CompanyLogo, profile.Border);
        Row.IsOwn = isOwn;

        // the tier's colour stands where other lists have their medals
        Row.ShowRank(0);
        // Written after ShowRank, so that this text is the one that stays. A rank below 1 means
        // not ranked and shows a dash.
        Row.Rank.Edged().Text = entry.Rank < 1 ? "-" : $"{entry.Rank}";
        (Background.Sprite, Background.Color) = (tier?.Background ?? new("plate/pale"), isOwn ? Color.White : Dimmed);
        TierIcon.Sprite = tier?.Icon;
        TierIcon.SetActive(tier is not null);
    }
}
