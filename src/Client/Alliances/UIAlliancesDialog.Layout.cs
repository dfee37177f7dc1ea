/*
 * Creates the alliances' dialog with all its views up front, inside the content of one sheet
 * frame. The views share that space, and ChangeView later turns on the one that is wanted. A new
 * view needs a field in the class and an entry here, or its field stays null.
 */
using Client.Alliances.Boosts;
using Client.Alliances.Editing;
using Client.Alliances.Members;
using Client.Alliances.Projects;
using Client.Alliances.Search;
using Client.Interface.Dialogs;
using Client.Widgets;

namespace Client.Alliances;

public sealed partial class UIAlliancesDialog
{
    [Screen(ScreenOrder.Dialogs, Rank = 1)]
    public static UIAlliancesDialog Create(Spot parent)
    {
        // Title and sign are starting values, which DressFor replaces for each view. The frame has
        // to come first, because its content is the parent of the views.
        var frame = Frame.Sheet(parent, "Alliance/ALLIANCES_TEXT", "AccountGroup");
        // The views are created before Dress is called, so the frame receives a dialog whose
        // fields are filled.
        return frame.Dress(new UIAlliancesDialog
        {
            Information = UIAlliancesInfoDialog.Create(frame.Content),
            LogoSelector = UIAlliancesLogoSelector.Create(frame.Content),
            PurchaseLogoParts = UIAlliancesPurchaseLogoParts.Create(frame.Content),
            ResupplyAlliance = UIAlliancesResupply.Create(frame.Content),
            DonationSuccess = UIAlliancesDonationSuccess.Create(frame.Content),
            BoosterActivation = UIAlliancesBoosterActivation.Create(frame.Content),
            ProjectRewards = UIAlliancesProjectRewards.Create(frame.Content),
            LocationSelector = UIAlliancesLocationSelector.Create(frame.Content),
            LanguageSelector = UIAlliancesLanguageSelector.Create(frame.Content),
            TagSelector = UIAlliancesTagSelector.Create(frame.Content),
            LeaveAndDelete = UIAlliancesLeaveAndDelete.Create(frame.Content),
            MemberActions = UIAlliancesMemberActions.Create(frame.Content),
            Permissions = UIAlliancesPermissions.Create(frame.Content),
            AlliancesDetails = UIAlliancesDetails.Create(frame.Content),
            IncomingApplications = UIAlliancesIncomingApplications.Create(frame.Content),
            OutgoingApplications = UIAlliancesOutgoingApplications.Create(frame.Content),
            ApplyToAlliance = UIAlliancesApplyToAlliance.Create(frame.Content),
        });
    }
}
