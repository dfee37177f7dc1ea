/*
 * Assembles the alliance window: a wide frame, a row of tabs and one page for each tab, all handed
 * to the panel before the frame is dressed with it. Tabs and pages are matched by position alone,
 * so the order of the tabs is a rule that the rest of the panel relies on.
 */
using Client.Alliances.Boosts;
using Client.Alliances.Editing;
using Client.Alliances.Members;
using Client.Alliances.Projects;
using Client.Alliances.Search;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Widgets;

namespace Client.Alliances;

public sealed partial class UIAlliancesPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIAlliancesPanel Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "Alliance/ALLIANCES_TEXT", "AccountGroup");
        frame.AddHelpKey().Named("HelpKey").Calling(ShowInformation);
        // Keep this order equal to that of Views: OpenTab and RefreshTabs use a page's index there
        // as the index of its tab. The project tag on tab 2 and the caption of tab 0, which goes
        // to the form, are also picked by number.
        var tabs = UITabController.Create(
            frame.AddTabs(210),
            ("General/CREATE_TEXT", "FlagVariant"),
            ("Alliance/MY_ALLIANCE_TEXT", "ShieldStar"),
            ("Alliance/TAB_PROJECT", "ClipboardCheck"),
            ("Alliance/TAB_MEMBERS", "AccountGroup"),
            ("Alliance/TAB_SEARCH", "Magnify"),
            ("Alliance/TAB_BOOSTERS", "RocketLaunch"),
            ("Alliance/TAB_PERKS", "StarCircle"));

        return frame.Dress(new UIAlliancesPanel
        {
            TabController = tabs,
            ProjectTag = Badge.Create(tabs.Bar.Tabs[2]),
            CreateEditView = UIAlliancesCreateAndEdit.Create(frame.Content, tabs.Bar.Tabs[0].Caption),
            MyAllianceView = UIAlliancesMyAlliance.Create(frame.Content),
            ProjectView = UIAlliancesProject.Create(frame.Content),
            MembersView = UIAlliancesMembers.Create(frame.Content),
            SearchView = UIAlliancesSearch.Create(frame.Content),
            BoostersView = UIAlliancesBoosters.Create(frame.Content),
            PerksView = UIAlliancesPerks.Create(frame.Content),
            ContextMenu = UIAlliancesContextMenu.Create(Canvases.For(ScreenOrder.ContextMenus)),
        });
    }

    private static void ShowInformation() => UIAlliancesDialog.Instance.Show(UIAlliancesDialog.Instance.Information);
}
