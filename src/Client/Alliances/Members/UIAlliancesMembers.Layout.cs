/*
 * Builds the page with the alliance's members: a list of rows, and below it a foot with the member
 * count and the keys for permissions, applications and chat. Create assigns the fields that
 * UpdateMembers and UpdateButtons write to, so it must have run before either of them.
 */
using Client.Interface.Lists;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances.Members;

public sealed partial class UIAlliancesMembers
{
    public static UIAlliancesMembers Create(Spot parent)
    {
        var page = CreatePage(parent, new UIAlliancesMembers());
        // The negative insets let the list reach past the page by the room of its shadows. The 65
        // below keep it clear of the foot, which ends at 2 + 50 = 52.
        page.MembersLoopListView = RowList<UILoopListItemAllianceMember>.Create(page, UILoopListItemAllianceMember.Create)
            .Filling(-ListFrame.ShadowRoom, -ListFrame.ShadowRoom, -ListFrame.ShadowRoom, 65);

        var foot = Part.Row(page, "foot", 14).Across(Edge.Bottom, 2, 50);
        page.MembersText = Amount.Create(foot, TextStyle.Heading, "solid/AccountGroup/blue").Value;
        Part.Gap(foot);
        page.PermissionsButton = Key.Create(foot, Tone.Blue, "Alliance/PERMISSIONS_TEXT", "KeyVariant").Wide(300)
            .Calling(static () => Dialog.Show(Dialog.Permissions));
        page.ApplicationsButton = Key.Create(foot, Tone.Blue, "Alliance/APPLICATIONS_TEXT", "Email").Wide(280)
            .Calling(static () => Dialog.Show(Dialog.IncomingApplications));
        page.ApplicationsWaiting = Badge.Create(page.ApplicationsButton);
        page.ChatButton = Key.Create(foot, Tone.Teal, "General/CHAT_TEXT", "ChatProcessing").Wide(240).Calling(OpenChat);
        page.ChatButton.Object.Add(new TutorialEntityComponent { Key = "AllianceChat" });
        return page;
    }
}
