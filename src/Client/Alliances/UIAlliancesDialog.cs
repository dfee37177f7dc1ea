/*
 * Shows one of many alliance views at a time in a shared frame. The methods for single views first
 * hand the view its data or the field it works for, then pass it to Show. Show ends any running
 * animation, lets ChangeView swap the views and dress the frame, and opens the dialog if it isn't
 * visible yet. ChangeView and OnHideEnd also close the context menu, which belongs to the panel
 * and wouldn't go by itself.
 */
using Client.Alliances.Boosts;
using Client.Alliances.Editing;
using Client.Alliances.Members;
using Client.Alliances.Projects;
using Client.Alliances.Search;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;

namespace Client.Alliances;

/// <summary>The smaller dialog above the alliances' panel. It shows one view at a time, and works while the panel is closed.</summary>
public sealed partial class UIAlliancesDialog : UIDialog<UIAlliancesDialog>
{
    public UIAlliancesInfoDialog Information = null!;
    public UIAlliancesLogoSelector LogoSelector = null!;
    public UIAlliancesPurchaseLogoParts PurchaseLogoParts = null!;
    public UIAlliancesResupply ResupplyAlliance = null!;
    public UIAlliancesDonationSuccess DonationSuccess = null!;
    public UIAlliancesBoosterActivation BoosterActivation = null!;
    public UIAlliancesProjectRewards ProjectRewards = null!;
    public UIAlliancesLocationSelector LocationSelector = null!;
    public UIAlliancesLanguageSelector LanguageSelector = null!;
    public UIAlliancesTagSelector TagSelector = null!;
    public UIAlliancesLeaveAndDelete LeaveAndDelete = null!;
    public UIAlliancesMemberActions MemberActions = null!;
    public UIAlliancesPermissions Permissions = null!;
    public UIAlliancesDetails AlliancesDetails = null!;
    public UIAlliancesIncomingApplications IncomingApplications = null!;
    public UIAlliancesOutgoingApplications OutgoingApplications = null!;
    public UIAlliancesApplyToAlliance ApplyToAlliance = null!;

    /// <summary>
    /// Null before the first view. Hiding the dialog doesn't reset it here.
    /// </summary>
    private AllianceSheet? _currentView;

    public Label TopicText => Frame.Title;
    public Key CloseButton => Frame.CloseKey!;

    public void Show(AllianceSheet view)
    {
        // An answer of the server may come while another view is still going, and must not go with it.
        Tweener?.EndTween();
        FinishAnyShow();
        ChangeView(view);
        // An open dialog isn't shown a second time, just registered again, after DressFor has set
        // the HUD state for the new view.
        if (IsVisible) Register();
        else Show();
    }

    public void ChangeView(AllianceSheet to)
    {
        UIAlliancesPanel.Instance.ContextMenu.Hide();
        // The old view goes off before the new one comes on. Showing the current view again
        // therefore turns it off and on.
        _currentView?.SetActive(false);
        _currentView = to;
        // The frame is dressed first, so that the view becomes active in a window of its own width
        // and title.
        DressFor(to);
        to.SetActive(true);
    }

    public void ShowDetails(AllianceInfo alliance)
    {
        // Set before Show, so the view has its alliance by the time it becomes active.
        AlliancesDetails.SetInfo(alliance);
        Show(AlliancesDetails);
    }

    public void ShowLogoSelector(UIAlliancesLogoElement logoElement)
    {
        LogoSelector.TargetLogoElement = logoElement;
        Show(LogoSelector);
    }

    public void ShowAllianceTagSelector(UIAlliancesTagElement tagElement)
    {
        // The tag selector serves two purposes, so its mode must be set before it is shown.
        TagSelector.Mode = UIAlliancesTagSelector.Modes.Alliance;
        ShowTagSelector(tagElement);
    }

    public void ShowTagFilterSelector(UIAlliancesTagElement tagElement)
    {
        TagSelector.Mode = UIAlliancesTagSelector.Modes.Filter;
        ShowTagSelector(tagElement);
    }

    /// <summary>
    /// Leaves Mode as it was last set; the two methods above set it first.
    /// </summary>
    public void ShowTagSelector(UIAlliancesTagElement tagElement)
    {
        TagSelector.TargetTagElement = tagElement;
        Show(TagSelector);
    }

    public void ShowLocationSelector(ChoiceField inputField)
    {
        // The selector is shared, so each call names the field it is for. The search page passes
        // its own filter field.
        LocationSelector.TargetInputField = inputField;
        Show(LocationSelector);
    }

    public void ShowLanguageSelector(ChoiceField inputField)
    {
        LanguageSelector.TargetInputField = inputField;
        Show(LanguageSelector);
    }

    protected override void OnHideEnd(bool visualize)
    {
        base.OnHideEnd(visualize);
        UIAlliancesPanel.Instance.ContextMenu.Hide();
    }

    /// <summary>
    /// Takes over the frame's look and the HUD state from the view. Whatever one view changes has
    /// to be set for every view, or it would carry over to the next.
    /// </summary>
    private void DressFor(AllianceSheet view)
    {
        var window = Frame.Window!;
        // Just the width follows the view; the height is left alone.
        window.Get<UiRect>()!.SetSize(Axis.Horizontal, view.Width);
        window.Sign.Sprite = new($"solid/{view.Sign}/gold");
        window.HeadTone = view.IsReward ? Tone.Gold : Tone.Blue;
        TopicText.Say(view.Title);
        // A reward view has no close key, so the key must be turned on again for other views.
        CloseButton.SetActive(!view.IsReward);
        Frame.MainKey = view.MainKey;
        (GameUIState.VisibleUI, GameUIState.HUDPosition) = view.ShowsSupplies
            ? (HUDFlags.AllianceSuppliesWithNotes | HUDFlags.PlayerInfo, HUDDisplayInfo.State.Alliance)
            : (HUDFlags.TopPanel, HUDDisplayInfo.State.Shown);
    }
}
