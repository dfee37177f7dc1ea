/*
 * Builds the company dialog's widgets and hands them to the fields that the dialog's logic reads.
 * Create lays a page on a sheet: the logo preview and the random key on the left, the name field
 * and four carousels on the right. AddNameField has to run before the spinner is made, because the
 * spinner sits inside that field. Prices, the confirm key's click and its colour are left to
 * UpdateConfirmButton, which Show calls.
 */
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Companies;

public sealed partial class UICompanyInformationDialog
{
    /// <summary>
    /// The last carousel starts at 100 + 3 * 88 = 364 and ends at 440, which is the page height
    /// that Create asks for.
    /// </summary>
    private const float Width = 1130, PageWidth = 1082, LogoSize = 280, RightSide = 304, CarouselHeight = 76, CarouselPitch = 88, CarouselsTop = 100;

    // seven choices, none of them cut
    private const float ChoiceGap = 8, LaneWidth = 7 * (UILoopListItemCompanyLogo.Size + ChoiceGap) + 8;

    [Screen(ScreenOrder.Dialogs)]
    public static UICompanyInformationDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Company/TITLE", "Domain", Width);
        var dialog = frame.Dress(new UICompanyInformationDialog());
        // The carousels find their middle before the sheet is laid out for the first time.
        var page = Part.Box(frame.Content, "page").Wide(PageWidth).High(CarouselsTop + 3 * CarouselPitch + CarouselHeight);

        var stage = Part.Panel(page, "stage/blue").Along(Edge.Left, 0, LogoSize, bottom: 72);
        dialog.PreviewElement = UICompanyLogoElement.Create(stage).Centered(LogoSize - 24, LogoSize - 24);
        Key.Create(page, Tone.Blue, "Company/RANDOM", "Dice5").At(Alignment.LowerLeft, 0, 0, LogoSize, 56).Calling(dialog.RandomizeSelections);

        dialog.AddNameField(page);
        dialog.IllustrationView = AddCarousel(page, 0, "Company/SIGN");
        dialog.IllustrationColorView = AddCarousel(page, 1, "Company/SIGN_COLOUR");
        dialog.BackgroundView = AddCarousel(page, 2, "Company/SHAPE");
        dialog.BackgroundColorView = AddCarousel(page, 3, "Company/SHAPE_COLOUR");
        // It covers nothing: the click that ends the typing may be aimed at a part of the logo.
        var spinner = Spinner.Create(dialog.NameInputField).At(Alignment.MiddleRight, 14, 0, 36, 36).Tinted(Palette.Of(Tone.Blue)).Hidden();
        spinner.TakesHits = false;
        // IsPending has no field of its own: it reads and sets whether this object is active, so
        // hiding the spinner also means that nothing is with the server.
        dialog.PendingObject = spinner.Object;

        dialog.CancelButton = frame.AddCancelKey().Calling(dialog.Close);
        // Enter only ends the name: the logo may not be chosen yet.
        dialog.ConfirmButton = frame.AddKey(Tone.Green, "General/CONFIRM_PURCHASE_TITLE");
        // No click is bound here. UpdateConfirmButton sets it anew with each change of state, and
        // asks for a second click only when the order costs notes that the player can pay.
        dialog.ConfirmTooltipTarget = TwoClickTarget.Attach(dialog.ConfirmButton.Button, new CompanyConfirmTarget());
        return dialog;
    }

    [Preview("company")]
    private static void ShowNamed() => Sample.Screen<UICompanyInformationDialog>().Show();

    [Preview("company-refused")]
    private static void ShowRefused()
    {
        var dialog = Sample.Screen<UICompanyInformationDialog>();
        dialog.Show();
        dialog.NameInputField.Text = "Swift & Sons";
        // The answer counts at once: text set by code isn't typing, so no countdown runs that
        // would make NameTestResult drop it.
        dialog.NameTestResult(isValid: false);
    }

    private static RecyclingList AddCarousel(Spot page, int line, Term name)
    {
        var row = Part.Box(page, "carousel").Across(Edge.Top, CarouselsTop + line * CarouselPitch, CarouselHeight, left: RightSide);
        TextStyle.Caption.Write(row, name).Filling(right: LaneWidth + 2 * 54 + 8);
        var lane = Part.Plate(row, "label").Along(Edge.Right, 54, LaneWidth);
        lane.Sprite = new("plate/fact");
        Part.Plate(lane, "chosen").Centered(CarouselHeight - 4, CarouselHeight - 4).TakesHits = false;

        var list = ListFrame.Create(lane, ListDirection.Right, ChoiceGap, UILoopListItemCompanyLogo.Create).Filling(4, 4);
        (list.Snaps, list.Padding) = (true, new(0, 0, 6, 6));
        list.Object.GetFirstBelow<ScrollMark>()!.Hidden();
        // The nearest row is read at the click, so a step starts from wherever the list stands
        // then. From the right edge the row holds 46 for one arrow, 8 of gap, the lane of 512, 8
        // of gap and 46 for this arrow.
        Key.CreateSquare(row, Tone.Blue, "ArrowLeftBold").At(Alignment.MiddleRight, LaneWidth + 62, 0, 46, 50).Calling(() => list.SnapTo(list.NearestRow - 1));
        Key.CreateSquare(row, Tone.Blue, "ArrowRightBold").At(Alignment.MiddleRight, 0, 0, 46, 50).Calling(() => list.SnapTo(list.NearestRow + 1));
        return list;
    }

    private void AddNameField(Spot page)
    {
        NameInputField = Field.Create(page, "Company/NAME_HINT").Across(Edge.Top, 0, 60, left: RightSide);
        TextStyle.Heading.Apply(NameInputField.Label);
        // Leaving the field checks the name at once, while typing only restarts the countdown
        // after which OnFrame checks it.
        NameInputField.EditEnded.Bind(_ => OnNameEditEnd());
        NameInputField.TextChanged.Bind(_ => OnNameChanged());
        NameRemark = TextStyle.Body.Write(page).Across(Edge.Top, 64, 28, left: RightSide + 14);
    }
}
