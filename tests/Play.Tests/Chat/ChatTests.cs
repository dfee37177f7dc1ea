/*
 * Tests the chat through its panel: talking, muting, friendship, reports and blocking between two
 * clients, and the suspension of a writer who is reported too often. The first test switches
 * between the pilot's clicks and the guest's scripts, so what one sends is looked for at the
 * other. The second works in an empty channel, where its own messages are the ones counted. Both
 * open the chat by OpenFirstTime, because the rules have to be accepted once.
 */
using Client.Chat;
using Simulation.Chat;
using Simulation.Configuration;

namespace Play.Tests.Chat;

public sealed class ChatTests : PlayedTest
{
    /// <summary>
    /// Has tags in it to show that a message arrives as the letters that were typed.
    /// </summary>
    private const string Markup = "<size=90>Hi</size> <sprite=0>";

    [Test]
    public void TwoPlayersTalkBecomeFriendsAndFallOut()
    {
        var pilot = Start(company: 20);
        var guest = pilot.Invite(company: 15);
        OpenFirstTime(pilot);
        guest.Do("click ChatIcon\nclick General/UNDERSTAND_TEXT");
        guest.Do($"click Chat/WRITE\ntype {Markup}\npress Enter");
        Assert.That(GuestsLastRow.MessageText.PlainText, Is.EqualTo(Markup));
        // With the chat open, the newest message counts as read as soon as it is shown.
        Assert.That(pilot.Owner.Chat.LastSeenMessages["en"], Is.EqualTo(GuestsLastRow.Data!.Data.Timestamp));

        Assert.That(UIChatPanel.ShouldNotifyMessage("en", Guest.ID));
        pilot.Click("MuteButton");
        Assert.That(UIChatPanel.ShouldNotifyMessage("en", Guest.ID), Is.False);

        pilot.Click(GuestsLastRow.MessageButton);
        pilot.Click("General/FRIEND_TEXT");
        pilot.Press("Escape");
        guest.Do("click ViewChangeButton\nclick Friends/REQUESTS\nclick UIChatFriendLine#2\nclick General/ACCEPT_TEXT");
        guest.Do("click ViewChangeButton\nclick Chat/WRITE\nplay 3\ntype Unread\npress Enter");
        // The pilot has closed the chat, so the new message must stay later than the last one
        // seen.
        Assert.That(pilot.Owner.Chat.LastSeenMessages["en"], Is.LessThan(pilot.Owner.Chat.Selected!.Messages[^1].Timestamp));

        // First comes the request of a simulated company, and then the news.
        pilot.Click("ChatIcon");
        pilot.Click("General/DECLINE_TEXT");
        pilot.Click("ChatIcon");
        pilot.Sees("General/FRIEND_REQUEST_ACCEPTED");
        pilot.Click("General/OK_TEXT");
        Assert.That(pilot.Owner.FriendsAndI.Select(row => row.PlayerID), Does.Contain(Guest.ID));

        pilot.Click("ChatIcon");
        pilot.Click(GuestsLastRow.MessageButton);
        pilot.SeesNo("General/FRIEND_TEXT");
        Report(pilot);
        pilot.Click(GuestsLastRow.MessageButton);
        // A message can be reported once; after that the menu no longer offers it.
        pilot.SeesNo("General/REPORT_TEXT");
        pilot.DoubleClick(pilot.Locate("General/BLOCK_TEXT"));
        // The key must still be there after the double click, so that one does not block the
        // player yet.
        pilot.Click("General/BLOCK_TEXT");
        pilot.SeesNo("Unread");
        Assert.That(pilot.Owner.FriendsAndI.Select(row => row.PlayerID), Does.Not.Contain(Guest.ID));

        pilot.Restart();
        pilot.Click("ChatIcon");
        // The block must outlast the restart.
        pilot.SeesNo("Unread");
        pilot.Click("ViewChangeButton");
        pilot.Click("Friends/BLOCKED");
        pilot.Click("UIChatFriendLine");
        pilot.Click("General/UNBLOCK_PLAYER_TEXT");
        pilot.Sees("General/SOCIAL_NO_BLOCKED_PLAYERS");
        pilot.Click("ViewChangeButton");
        // Blocking hides the messages but does not delete them, so unblocking brings the old one
        // back.
        pilot.Sees("Unread");
    }

