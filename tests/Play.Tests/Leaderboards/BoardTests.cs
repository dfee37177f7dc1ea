/*
 * Takes one company through the four leaderboards in a single long session: friends, region, world
 * and alliances. It compares the rows on show with the lists of LeaderboardManagerClient, then
 * gains a friend, removes him again and renames the company. The steps build on each other: the
 * friend is picked from the global list at the start, and the rename relies on his row being gone.
 */
using Client.Alliances;
using Client.Companies;
using Client.Leaderboards;
using Simulation.Leaderboards;
using Simulation.Players;

namespace Play.Tests.Leaderboards;

public sealed class BoardTests : PlayedTest
{
    [Test]
    public void AllFourBoardsAreReadAndAFriendIsRemoved()
    {
        var pilot = Start(company: 20);
        var panel = UILeaderboardPanel.Instance;
        var board = panel.LoopList.DataSource;
        // Any row but the player's own will do, and the same company is later invited, clicked and
        // removed.
        var friend = LeaderboardManagerClient.Global.Find(row => row.PlayerID != pilot.Owner.ID)!;
        pilot.Click("LeaderboardsHUDElement");
        pilot.Sees("Leaderboards/NO_FRIENDS");
        Assert.That(board.CachedList, Has.One.Items.And.All.Matches<UIScoreData>(static row => row is { IsSelf: true, IsInactive: false }));

        pilot.Click(panel.LocalTab);
        Assert.That(board.CachedList!.Select(static row => row.Data), Is.Not.Empty.And.EqualTo(LeaderboardManagerClient.Regional));
        // as at the start of a long evening
        var own = LeaderboardManagerClient.Global.Find(row => row.PlayerID == pilot.Owner.ID)!;
        (own.Level, own.Score) = (1, 0);
        pilot.Click("General/GLOBAL_TEXT");
        pilot.Sees($"UILeaderboardPanel > {pilot.Owner.CompanyName}#2");
        var ownPlace = board.CachedList!.Find(static row => row.IsSelf)!;
        // The listed row was just set to level 1 and score 0, so these values can only be right if
        // the board works out the player's own row from live data.
        Assert.That((ownPlace.Level, ownPlace.Points), Is.EqualTo(("20", pilot.Owner.CompanyValue.GetRealtimeScore(pilot.Owner))));
        Assert.That(board.CachedList.Select(static row => row.Points), Is.Ordered.Descending);
        panel.LoopList.LoopListView.MoveToStart();
        pilot.Sees(friend.CompanyName!);

        pilot.Click(panel.AllianceTab);
        Assert.That(panel.SeasonEndTimeText.Text, Does.StartWith("The season ends in"));
        var alliances = LeaderboardManagerClient.Alliance;
        Assert.That(alliances.Select(static row => row.Score), Is.Ordered.Descending.And.EqualTo(alliances.Select(static row => row.AllianceInfo!.Value)));
        pilot.Click(LeaderboardManagerClient.Alliance[0].CompanyName!);
        pilot.Click("Alliance/ALLIANCES_DETAILS_TEXT");
        Assert.That(UIAlliancesDialog.Instance.IsVisible);
        pilot.Press("Escape");

        pilot.World.SendEvent.FriendInvite(ProfileInfoManager.Client.Get(friend.PlayerID!));
        // FriendsAndI includes the player, so a count above 1 means that the invitation was
        // accepted. Time is hurried for at most five minutes.
        pilot.Hurry(TimeSpan.FromMinutes(5), until: () => pilot.Owner.FriendsAndI.Count > 1);
        pilot.Click("General/FRIENDS_TEXT");
        pilot.Click(friend.CompanyName!);
        pilot.Press("Escape");
        Assert.That((panel.ContextMenu.IsVisible, panel.IsVisible), Is.EqualTo((false, true)));
        pilot.Click(friend.CompanyName!);
        panel.ContextMenu.SetRemoveCountdown();
        pilot.Play(1.5f);
        // After 1.5 seconds the key is still locked and reads 2 s, with a no-break space. The two
        // seconds that follow, 3.5 in all, take it past the countdown.
        Assert.That((panel.ContextMenu.RemoveButton.Interactable, panel.ContextMenu.RemoveText.Text), Is.EqualTo((false, "2\u00A0s")));
        pilot.Play(2);
        pilot.Click("General/REMOVE_TEXT");
        pilot.Click("General/REMOVE_TEXT");
        pilot.Sees("Leaderboards/NO_FRIENDS");

        pilot.Click(panel.RenameKey);
        var naming = UICompanyInformationDialog.Instance;
        pilot.Click($"UICompanyInformationDialog > {pilot.Owner.CompanyName}");
        pilot.Press("Control+A");
        pilot.Type("Blue Harbour");
        pilot.Press("Enter");
        // Confirming may take a second click, and the loop stops as soon as the dialog has closed.
        for (var click = 0; click < 2 && naming.IsVisible; click++) pilot.Click(naming.ConfirmButton);
        // With the friend removed, the player's row is the first in the list. The name must have
        // changed both there and in the panel's banner.
        var ownRow = panel.LoopList.LoopListView.GetItem(0)!.Get<UILoopListItemScore>()!.Company;
        Assert.That((panel.PlayerInfoParent.Banner.Name.Text, ownRow.Name.Text), Is.EqualTo(("Blue Harbour", "Blue Harbour")));
        pilot.Restart();
        Assert.That(pilot.Owner.FriendsAndI, Has.Count.EqualTo(1));
    }
}
