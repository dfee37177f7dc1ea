/*
 * Asks for alliances that match the filters and lists the answer. Enabling the page starts a
 * search with whatever the filters hold. Search sends the values, turns on the pending picture and
 * switches to the results; the answer arrives through SearchResultReceived in SetData, which
 * flattens both lists into _rows for the recycling list to draw by index. The pending picture
 * doubles as the flag for a running request: while it is on, Search does nothing, and while it is
 * off, SetData ignores answers.
 */
using Client.Alliances.Editing;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Sounds;

namespace Client.Alliances.Search;

/// <summary>Asks the server for alliances. It shows either what was found or the filters.</summary>
public sealed partial class UIAlliancesSearch : AlliancePage
{
    /// <summary>
    /// Positions of the row factories passed to ListFrame.Create; change both places together.
    /// </summary>
    private const int AllianceTemplate = 0, HeadingTemplate = 1;

    // The first sets no limit.
    private static readonly AllianceEnlistmentMode[] EnlistmentModes =
        [default, AllianceEnlistmentMode.Open, AllianceEnlistmentMode.Closed, AllianceEnlistmentMode.Invite];

    public SceneObject FiltersView = null!;
    public SceneObject ResultsView = null!;
    public TextField NameInputField = null!;
    public ChoiceField LocationInputField = null!;
    public ChoiceField LanguageInputField = null!;
    public TextField MinAllianceLevelInputField = null!;
    public TextField ReqPlayerLevelInputField = null!;
    public TextField MinMembersInputField = null!;
    public TextField MaxMembersInputField = null!;
    public Stepper EnlistmentMode = null!;
    public UIAlliancesTagElement TagElement = null!;
    public Key SearchButton = null!;
    public Key FilterButton = null!;
    public Key ClearLocationButton = null!;
    public Key ClearLanguageButton = null!;
    public Key ClearTagsButton = null!;
    public RecyclingList AlliancesLoopListView = null!;
    public Empty NoResults = null!;
    public Image PendingObject = null!;

    /// <summary>Each is a heading or an alliance.</summary>
    private readonly List<(Term? Heading, AllianceInfo? Alliance)> _rows = [];

    private AllianceEnlistmentMode _enlistmentMode;

    /// <summary>
    /// There is no separate flag: Search turns the picture on and SetData turns it off.
    /// </summary>
    public bool IsPending => PendingObject.Object.ActiveSelf;

    private static int LargestCap => Rules.AlliancePerks.MemberCap.MaximumCap;

    public void Search()
    {
        if (IsPending) return;

        // Enter comes before the end of the writing.
        NameInputField.Clean();
        // A field without a number is sent as 0.
        Send.AllianceSearch(
            MinAllianceLevelInputField.ReadNumber() ?? 0, NameInputField.Text, LanguageInputField.ID, LocationInputField.ID,
            ReqPlayerLevelInputField.ReadNumber() ?? 0, _enlistmentMode, TagElement.TagIDs,
            MinMembersInputField.ReadNumber() ?? 0, MaxMembersInputField.ReadNumber() ?? 0);
        // Has to come before ShowFilters, whose call of UpdateButtons greys the search key from
        // IsPending.
        PendingObject.SetActive(true);
        ShowFilters(false);
    }

    public void SetData(List<AllianceInfo> all, List<AllianceInfo> suggested)
    {
        if (!IsPending) return;

        // The rows must be complete before Init, which takes their count. Two suggested and three
        // found alliances give seven rows: a heading at 0, alliances at 1 and 2, a heading at 3,
        // alliances at 4 to 6.
        _rows.Clear();
        AddSection("Alliance/SUGGESTED", suggested);
        AddSection("Alliance/ALL_FOUND", all);
        AlliancesLoopListView.Init(_rows.Count, OnGetItemByIndex);
        NoResults.SetActive(_rows.Count == 0);
        PendingObject.SetActive(false);
        // Runs after the picture is off, so that the search key turns green again.
        UpdateButtons();
    }

    /// <summary>
    /// Reads the alliance at the click, so a reused row opens the one it holds at that moment.
    /// </summary>
    public static void OpenAllianceInfo(UILoopListItemAlliance row) => Dialog.ShowDetails(row.AllianceInfo!);

