/*
 * Builds the widgets of the search page and wires their keys to the handlers in the class. The
 * results and the filter card take up the same area above a foot row of keys. The card starts
 * hidden, and ShowFilters later swaps the two. Create needs the page object first, because the
 * parts are stored in its fields and the keys call its methods.
 */
using Client.Alliances.Editing;
using Client.Widgets;
using Engine.Interface;

namespace Client.Alliances.Search;

public sealed partial class UIAlliancesSearch
{
    /// <summary>
    /// The results leave 65 free below them and the filter card 69, so both end above the foot row.
    /// </summary>
    private const float FootRoom = 65;

    public static UIAlliancesSearch Create(Spot parent)
    {
        var page = CreatePage(parent, new UIAlliancesSearch());
        page.AddResults();
        page.AddFilters();

        var foot = Part.Row(page, "foot", 14).Across(Edge.Bottom, 2, 50);
        Key.Create(foot, Tone.Blue, "Alliance/SENT_APPLICATIONS", "Email").Wide(350).Calling(static () => Dialog.Show(Dialog.OutgoingApplications));
        Part.Gap(foot);
        // This caption is just the first one; UpdateButtons rewrites it whenever the filters open
        // or close.
        page.FilterButton = Key.Create(foot, Tone.Blue, "Alliance/SHOW_FILTERS_TEXT", "FilterVariant").Wide(300).Calling(page.OnFilterClicked);
        page.SearchButton = Key.Create(foot, Tone.Green, "Alliance/SEARCH", "Magnify").Wide(240).Calling(page.OnSearchClicked);
        return page;
    }

    private static Label CreateHeading(Spot parent) => TextStyle.Heading.Write(parent).Named("heading").Across(Edge.Top, 0, 38, 16, 16);

    private static Key AddClearKey(FactRow line, Action clear) =>
        Key.CreateSquare(line, Tone.Red, "Delete").Sized(44, 44).Calling(clear).Hidden();

    private void AddResults()
    {
        // Negative margins let the box reach past the page by the room that the list frame keeps
        // for its shadow.
        var results = Part.Box(this, "results").Filling(-ListFrame.ShadowRoom, -ListFrame.ShadowRoom, -ListFrame.ShadowRoom, FootRoom);
        ResultsView = results.Object;
        // The order of the two factories matters: the alliance row becomes template 0 and the
        // heading template 1, as AllianceTemplate and HeadingTemplate expect.
        AlliancesLoopListView = ListFrame.Create(results, ListDirection.Down, 10, UILoopListItemAlliance.Create, CreateHeading).Filling();
        NoResults = Empty.Create(results, "Alliance/NONE_FOUND");
        PendingObject = Pending.Create(results);
    }

    private void AddFilters()
    {
        var card = Part.Plate(this, "card").Filling(bottom: FootRoom + 4).Hidden();
        FiltersView = card.Object;
        Part.Picture(card, "thing/amy-thinking").At(Alignment.LowerLeft, 340, 2, 210, 210);
        TextStyle.Sentence.WriteLines(card, "Alliance/FILTER_HINT", Alignment.MiddleLeft).Tinted(Palette.SoftInk)
            .At(Alignment.LowerLeft, 570, 30, 560, 130);
        AddWords(Part.Column(card, "left", 14).StretchingChildren().At(Alignment.UpperLeft, 22, 22, 685, 400));
        AddNumbers(Part.Column(card, "right", 14).StretchingChildren().At(Alignment.UpperRight, 22, 22, 685, 400));
    }

    private void AddWords(ColumnLayout form)
    {
        NameInputField = Field.Create(Forms.AddLine(form, "Pencil", "Alliance/NAME"), "Alliance/ANY").AsControl();
        // Submitting the name runs the same handler as the search key.
        NameInputField.Submitted.Bind(OnSearchClicked);

        var tags = Forms.AddLine(form, "Tag", "Alliance/ALLIANCE_TAGS_BUTTON_TEXT");
        // The lambda reads TagElement at the click, so the key can be made before the field is
        // assigned. The same holds for language and location below.
        ClearTagsButton = AddClearKey(tags, () => ClearField(TagElement));
        TagElement = UIAlliancesTagElement.CreatePicker(tags, () => Dialog.ShowTagFilterSelector(TagElement));

        var language = Forms.AddLine(form, "Translate", "UI/LANGUAGE_BUTTON_TEXT");
        ClearLanguageButton = AddClearKey(language, () => ClearField(LanguageInputField));
        LanguageInputField = ChoiceField.Create(language, () => Dialog.ShowLanguageSelector(LanguageInputField));

        var location = Forms.AddLine(form, "Earth", "General/LOCATION_TEXT");
        ClearLocationButton = AddClearKey(location, () => ClearField(LocationInputField));
        LocationInputField = ChoiceField.Create(location, () => Dialog.ShowLocationSelector(LocationInputField));
    }

    private void AddNumbers(ColumnLayout form)
    {
        EnlistmentMode = Forms.AddStepper(Forms.AddLine(form, "DoorOpen", "Alliance/JOINING"), IncrementType);
        // Matches the default of _enlistmentMode, which sets no limit.
        EnlistmentMode.Value.Say("Alliance/ANY");
        MinAllianceLevelInputField = Add("Star", "Alliance/LEAST_ALLIANCE_LEVEL", IncrementMinAllianceLevel);
        ReqPlayerLevelInputField = Add("Shield", "Alliance/FOR_PLAYER_LEVEL", IncrementReqPlayerLevel);
        MinMembersInputField = Add("Account", "Alliance/LEAST_MEMBERS", IncrementMinMembers);
        MaxMembersInputField = Add("AccountGroup", "Alliance/MOST_MEMBERS", IncrementMaxMembers);

        // The four number lines differ in sign, name and handler. The handler's argument is true
        // for a step down.
        TextField Add(string sign, Term name, Action<bool> step) => Forms.AddNumber(Forms.AddLine(form, sign, name), step, "Alliance/ANY");
    }
}
