/*
 * Builds the sheet in which a logo is put together: a preview with a random key on the left and
 * four carousels on the right, one for each kind of part. The confirm key calls OnConfirm.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances.Editing;

public sealed partial class UIAlliancesLogoSelector
{
    /// <summary>
    /// A carousel is 118 high, so 128 leaves 10 between two.
    /// </summary>
    private const float CarouselPitch = 128;

    public static UIAlliancesLogoSelector Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesLogoSelector { ShowsSupplies = true }, "Alliance/ALLIANCE_LOGO_TEXT", "Palette");
        var editor = Part.Box(sheet, "editor").High(4 * CarouselPitch - 10);
        var card = Part.Plate(editor, "card").Along(Edge.Left, 0, 330);
        sheet.PreviewLogoElement = UIAlliancesLogoElement.Create(Part.Panel(card, "stage/teal").Filling(6, 6, 6, 82)).Centered(280, 280);
        Key.Create(card, Tone.Blue, "Alliance/RANDOM", "Dice5").Across(Edge.Bottom, 16, 52, 16, 16).Calling(sheet.RandomizeSelections);

        sheet.IllustrationView = AddCarousel(0, "Alliance/ILLUSTRATION_TEXT");
        sheet.IllustrationColorView = AddCarousel(1, "Alliance/PICTURE_COLOUR");
        sheet.BackgroundView = AddCarousel(2, "Alliance/FRAME_TEXT");
        sheet.BackgroundColorView = AddCarousel(3, "Alliance/GROUND_COLOUR");
        sheet.AddCancelKey();
        sheet.AddMainKey("Alliance/SELECT_TEXT").Named("ConfirmButton").Calling(sheet.OnConfirm);
        return sheet;

        LogoCarousel AddCarousel(int line, Term name) => LogoCarousel.Create(editor, name).At(Alignment.UpperRight, 0, line * CarouselPitch);
    }
}
