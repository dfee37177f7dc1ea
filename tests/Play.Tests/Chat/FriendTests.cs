/*
 * Plays a friendship between two running players, the pilot and an invited guest, from request to
 * removal. The guest first writes in the chat, because AskForFriendship starts from the row of his
 * message, which GuestsRow looks up. One request is cancelled by the pilot, one declined by the
 * guest and one accepted; each step is then checked on the other side or in the pilot's own data.
 * The accepted friendship is followed into the leaderboards of both, and removing it there must
 * empty both lists.
 */
using Client.Chat;

namespace Play.Tests.Chat;

public sealed class FriendTests : PlayedTest
{
    [Test]
    public void ARequestIsCancelledDeclinedAndAcceptedAndTheFriendRemoved()
    {
        var pilot = Start(company: 20);
        var guest = pilot.Invite(company: 15);
        pilot.Click("ChatIcon");
        pilot.Click("General/UNDERSTAND_TEXT");
        guest.Do("click ChatIcon\nclick General/UNDERSTAND_TEXT\nclick Chat/WRITE\ntype Hello\npress Enter");
        guest.Do("click ViewChangeButton\nclick Friends/REQUESTS");
        // The guest's name is read while the chat still shows his message, since GuestsRow finds
        // only rows on display.
        var (host, name) = ($"UIChatFriendsMidPanel > {pilot.Owner.CompanyName}", GuestsRow.Data!.Data.Profiles.First().CompanyName);

        AskForFriendship(pilot);
        guest.Do($"sees {host}");
        pilot.Click("ViewChangeButton");
        pilot.Click("Friends/REQUESTS");
        pilot.Click($"UIChatFriendsMidPanel > {name}");
        pilot.Click("General/CANCEL_TEXT");
        guest.Do($"sees-no {host}");

        // Back to the messages first, or there would be no guest's row to click in
        // AskForFriendship.
        pilot.Click("ViewChangeButton");
        AskForFriendship(pilot);
        guest.Do($"click {host}\nclick General/DECLINE_TEXT");
        Assert.That(pilot.Owner.Social.InvitesOut, Is.Empty);

        AskForFriendship(pilot);
        // The open request has to outlive the pilot's restart, as the guest accepts it only
        // afterwards.
        pilot.Restart();
        guest.Do($"click ChatIcon\nclick General/FRIEND_REQUESTS_TEXT\nclick {host}\nclick General/ACCEPT_TEXT\nclick UIChatPanel > CloseKey");
        guest.Do($"click LeaderboardsHUDElement\nsees UILeaderboardPanel > {pilot.Owner.CompanyName}");
        guest.Do($"click General/GLOBAL_TEXT\nsees UILeaderboardPanel > {pilot.Owner.CompanyName}\nclose");

        pilot.Click("LeaderboardsHUDElement");
        pilot.Click("General/GLOBAL_TEXT");
        pilot.Sees(name);
        pilot.Click("General/FRIENDS_TEXT");
        pilot.Click(name);
        pilot.Click("General/REMOVE_TEXT");
        pilot.Click("General/REMOVE_TEXT");
        pilot.Sees("Leaderboards/NO_FRIENDS");
        guest.Do("open\nclick LeaderboardsHUDElement\nclick General/FRIENDS_TEXT\nsees Leaderboards/NO_FRIENDS");
    }

    /// <summary>
    /// Looked up anew at each use, because a loop list's rows come and go; First throws if no shown
    /// row has the guest among its authors.
    /// </summary>
    private static UILoopListItemMessage GuestsRow =>
        UIChatPanel.Instance.MessagePanel.MessagesLoopList.LoopListView.Shown
            .Select(item => item.Get<UILoopListItemMessage>()!)
            .First(row => row.Data!.Data.Profiles.Any(author => author.ID == Guest.ID));

    private static void AskForFriendship(Pilot pilot)
    {
        pilot.Click(GuestsRow.MessageButton);
        pilot.Click("General/FRIEND_TEXT");
        Assert.That(pilot.Owner.Social.InvitesOut.Keys, Does.Contain(Guest.ID));
    }
}
