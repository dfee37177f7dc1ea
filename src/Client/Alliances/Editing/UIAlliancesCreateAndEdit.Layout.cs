/*
 * Builds the page: the emblem card on the left, the form of texts and choices beside it, and the
 * keys at the foot. The controls get their handlers here but no values; OnEnabled fills them each
 * time the page opens. The confirm key gets neither text nor action here, since
 * UpdateConfirmButton sets both from the state of the form.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances.Editing;

public sealed partial class UIAlliancesCreateAndEdit
{
    /// <summary>
    /// The foot takes 2 + 56 = 58 units, so FootRoom leaves 14 between it and the cards.
    /// </summary>
    private const float FootRoom = 72, WideControl = 700;

    public static UIAlliancesCreateAndEdit Create(Spot parent, Label tabText)
    {
        var page = CreatePage(parent, new UIAlliancesCreateAndEdit { TabText = tabText });
        page.AddEmblem(Part.Plate(page, "card").Along(Edge.Left, 0, 400, bottom: FootRoom));
        var card = Part.Plate(page, "card").Filling(left: 400 + Frame.Gap, bottom: FootRoom);
        var form = Part.Column(card, "form", 12, Alignment.MiddleCenter).StretchingChildren().Inset(18);
        page.AddTexts(form);
        page.AddChoices(form);

        var foot = Part.Row(page, "foot", 14, Alignment.MiddleRight).Across(Edge.Bottom, 2, 56);
        // Hidden until AwaitAnswer shows it.
        page.PendingObject = Spinner.Create(foot).Sized(40, 40).Tinted(Palette.Of(Tone.Blue)).Hidden();
        page.CancelButton = Key.Create(foot, Frame.CancelTone, "General/CANCEL_TEXT").Sized(280, 56).Calling(static () => Panel.ReturnToMyAlliance());
        page.ConfirmButton = Key.Create(foot, Tone.Grey).Sized(320, 56);
        return page;
    }

    private void AddEmblem(Image card)
    {
        var stage = Part.Panel(card, "stage/teal").Across(Edge.Top, 6, 388, 6, 6);
        LogoElement = UIAlliancesLogoElement.Create(stage).Covering(0.82f);
        LogoElement.Clickable(OnLogoClicked);
        Key.Create(card, Tone.Blue, "Alliance/DESIGN_EMBLEM", "Palette").Across(Edge.Top, 410, 52, 16, 16).Calling(OnLogoClicked);
        TextStyle.Body.WriteLines(card, "Alliance/ALLIANCE_INFORMATION_TEXT_1", Alignment.MiddleCenter)
            .Tinted(Palette.SoftInk).Filling(24, 24, 474, 14);
    }

    private void AddTexts(ColumnLayout form)
    {
        AllianceNameInputField = Field.Create(Forms.AddLine(form, "Pencil", "Alliance/NAME"), "Alliance/NAME_HINT").Sized(WideControl, 48);
        // Bound to the end of writing, so the server is asked once per finished text and not per
        // letter.
        AllianceNameInputField.EditEnded.Bind(OnNameWritten);

        var description = Forms.AddLine(form, "TextBox", "Alliance/DESCRIPTION").High(150);
        AllianceDescInputField = Field.Create(description, "Alliance/DESCRIPTION_HINT", isMultiline: true).Sized(WideControl, 130);
        AllianceDescInputField.EditEnded.Bind(OnDescriptionWritten);
    }

    private void AddChoices(ColumnLayout form)
    {
        var tags = Forms.AddLine(form, "Tag", "Alliance/ALLIANCE_TAGS_BUTTON_TEXT");
        // The lambda reads TagsElement at the click; passed as a value it would still be null
        // here, as CreatePicker has not returned yet. The two choices below work alike.
        TagsElement = UIAlliancesTagElement.CreatePicker(tags, () => Dialog.ShowAllianceTagSelector(TagsElement));
        var language = Forms.AddLine(form, "Translate", "UI/LANGUAGE_BUTTON_TEXT");
        LanguageInputField = ChoiceField.Create(language, () => Dialog.ShowLanguageSelector(LanguageInputField));
        var location = Forms.AddLine(form, "Earth", "General/LOCATION_TEXT");
        LocationInputField = ChoiceField.Create(location, () => Dialog.ShowLocationSelector(LocationInputField));

        EnlistmentMode = Forms.AddStepper(Forms.AddLine(form, "DoorOpen", "Alliance/JOINING"), IncrementType);
        MinLevelInputField = Forms.AddNumber(Forms.AddLine(form, "Shield", "Alliance/FROM_LEVEL"), IncrementMinLevel);
        // The arrows step within the bounds, but a typed number is checked only when the writing
        // ends.
        MinLevelInputField.EditEnded.Bind(ClampMinLevel);
    }

    private void OnLogoClicked() => Dialog.ShowLogoSelector(LogoElement);
}
