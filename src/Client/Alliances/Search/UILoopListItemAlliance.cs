/*
 * Draws one alliance as a row with its emblem, name, level, members and tags. Create builds the
 * widgets without data, and SetItemData fills them. A recycling list may give the same row to
 * another alliance, so SetItemData must set everything that differs between alliances.
 */
using Client.Alliances.Editing;
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Alliances.Search;

/// <summary>An alliance in a list.</summary>
public sealed class UILoopListItemAlliance : Component
{
    public CompanyRow Row = null!;
    public UIAlliancesLogoElement LogoElement = null!;
    public UIAlliancesTagElement TagElement = null!;
    public Button SelectButton = null!;

    /// <summary>
    /// Null until the first SetItemData.
    /// </summary>
    [NotAuthored] public AllianceInfo? AllianceInfo { get; private set; }

    /// <summary>
    /// Answers from the logo element, as GetTags does from the tag element, not from AllianceInfo.
    /// </summary>
    public AllianceLogoData GetLogoData() => LogoElement.LogoData;
    public List<Parameters.IDLocalization> GetTags() => TagElement.Tags;

    public void SetItemData(AllianceInfo alliance, Action onClick)
    {
        AllianceInfo = alliance;
        // With 12 of 50 members the translated word is followed by "12/50".
        var members = $"{Texts.Translate("Alliance/MEMBERS_TEXT")} {alliance.MembersCount}/{alliance.MembersCountMax}";
        Row.Show(alliance.Name, alliance.Level, alliance.EnlistmentMode.GetLocalization(), members);
        LogoElement.SetLogoData(alliance.Logo);
        TagElement.SetTagData(alliance.Tags);
        UIContextMenuBase.ActionToButton(SelectButton, onClick);
    }

    public static UILoopListItemAlliance Create(Spot parent)
    {
        var row = CompanyRow.CreateForAlliance(parent);
        TextStyle.Value.Apply(row.Value.Wide(210));
        // The emblem must exist here, since the logo element is put onto it.
        return row.Object.Add(new UILoopListItemAlliance
        {
            Row = row,
            LogoElement = UIAlliancesLogoElement.Wear(row.Emblem!),
            TagElement = UIAlliancesTagElement.Create(row.Extra, 44),
            SelectButton = row.Clickable(growth: 0),
        });
    }
}
