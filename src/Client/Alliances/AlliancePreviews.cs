using Client.Alliances.Members;
using Client.Samples;
using Engine.Application;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Client.Alliances;

/// <summary>The pages of the alliances, for a company that has one and for one that looks for one.</summary>
internal static class AlliancePreviews
{
    private static readonly string[] Companies =
        ["Amber Freight", "Blueberry Express", "Cloud Nine Cargo", "Dandelion & Daughters", "Evergreen Haulage", "Foxglove Lines", "Gull Post"];

    private static UIAlliancesDialog Dialog => UIAlliancesDialog.Instance;

    /// <summary>Makes the sample company the head of a thriving alliance.</summary>
    public static AllianceData Found()
    {
        var player = Sample.Company().Player!;
        var alliance = CreateAlliance(1, "Harbour Lights");
        var own = new ProfileInfo(player.ID) { CompanyName = "Blue Harbour Lines", Level = player.LevelInfo.Level, IsOnline = true };
        alliance.Members.Add(own.ID, new(own, AllianceRole.CEO));
        (alliance.Experience, alliance.Currencies) = (alliance.LevelInfo.NextLevel!.ExperienceRequirement * 2 / 3, new(640, 215, 48));
        (alliance.Boosters.Road.Level, alliance.Boosters.Road.End) = (1, Timekeeper.CurrentPhysicsStamp + QelTimespan.FromSeconds(9000));
        alliance.Applications.Add(new(CreateProfile(5), "Hello! We have twelve lorries and a lot of patience. May we haul with you?"));
        alliance.Applications.Add(new(CreateProfile(6), "Any room for a small company?"));
        player.Alliance = AllianceData.Client = alliance;
        player.AllianceProject = new(player);
        return alliance;
    }

    [Preview("alliance")] private static void ShowOwn() => Open(panel => panel.MyAllianceView);
    [Preview("alliance-members")] private static void ShowMembers() => Open(panel => panel.MembersView);
    [Preview("alliance-found")] private static void ShowFounding() => Sample.Screen<UIAlliancesPanel>().Show();
    [Preview("alliance-help")] private static void ShowHelp() => OpenSheet(_ => Dialog.Information);
    [Preview("alliance-roles")] private static void ShowRoles() => OpenSheet(_ => Dialog.Permissions);
    [Preview("alliance-thanks")] private static void ShowThanks() => OpenSheet(_ => Dialog.DonationSuccess.SetData(40, 0, 3));
    [Preview("alliance-letter")] private static void ShowLetter() => OpenSheet(_ => Dialog.ApplyToAlliance);
    [Preview("alliance-tags")] private static void ShowTags() => OpenSheet(_ => Dialog.TagSelector);
    [Preview("alliance-places")] private static void ShowPlaces() => OpenSheet(_ => Dialog.LocationSelector);

    [Preview("alliance-leave")]
    private static void ShowLeaving() => OpenSheet(_ => Dialog.LeaveAndDelete.SetData(UIAlliancesLeaveAndDelete.Modes.Delete));

    [Preview("alliance-promote")]
    private static void ShowPromotion() =>
        OpenSheet(alliance => Dialog.MemberActions.SetData(alliance.Members.Values.First(), UIAlliancesMemberActions.Modes.Promote));

    [Preview("alliance-applications")]
    private static void ShowApplications()
    {
        OpenSheet(_ => Dialog.IncomingApplications);
        Dialog.OnShow += _ => Dialog.IncomingApplications.SelectApplication(AllianceData.Client!.Applications[0]);
    }

    [Preview("alliance-search")]
    private static void ShowSearch()
    {
        var panel = Open(panel => panel.SearchView);
        panel.OnShow += _ =>
        {
            List<AllianceInfo> found = [.. Companies.Select((name, index) => new AllianceInfo(CreateAlliance(index + 2, name)))];
            panel.SearchView.SetData(found, found[..2]);
        };
    }

    [Preview("alliance-filters")]
    private static void ShowFilters()
    {
        var panel = Open(panel => panel.SearchView);
        panel.OnShow += _ =>
        {
            panel.SearchView.TagElement.SetTagData(AllianceData.Client!.Tags);
            panel.SearchView.FilterButton.Button.Click();
        };
    }

    [Preview("alliance-details")]
    private static void ShowDetails() => Sample.Screen<UIAlliancesDialog>().ShowDetails(new(CreateAlliance(2, "The Early Milk Round")));

    [Preview("alliance-emblem")]
    private static void ShowLogoEditor() => OpenSheet(alliance =>
    {
        Dialog.LogoSelector.TargetLogoElement = UIAlliancesPanel.Instance.CreateEditView.LogoElement;
        Dialog.LogoSelector.TargetLogoElement.SetLogoData(alliance.Logo);
        return Dialog.LogoSelector;
    });

    [Preview("alliance-emblem-parts")]
    private static void ShowLogoParts() => OpenSheet(_ => Dialog.PurchaseLogoParts.SetData(
        UIAlliancesPanel.Instance.CreateEditView.LogoElement,
        new(new AllianceLogoData.Serialized { BackgroundColor = "Coral", ForegroundColor = "Mint", Frame = "Decagram", Illustration = "Crown" })));

    private static UIAlliancesPanel Open(Func<UIAlliancesPanel, AlliancePage> page)
    {
        Found();
        var panel = Sample.Screen<UIAlliancesPanel>();
        panel.Show();
        panel.OpenTab(page(panel));
        return panel;
    }

    private static void OpenSheet(Func<AllianceData, AllianceSheet> sheet)
    {
        var alliance = Found();
        Sample.Screen<UIAlliancesDialog>().Show(sheet(alliance));
    }

    private static AllianceData CreateAlliance(int id, string name)
    {
        var (rules, logo) = (Parameters.Current, Parameters.Current.AllianceLogo);
        var alliance = new AllianceData
        {
            ID = id,
            Name = name,
            Description = "We haul at our own pace and help each other out. Take a task when you have a minute, and say hello in the chat.",
            LanguageID = "en",
            RegionID = rules.International.ID,
            EnlistmentLevelRequirement = 13,
            LevelInfo = rules.AllianceLevels[4],
            Tags = rules.AllianceTags[id..(id + rules.AllianceTagCount)],
            Logo = new()
            {
                BackgroundColor = logo.BackgroundColors[(id - 1) % 5],
                ForegroundColor = logo.ForegroundColors[id % 2],
                Frame = logo.Frames[(id - 1) % 3],
                Illustration = logo.Illustrations[(id + 2) % 8],
            },
        };
        alliance.Project.Points = alliance.Project.Scale.Tiers[2].PointRequirement * 9 / 10;

        AllianceRole[] roles = [AllianceRole.Director, AllianceRole.Manager, AllianceRole.Member, AllianceRole.Member, AllianceRole.Member];
        foreach (var (index, role) in roles.Index())
        {
            var member = new AllianceMemberData(CreateProfile(index), role) { DonationAmount = 20 * index, ProjectPoints = 3400 - 610 * index };
            member.ProjectPointsCurrent = member.ProjectPoints / 8;
            alliance.Members.Add(member.Profile.ID, member);
        }

        return alliance;
    }

    private static ProfileInfo CreateProfile(int index) => new($"sample-{index}")
    {
        CompanyName = Companies[index],
        Level = 26 - 2 * index,
        CompanyValue = 412_000 - 53_170 * index,
        IsOnline = index % 2 == 0,
        Border = index == 1 ? ProfileBorder.Gold : ProfileBorder.Default,
    };
}