    /// <summary>
    /// Derives the look of the keys from the current state and stores nothing. Call it after a
    /// change to the pending picture, the filter card, the chosen place or language, or the tags.
    /// </summary>
    public void UpdateButtons()
    {
        SearchButton.Tone = IsPending ? Tone.Grey : Tone.Green;
        FilterButton.Tone = FiltersView.ActiveSelf ? Tone.Orange : Tone.Blue;
        FilterButton.Caption.Say(FiltersView.ActiveSelf ? "Alliance/HIDE_FILTERS_TEXT" : "Alliance/SHOW_FILTERS_TEXT");
        ClearLocationButton.SetActive(!LocationInputField.IsEmpty);
        ClearLanguageButton.SetActive(!LanguageInputField.IsEmpty);
        ClearTagsButton.SetActive(!TagElement.IsEmpty);
    }

    public void ClearField(ChoiceField inputField)
    {
        inputField.Clear();
        // The selector keeps a choice of its own, so it is reset along with the field. Any field
        // but the location counts as the language.
        if (inputField == LocationInputField) Dialog.LocationSelector.SetLocation(null);
        else Dialog.LanguageSelector.SetLanguage(null);
        UpdateButtons();
        Play(UIAudioTypes.Error);
    }

    public void ClearField(UIAlliancesTagElement tagElement)
    {
        // The selector goes first, because the loop reads the tags that ClearTags then takes away.
        tagElement.Tags.ForEach(Dialog.TagSelector.RemoveTag);
        tagElement.ClearTags();
        UpdateButtons();
        Play(UIAudioTypes.Error);
    }

    public void IncrementMinAllianceLevel(bool decrement) => Step(MinAllianceLevelInputField, decrement, Rules.AllianceLevels.Count);

    public void IncrementReqPlayerLevel(bool decrement) => Step(ReqPlayerLevelInputField, decrement, Rules.PlayerLevelInfos.Count);

    public void IncrementMinMembers(bool decrement) => Step(MinMembersInputField, decrement, LargestCap);

    public void IncrementMaxMembers(bool decrement) => Step(MaxMembersInputField, decrement, LargestCap, fallback: LargestCap);

    public void IncrementType(bool decrement)
    {
        // Steps in the order of EnlistmentModes rather than by the enum's values. The new mode is
        // sent with the next search.
        _enlistmentMode = EnlistmentModes.GetNeighbour(_enlistmentMode, decrement);
        EnlistmentMode.Value.Say(_enlistmentMode == default ? "Alliance/ANY" : Term.Of(_enlistmentMode.GetLocalization));
        Play(UIAudioTypes.Tap);
    }

    protected override void OnCreated()
    {
        // Subscribed until the page is destroyed, not just while it is enabled, so an answer that
        // comes after closing still ends the pending state.
        AllianceEventHandling.SearchResultReceived += SetData;
        NameInputField.CharacterLimit = Rules.AllianceNameMaxLength;
    }

    protected override void OnDestroyed() => AllianceEventHandling.SearchResultReceived -= SetData;

    protected override void OnEnabled()
    {
        Logger.Log("UIAlliancesSearch - Find alliance window opened.");
        // Needed although Search hides the filters too, since Search returns early while a request
        // is running.
        ShowFilters(false);
        Search();
    }

    private static void Step(TextField field, bool decrement, int most, int fallback = 0)
    {
        // The result is kept between 0 and the given maximum.
        field.StepNumber(decrement ? -1 : 1, 0, most, fallback);
        Play(UIAudioTypes.Tap);
    }

    private void AddSection(Term heading, List<AllianceInfo> alliances)
    {
        // An empty list gets no heading, so two empty lists leave no rows and SetData shows the
        // notice.
        if (alliances.Count > 0) _rows.Add((heading, null));
        foreach (var alliance in alliances) _rows.Add((null, alliance));
    }

    private ListItem OnGetItemByIndex(RecyclingList list, int index)
    {
        // One half of the pair is null: a null alliance means a heading. The component found on
        // the item then decides how it is filled.
        var (heading, alliance) = _rows[index];
        var item = list.NewItem(alliance is null ? HeadingTemplate : AllianceTemplate)!;
        if (item.Get<UILoopListItemAlliance>() is { } row) row.SetItemData(alliance!, () => OpenAllianceInfo(row));
        else item.Get<Label>()!.Say(heading);
        return item;
    }

    private void ShowFilters(bool areShown)
    {
        FiltersView.SetActive(areShown);
        ResultsView.SetActive(!areShown);
        UpdateButtons();
    }

    private void OnFilterClicked()
    {
        Play(UIAudioTypes.MenuSwipeLeft);
        ShowFilters(!FiltersView.ActiveSelf);
    }

    private void OnSearchClicked()
    {
        Play(UIAudioTypes.MenuSwipeLeft);
        Search();
    }
}