    [Test]
    public void APlayerWritesInAnotherChannelUntilHeIsSuspended()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = world => world.Player!.CheatConsoleEnabled = true });
        var rules = Parameters.Current.Chat;
        OpenFirstTime(pilot);
        pilot.Click("ChannelSelectionButton");
        pilot.Click(Parameters.Current.Languages.First(language => language.ID == "sv").Localization);
        pilot.Click("ConfirmButton");
        pilot.Sees("General/CHAT_NO_MESSAGES_EXIST");

        // Enter puts the cursor into the input, which Write relies on.
        pilot.Press("Enter");
        Write(pilot, "Hej");
        Write(pilot, "Too soon");
        var lines = ChatManager.Client.GetOrCreate("sv").Messages;
        // The second message follows too quickly: it is not sent, but stays in the field to be
        // sent later.
        Assert.That((lines.Single().GetMessage(), UIChatPanel.Instance.InputText.Text), Is.EqualTo(("Hej", "Too soon")));

        BeReported(pilot, rules.SuspensionWarningReportCount);
        // Lets the waiting time between messages pass, so that the warning is what holds the
        // message back.
        pilot.Play(3);
        pilot.Press("Enter");
        pilot.Sees("General/WARNING_ALERT");
        Assert.That(lines, Has.Count.EqualTo(1));
        pilot.Click("General/UNDERSTAND_TEXT");
        pilot.Press("Enter");
        pilot.Play(1);
        Assert.That(lines[^1].GetMessage(), Is.EqualTo("Too soon"), "it can be sent after the warning");
        BeReported(pilot, rules.SuspensionReportCount);
        pilot.SeesNo("Chat/WRITE");
        pilot.Click("SuspendedObject");
        pilot.Click("General/UNDERSTAND_TEXT");

        // Kept to show that opening the notice once more does not start the suspension anew.
        var end = pilot.Owner.Chat.SuspensionExpiration;
        pilot.Click("SuspendedObject");
        pilot.Click("General/UNDERSTAND_TEXT");
        Assert.That(pilot.Owner.Chat.SuspensionExpiration, Is.EqualTo(end).And.GreaterThan(pilot.Now), "reading the notice again adds no time");

        pilot.Skip(rules.SuspensionDuration.ToTimeSpan());
        pilot.Sees("Chat/WRITE");

        // Sends the reports as events against the first line, which must exist and come from a
        // player, or the cast fails.
        void BeReported(Pilot pilot, int times)
        {
            for (var i = 0; i < times; i++) pilot.World.SendEvent.ChatReport((ChatUserMessageData)lines[0]);
            pilot.Play(1);
        }
    }

    /// <summary>
    /// Looks the row up at each use, since the rows change with new messages. The lowest Row is the
    /// newest message; First fails when the guest has none among the shown ones.
    /// </summary>
    private static UILoopListItemMessage GuestsLastRow =>
        UIChatPanel.Instance.MessagePanel.MessagesLoopList.LoopListView.Shown
            .OrderBy(item => item.Row)
            .Select(item => item.Get<UILoopListItemMessage>()!)
            .First(row => row.Data!.Data.Profiles.Any(author => author.ID == Guest.ID));

    private static void OpenFirstTime(Pilot pilot)
    {
        pilot.Click("ChatIcon");
        pilot.Click("General/UNDERSTAND_TEXT");
    }

    /// <summary>
    /// The input must have the cursor already. It keeps it after sending, so two calls can follow
    /// each other.
    /// </summary>
    private static void Write(Pilot pilot, string text)
    {
        pilot.Type(text);
        pilot.Press("Enter");
    }

    /// <summary>
    /// Expects the menu of a message to be open; the report is confirmed and its notice closed, so
    /// the chat is free again.
    /// </summary>
    private static void Report(Pilot pilot)
    {
        pilot.Click("General/REPORT_TEXT");
        pilot.Click("General/YES_TEXT");
        pilot.Click("General/OK_TEXT");
    }
}
