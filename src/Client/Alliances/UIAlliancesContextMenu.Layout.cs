/*
 * Builds the alliances' menu once, with every part it may need: two texts, the alliance's rewards,
 * a row of reward tiles and five coloured keys. Showing the menu later fills and reveals the parts
 * that a request uses.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances;

public sealed partial class UIAlliancesContextMenu
{
    /// <summary>
    /// OfferReward picks a tile by the index of the choice, so a list with more choices than this
    /// would run past the end of RewardButtons.
    /// </summary>
    private const int MostChoices = 3;
    private const float TextWidth = 340;

    public static UIAlliancesContextMenu Create(Spot parent)
    {
        // Covers the parent and is made before the menu, so that it lies behind it. It starts
        // hidden; Show turns it on.
        var beside = Part.Add<Touchable>(parent, nameof(ContextMenuHideButton)).Filling().Hidden().Object.Add<Button>();
        var menu = Create(parent, new UIAlliancesContextMenu { ContextMenuHideButton = beside }, UIPivot.Top);
        beside.Clicked.Bind(menu.Hide);
        menu.DynamicAnchoring = false;

        menu.InfoText = TextStyle.Body.WriteLines(menu.Content, alignment: Alignment.MiddleCenter).Wide(TextWidth);
        menu.InfoSubText = TextStyle.Body.WriteLines(menu.Content, alignment: Alignment.MiddleCenter).Tinted(Palette.SoftInk).Wide(TextWidth);
        menu.AllianceRewards = AllianceTierRewards.Create(menu.Content);
        menu.AddChoices();
        menu.GrayButton = menu.AddKey(Tone.Grey);
        menu.GreenButton = menu.AddKey(Tone.Green);
        menu.BlueButton = menu.AddKey(Tone.Blue);
        menu.YellowButton = menu.AddKey(Tone.Orange);
        menu.RedButton = menu.AddKey(Tone.Red);
        return menu;
    }

    private Key AddKey(Tone tone) => Key.Create(Content, tone).Sized(260, 46);

    private void AddChoices()
    {
        var row = Part.Row(Content, "choices", 12, Alignment.MiddleCenter);
        ProjectRewardsParent = row.Object;
        for (var i = 0; i < MostChoices; i++)
        {
            var tile = RewardTile.Create(row);
            TextStyle.CardName.Apply(tile.Amount);
            tile.Clickable();
            RewardButtons.Add(tile);
        }
    }
}
