/*
 * Shows one alliance member as a company row with columns for donor medal, online status and
 * project points. Create lays the columns out once, and SetItemData then fills them for whichever
 * member the row stands for. The medal depends on the other members too: SetDonorStatus ranks them
 * all by donation to find this one's place.
 */
using Client.Interface.ContextMenus;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Members;

/// <summary>A member in the list: his role, what he has given and done, and whether he is here.</summary>
public sealed class UILoopListItemAllianceMember : Component
{
    /// <summary>
    /// The index is the place among the donors, so the order matters: 0 is the largest donation.
    /// The length also sets how many members get a medal.
    /// </summary>
    private static readonly (Tone Tone, string Title)[] Patrons =
    [
        (Tone.Gold, "Alliance/TAG_GOLD_SUPPORTER"),
        (Tone.Grey, "Alliance/TAG_SILVER_SUPPORTER"),
        (Tone.Orange, "Alliance/TAG_BRONZE_SUPPORTER"),
    ];

    public CompanyRow Row = null!;
    public Amount TopDonor = null!;
    public Amount Status = null!;
    public Amount ProjectPoints = null!;
    public Button SelectButton = null!;

    public void SetItemData(AllianceMemberData member, Action onSelect)
    {
        // Own row or not is decided by comparing profile IDs.
        var (profile, isOwn) = (member.Profile, member.Profile.ID == PlayerData.Client!.ID);
        Row.ShowProfile(profile, member.Role.GetName().Text);
        Row.IsOwn = isOwn;
        // The points of the current project come first, then the total.
        ProjectPoints.Value.Say(Term.Of(
            "Alliance/WEEK_AND_ALL_PARAMS_01", LocalizationHelper.FormatInt(member.ProjectPointsCurrent), LocalizationHelper.FormatInt(member.ProjectPoints)));
        Status.Value.Say(profile.IsOnline ? "Alliance/ONLINE_TEXT" : "Alliance/OFFLINE_TEXT");
        // The player's own dot is green even when his profile isn't marked as online.
        Status.Picture.Sprite = new(profile.IsOnline || isOwn ? "knob/green" : "knob/grey");
        SetDonorStatus(member);
        UIContextMenuBase.ActionToButton(SelectButton, onSelect);
    }

    /// <summary>
    /// The sort is stable and ascending, so reversing it also reverses equals. With A 50, B 80 and
    /// C 50 it gives A, C, B and then B, C, A: B gets gold, C silver and A bronze.
    /// </summary>
    public void SetDonorStatus(AllianceMemberData member)
    {
        // The later one of two members who gave the same is ahead.
        var members = AllianceData.Client?.Members.Values.OrderBy(other => other.DonationAmount).Reverse().ToList() ?? [];
        // Who has given nothing gets no medal, even when fewer than three members have donated.
        // IndexOf gives -1 too when the member isn't in the alliance's list, and both cases end as
        // "no patron".
        var place = member.DonationAmount > 0 ? members.IndexOf(member) : -1;
        var isPatron = place >= 0 && place < Patrons.Length;
        // Set in both directions, because the row may have shown a patron before.
        TopDonor.SetActive(isPatron);
        if (isPatron) TopDonor.Show(new($"solid/Medal/{Patrons[place].Tone}"), Texts.Translate(Patrons[place].Title));
    }

    public static UILoopListItemAllianceMember Create(Spot parent)
    {
        var row = CompanyRow.Create(parent);
        // The initialisers run from top to bottom and each AddColumn appends to row.Extra, so
        // their order here is the order of the columns. The trophy is added after them and so
        // follows the points.
        var item = new UILoopListItemAllianceMember
        {
            Row = row,
            TopDonor = AddColumn(row, TextStyle.CardName, "solid/Medal/gold", 220),
            Status = AddColumn(row, TextStyle.Caption, "knob/green", 150),
            ProjectPoints = AddColumn(row, TextStyle.Figure, "solid/Star/gold", 190).WithTooltip("Alliance/POINTS_OF_WEEK_AND_ALL"),
            SelectButton = row.Clickable(growth: 0),
        };
        item.Status.Picture.Sized(20, 20);
        item.Status.Get<RowLayout>()!.Spacing = 10;
        row.Extra.Padding = new(16, 0, 0, 0);
        Part.Picture(row.Extra, "solid/Trophy/gold").Sized(32, 32);
        row.Value.Wide(140).Alignment = Alignment.MiddleLeft;
        return row.Object.Add(item);
    }

    /// <summary>
    /// The fixed width makes the columns line up from row to row, however long their texts are.
    /// </summary>
    private static Amount AddColumn(CompanyRow row, TextStyle style, string sprite, float width)
    {
        var amount = Amount.Create(row.Extra, style, sprite).Wide(width);
        amount.Get<RowLayout>()!.ChildAlignment = Alignment.MiddleLeft;
        return amount;
    }
}
