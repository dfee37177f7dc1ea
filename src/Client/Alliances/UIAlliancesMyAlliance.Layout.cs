/*
 * Builds the page of the player's own alliance and assigns the widgets that SetData and the event
 * handlers fill later. Create puts the alliance card on the left, the facts beside it, supplies
 * and boosters on the right and the project along the bottom. The keys look up Panel and Dialog
 * only when they are clicked, not while the page is being built.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Sounds;

namespace Client.Alliances;

public sealed partial class UIAlliancesMyAlliance
{
    /// <summary>
    /// Two right-hand cards of 241 and one gap end level with UpperHeight only if Frame.Gap is 18,
    /// so change these numbers together.
    /// </summary>
    private const float UpperHeight = 500, RightWidth = 474;

    public static UIAlliancesMyAlliance Create(Spot parent)
    {
        var page = CreatePage(parent, new UIAlliancesMyAlliance());
        page.AddCard();
        // The left inset starts from 400, the width that AddCard gives the alliance card.
        page.Facts = AllianceFacts.Create(page).Across(Edge.Top, 0, UpperHeight, 400 + Frame.Gap, RightWidth + Frame.Gap);
        page.AddSupplies(Part.Plate(page, "card").At(Alignment.UpperRight, 0, 0, RightWidth, 241));
        page.AddBoosters(Part.Plate(page, "card").At(Alignment.UpperRight, 0, 241 + Frame.Gap, RightWidth, 241));
        page.AddProject(Part.Plate(page, "card").Filling(top: UpperHeight + Frame.Gap, bottom: 6));
        return page;
    }

    private void AddCard()
    {
        Card = AllianceCard.Create(this, below: 204).At(Alignment.UpperLeft, 0, 0, 400, UpperHeight);
        LevelSlider = Bar.Create(Card, Tone.Blue, out LevelProgressText).Across(Edge.Bottom, 106, 30, 54, 22);
        // The bar was added to the card after the level sign, so the sign is brought forward to
        // lie over it.
        Card.Level.At(Alignment.LowerLeft, 20, 92).Object.ToFront();
        // ChangeView rather than OpenTab, because the form has no tab of its own while the player
        // belongs to an alliance.
        EditButton = Key.CreateSquare(Card, Tone.Blue, "Pencil").At(Alignment.UpperRight, 16, 16, 48, 46).WithName("General/EDIT_TEXT")
            .Calling(static () => Panel.ChangeView(Panel.CreateEditView));
    }

    private void AddSupplies(Image card)
    {
        TextStyle.Heading.Write(card, "Alliance/SUPPLIES").Across(Edge.Top, 12, 36, 18, 18);
        Supplies = SupplyAmounts.Create(card).Across(Edge.Top, 56, 108);
        Key.Create(card, Tone.Green, "Alliance/DONATE_TO_ALLIANCE_TEXT", "HandHeart").Across(Edge.Bottom, 14, 52, 16, 16)
            .Calling(static () => Dialog.Show(Dialog.ResupplyAlliance));
    }

    private void AddBoosters(Image card)
    {
        TextStyle.Heading.Write(card, "Alliance/RUNNING_BOOSTERS").Across(Edge.Top, 12, 36, 18, 18);
        var slots = Part.Row(card, "boosters", 8, Alignment.MiddleCenter).Across(Edge.Top, 66, 82);
        // Stays hidden itself and serves RefreshActiveBoosters, which calls ShowEach on it with
        // one index for each booster.
        ActiveBoosterView = UILoopListItemAllianceActiveBooster.Create(slots).Sized(82, 82).Hidden();

        var keys = Part.Row(card, "keys", 12).StretchingChildren().Across(Edge.Bottom, 14, 52, 16, 16);
        Key.Create(keys, Tone.Blue, "Alliance/TAB_BOOSTERS", "RocketLaunch").Wide(0).Stretching().Named("BoostersButton")
            .Calling(static () => OpenBonuses(Panel.BoostersView, UIAudioTypes.Open));
        Key.Create(keys, Tone.Blue, "Alliance/TAB_PERKS", "StarCircle").Wide(0).Stretching().Named("PerksButton")
            .Calling(static () => OpenBonuses(Panel.PerksView, UIAudioTypes.Close));
    }

    private void AddProject(Image card)
    {
        TextStyle.Heading.WriteLines(card, "Alliance/PROJECT_OF_THE_WEEK").At(Alignment.UpperLeft, 24, 18, 186, 100);
        ProjectTrack = MilestoneTrack.Create(card, RewardTile.CreateBare).Across(Edge.Bottom, 22, 28, 24, 110);
        foreach (var milestone in ProjectTrack.Milestones)
        {
            milestone.Points.Hidden();
            // The last milestone gets the trophy and those before it a gift: of five, only index 4
            // differs.
            milestone.Tile!.Show(new(milestone == ProjectTrack.Milestones[^1] ? "thing/trophy" : "thing/gift"), "");
            // OnCreated takes the Button of each tile without a null check, so the tiles have to
            // be clickable by then.
            milestone.Tile.Clickable();
        }
    }
}
