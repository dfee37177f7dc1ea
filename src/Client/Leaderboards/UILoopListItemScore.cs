/*
 * Shows one entry of a board, and is bound to other entries as the list scrolls. Create lays a
 * company row, an alliance row and a plate for missing data over each other in one box;
 * SetItemData chooses between them and lets Refresh write the contents. A tap hands this row to
 * the callback from InitItem, and the receiver reads the entry from Data. Because rows are reused,
 * whatever one entry switches on has to be switched off for the next.
 */
using Client.Alliances.Editing;
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Leaderboards;

/// <summary>A company or an alliance on a board.</summary>
public sealed class UILoopListItemScore : UILoopListItem<UIScoreData>
{
    private const int TopRanks = 3;

    public Button ElementButton = null!;
    public CompanyRow Company = null!, Alliance = null!;
    public UIAlliancesLogoElement AlliancesLogoElement = null!;
    public Label AllianceMembersText = null!;
    public Ribbon FriendTag = null!;
    public Image RankGlowGo = null!, MissingDataGo = null!;

    private Action<UILoopListItemScore>? _onItemTapped;

    public UIScoreData? Data { get; private set; }

    public static UILoopListItemScore Create(Spot parent)
    {
        var box = Part.Box(parent, "score").Across(Edge.Top, 0, CompanyRow.Height, ListFrame.ShadowRoom, ListFrame.ShadowRoom);
        var item = new UILoopListItemScore { Company = CompanyRow.Create(box).Filling(), Alliance = CompanyRow.CreateForAlliance(box).Filling() };
        item.MissingDataGo = Part.Panel(box, "plate/pale").Filling().Hidden();
        // One glow serves both kinds of row; ShowGlow moves it to the one in use.
        item.RankGlowGo = Part.Picture(box, "rays").At(Alignment.MiddleLeft, 4, 0, 72, 72).Tinted(Palette.Of(Tone.Gold));

        item.FriendTag = Ribbon.Create(item.Company.Extra, Tone.Teal, "Leaderboards/FRIEND").High(29);
        item.FriendTag.Get<LayoutElement>()!.IsFree = false;
        AddValueIcon(item.Company, "solid/Trophy/gold");

        item.AlliancesLogoElement = UIAlliancesLogoElement.Wear(item.Alliance.Emblem!);
        item.AllianceMembersText = Amount.Create(item.Alliance.Extra, TextStyle.Value, "solid/AccountGroup/blue").Wide(150).Value;
        AddValueIcon(item.Alliance, "solid/Star/gold");

        item.ElementButton = box.Clickable(item.OnElementTapped, growth: 0);
        return box.Object.Add(item);
    }

    public override void InitItem(UIScoreData item) { }

    public void InitItem(Action<UILoopListItemScore> onItemTapped) => _onItemTapped = onItemTapped;

    public override void SetItemData(UIScoreData item, int index)
    {
        Data = item;
        // Strangers and empty rows can't be tapped. The player's own row can, as a tap on it
        // closes an open context menu.
        ElementButton.Interactable = item.AllianceInfo is not null || item.IsFriend || item.IsSelf;
        MissingDataGo.SetActive(item.Data is null);
        Company.SetActive(item is { Data: not null, AllianceInfo: null });
        Alliance.SetActive(item.AllianceInfo is not null);
        Refresh();
    }

    public void Refresh()
    {
        // Rows that only fill up a board stop here. Their rank of 0 would otherwise count as a top
        // rank and light the glow.
        if (Data is not { Data: not null } item) return;

        var row = item.AllianceInfo is null ? Company : Alliance;
        // Only a friend's score gives way to the word for inactive; others keep theirs.
        var score = item is { IsFriend: true, IsInactive: true } ? Texts.Translate("General/INACTIVE_TEXT") : item.Score;
        // Only alliances have a region to show, so a company passes an empty text.
        row.Show(item.FormattedName, item.LevelNumber, item.AllianceInfo?.GetRegionTranslation() ?? "", score);
        row.ShowRank(item.Rank);
        // Equal scores share a rank, so more than three rows can glow: with ranks 1, 2, 2, 2 it is
        // four.
        ShowGlow(row, item.Rank <= TopRanks);
        if (item.AllianceInfo is { } alliance) ShowAlliance(alliance);
        else ShowCompany(item);
    }

    protected override void OnLanguageChanged() => Refresh();

    private static void AddValueIcon(CompanyRow row, string sprite)
    {
        Part.Picture(row.Extra, sprite).Sized(36, 36);
        row.Value.Wide(130);
    }

    /// <summary>
    /// A reused row may turn from a company into an alliance, so the glow is moved each time, even
    /// if it is then hidden.
    /// </summary>
    private void ShowGlow(CompanyRow row, bool isOn)
    {
        // between the paper and the medal
        RankGlowGo.Object.SetParent(row.Object, false);
        RankGlowGo.Object.SiblingIndex = 0;
        RankGlowGo.SetActive(isOn);
    }

    private void ShowAlliance(AllianceInfo alliance)
    {
        AlliancesLogoElement.SetLogoData(alliance.Logo);
        AllianceMembersText.Text = $"{alliance.MembersCount}/{alliance.MembersCountMax}";
    }

    private void ShowCompany(UIScoreData item)
    {
        var player = PlayerData.Client!;

        // The boards date from the start of the game, and the company may have been renamed since.
        if (item.IsSelf && player.HasGeneratedCompanyName) Company.Name.Text = player.CompanyName;
        // The player's logo and border come from the live data, not from the entry, so they match
        // the banner at the head. For others the entry counts, and a missing logo is passed on as
        // null.
        if (item.IsSelf) Company.ShowCompany(player.CompanyLogo, player.Border);
        else Company.ShowCompany(item.Data?.CompanyLogo is { } logo ? new(logo) : null, item.Border);
        // Set for strangers as well, or a reused row would keep the look of the player's own.
        Company.IsOwn = item.IsSelf;
        FriendTag.SetActive(item is { IsFriend: true, IsSelf: false });
    }

    /// <summary>
    /// Until InitItem has given a callback, a tap does nothing.
    /// </summary>
    private void OnElementTapped() => _onItemTapped?.Invoke(this);
}
