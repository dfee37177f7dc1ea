/*
 * Builds the friends panel from top to bottom: tab bar, scrolling page, invite key. The view
 * object exists before its parts because the tabs call its methods, and it is added to the column
 * once its fields are filled.
 */
using Client.Interface.Controls;
using Client.Widgets;

namespace Client.Friends;

public sealed partial class UIChatFriendsMidPanel
{
    public static UIChatFriendsMidPanel Create(Spot parent)
    {
        var column = Part.Column(parent, "friends", 10).StretchingChildren().Filling();
        var view = new UIChatFriendsMidPanel();

        var tabs = TabBar.Create(column);
        // The order must match FriendTab, InvitesTab and BlockedTab, since those numbers are used
        // as tab positions.
        tabs.Add("Friends/FRIENDS", "AccountHeart", view.OnFriendTabClick);
        tabs.Add("Friends/REQUESTS", "Email", view.OnInvitesTabClick);
        tabs.Add("Friends/BLOCKED", "Cancel", view.OnBlockedTabClick);
        view.TabController = UITabController.Create(tabs);

        var page = Part.Box(column, "page").Sized(0, 0).Stretching(1, 1);
        view.Area = ScrollArea.Create(page).Filling();
        // Templates stay hidden; the rows on show are copies of them.
        view.FriendLineTemplate = UIChatFriendLine.Create(view.Area.Content).Hidden();
        view.HeaderLineTemplate = UIChatHeaderLine.Create(view.Area.Content).Hidden();
        view.InfoText = Empty.Create(page, null);
        view.InviteFriendButton = Key.Create(column, Tone.Green, sign: "AccountPlus").High(56);
        view.InviteFriendButtonText = view.InviteFriendButton.Caption;
        return column.Object.Add(view);
    }

    private void OnFriendTabClick() => OnTabClick(FriendTab);
    private void OnInvitesTabClick() => OnTabClick(InvitesTab);
    private void OnBlockedTabClick() => OnTabClick(BlockedTab);
}
