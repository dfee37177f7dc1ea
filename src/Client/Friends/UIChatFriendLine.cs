/*
 * Builds and fills one clickable player row for the friends panel. Create makes the row, which the
 * panel keeps hidden as a template and copies; Init then fills a copy. Both public Init overloads
 * reduce their source to the same values for the private one, so friends and profiles are drawn
 * alike.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Leaderboards;
using Simulation.Players;

namespace Client.Friends;

/// <summary>A friend, somebody who may become one, or a blocked player.</summary>
public sealed class UIChatFriendLine : Component
{
    public UiRect Rect = null!;
    public CompanyRow Row = null!;
    public Button Button = null!;

    public static UIChatFriendLine Create(Spot parent)
    {
        var row = CompanyRow.Create(parent).High(CompanyRow.Height);
        Part.Sign(row.Extra, "DotsHorizontal").Sized(32, 32).Tinted(Palette.SoftSign);
        return row.Object.Add(new UIChatFriendLine { Rect = row.Paper.Rect, Row = row, Button = row.Clickable(growth: 0.01f) });
    }

    public void Init(ProfileInfo profile, Action onClick) =>
        Init(profile.CompanyName, profile.Level, profile.Border, profile.CompanyLogo, onClick);

    public void Init(LeaderboardScoreData friend, Action onClick) =>
        Init(friend.CompanyName ?? "", friend.Level, friend.Border, friend.CompanyLogo is { } logo ? new(logo) : null, onClick);

    private void Init(string name, int level, ProfileBorder border, CompanyLogoData? logo, Action onClick)
    {
        Row.Show(name, level, second: "", value: "");
        Row.Name.PaintFor(border);
        Row.Border!.Sprite = border.ObjectInfo.Sprite;
        Row.Logo!.SetLogoData(logo);
        // The action is added to the button, so Init is meant to run once for each copied row.
        Button.Clicked.Add(onClick);
    }
}
