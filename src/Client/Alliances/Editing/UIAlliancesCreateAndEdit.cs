/*
 * Runs one form for two tasks, founding and editing, and Mode picks between them. OnEnabled fills
 * the fields, and a finished text of fitting length goes to the server, whose verdict stays in
 * _nameIsValid or _descIsValid. UpdateConfirmButton then decides what the key does: send, or
 * explain what is wrong. Requests raise _answersAwaited through AwaitAnswer and answers lower it
 * through TakeAnswer; while it is above zero, UpdateConfirmButton offers no sending. A founding or
 * a saving also sets _isSent, so that the next change of the alliance is taken as its answer and
 * closes the page.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Alliances.Editing;

/// <summary>The form that founds an alliance, and in which its head changes it later. The server has the last word on its texts.</summary>
public sealed partial class UIAlliancesCreateAndEdit : AlliancePage
{
    public enum Modes { Create, Edit }

    private static readonly AllianceEnlistmentMode[] EnlistmentModes =
        [AllianceEnlistmentMode.Open, AllianceEnlistmentMode.Closed, AllianceEnlistmentMode.Invite];

    public Label TabText = null!;
    public UIAlliancesLogoElement LogoElement = null!;
    public TextField AllianceNameInputField = null!;
    public TextField AllianceDescInputField = null!;
    public UIAlliancesTagElement TagsElement = null!;
    public ChoiceField LocationInputField = null!;
    public ChoiceField LanguageInputField = null!;
    public Stepper EnlistmentMode = null!;
    public TextField MinLevelInputField = null!;
    public Key ConfirmButton = null!;
    public Key CancelButton = null!;
    public Image PendingObject = null!;

    private AllianceEnlistmentMode _enlistmentMode;
    /// <summary>
    /// The verdicts outlive a single validation, since ListFaults and later checks read them.
    /// _isSent marks a founding or saving that has no answer yet.
    /// </summary>
    private bool _nameIsValid, _descIsValid, _othersAreValid, _isSent;

    // Name and description may be with the server at once, and the first answer says nothing about the other text.
    private int _answersAwaited;

    /// <summary>
    /// Worked out at each call, so it follows a change of role; a player without a seat gives null
    /// here, which is not CEO, and so Create.
    /// </summary>
    public static Modes Mode => OwnSeat?.Role == AllianceRole.CEO ? Modes.Edit : Modes.Create;

    /// <summary>With the premium parts of the chosen logo.</summary>
    [NotAuthored] public int CreationCostNotes { get; set => field = Math.Max(0, value); }

    public bool IsPending => _answersAwaited > 0;

    private static int LowestLevel => Rules.AllianceOfficeLevelInfos[0].UnlockPlayerLevel;
    private int MinLevel => MinLevelInputField.ReadNumber() ?? LowestLevel;

    /// <summary>Something was sent that the form has to wait for.</summary>
    public void AwaitAnswer()
    {
        _answersAwaited++;
        PendingObject.SetActive(true);
    }

    public void UpdateConfirmButton(bool highlightFields)
    {
        var isFounding = Mode == Modes.Create;
        ConfirmButton.Text = isFounding
            ? $"{Texts.Translate("General/CREATE_TEXT")} <sprite=0>{CreationCostNotes}"
            : Texts.Translate("Alliance/SAVE");
        // IsPending is asked first, so the verdict on an older text is not used while a new one is
        // being checked.
        if (IsPending || !ValidateAllFields(highlightFields, checkFromServer: false)) SetButtonInvalidMessage();
        else if (isFounding) Offer(ConfirmButton, Found, Tone.Purple);
        else Offer(ConfirmButton, SaveSettings);
    }

    /// <summary>
    /// Stores the three results for ListFaults. With checkFromServer a fitting name gives false, as
    /// its verdict comes only later.
    /// </summary>
    public bool ValidateAllFields(bool highlightFields, bool checkFromServer)
    {
        _nameIsValid = ValidateAllianceName(highlightFields, checkFromServer);
        _descIsValid = ValidateAllianceDesc(highlightFields, checkFromServer);

        // All three are asked, since each tints its field.
        _othersAreValid = ValidateAllianceTags(highlightFields) & ValidateAllianceLocation(highlightFields)
            & ValidateAllianceLanguage(highlightFields);
        return _nameIsValid && _descIsValid && _othersAreValid;
    }

    /// <summary>
    /// A wrong length fails at once, and only a fitting name is sent. Without checkFromServer a
    /// fitting name keeps its last verdict: once a too short name has set _nameIsValid to false,
    /// more letters don't make it valid until the server has answered.
    /// </summary>
    public bool ValidateAllianceName(bool showInvalidField, bool checkFromServer)
    {
        var field = AllianceNameInputField;
        field.Clean();
        if (!Fits(field, Rules.AllianceNameMinLength, Rules.AllianceNameMaxLength)) return Mark(field, false, showInvalidField);
        if (!checkFromServer) return Mark(field, _nameIsValid, showInvalid: false);

        AskServer(AllianceEventHandling.ProfanityCheckType.Name, field.Text);
        return false;
    }

    public bool ValidateAllianceDesc(bool showInvalidField, bool checkFromServer)
    {
        var field = AllianceDescInputField;
        field.Clean();
        if (!Fits(field, Rules.AllianceDescMinLength, Rules.AllianceDescMaxLength)) return Mark(field, false, showInvalidField);

        // An empty text that passed the length rule needs no check, so it counts as valid even
        // after an earlier text was refused.
        _descIsValid |= field.Text.Length == 0;
        if (!checkFromServer || field.Text.Length == 0) return Mark(field, _descIsValid, showInvalid: false);

        AskServer(AllianceEventHandling.ProfanityCheckType.Description, field.Text);
        return false;
    }

    public bool ValidateAllianceTags(bool showInvalidFields) =>
        Mark(TagsElement, TagsElement.Tags.Count == Rules.AllianceTagCount, showInvalidFields);

    public bool ValidateAllianceLocation(bool showInvalidField) => Mark(LocationInputField, !LocationInputField.IsEmpty, showInvalidField);

    public bool ValidateAllianceLanguage(bool showInvalidField) => Mark(LanguageInputField, !LanguageInputField.IsEmpty, showInvalidField);

    public void IncrementType(bool decrement)
    {
        ShowEnlistmentMode(EnlistmentModes.GetNeighbour(_enlistmentMode, decrement));
        Play(UIAudioTypes.Tap);
    }

    public void IncrementMinLevel(bool decrement)
    {
        StepMinLevel(decrement ? -1 : 1);
        Play(UIAudioTypes.Tap);
    }

    /// <summary>
    /// A step of 0 puts a typed number through the same bounds as the arrows.
    /// </summary>
    public void ClampMinLevel() => StepMinLevel(0);

    protected override void OnCreated()
    {
        // The events belong to AllianceEventHandling, not to the page, so answers are counted even
        // while the page is hidden, and OnDestroyed has to remove each handler added here.
        AllianceEventHandling.AllianceInfoChanged += OnAllianceInfoChanged;
        AllianceEventHandling.AllianceOwnedLogoPartsChanged += OnAllianceOwnedLogoPartsChanged;
        AllianceEventHandling.DescriptionCheckResultReceived += OnAllianceDescriptionCheckResultReceived;
        AllianceEventHandling.NameCheckResultReceived += OnAllianceNameCheckResultReceived;
        AllianceNameInputField.CharacterLimit = Rules.AllianceNameMaxLength;
        AllianceDescInputField.CharacterLimit = Rules.AllianceDescMaxLength;
    }

    protected override void OnDestroyed()
    {
        AllianceEventHandling.AllianceInfoChanged -= OnAllianceInfoChanged;
        AllianceEventHandling.AllianceOwnedLogoPartsChanged -= OnAllianceOwnedLogoPartsChanged;
        AllianceEventHandling.DescriptionCheckResultReceived -= OnAllianceDescriptionCheckResultReceived;
        AllianceEventHandling.NameCheckResultReceived -= OnAllianceNameCheckResultReceived;
    }

    /// <summary>
    /// Fills the form anew at each opening, so unsaved input is lost. The fields come before
    /// UpdateConfirmButton, which validates what they hold.
    /// </summary>
    protected override void OnEnabled()
    {
        var isEditing = Mode == Modes.Edit;
        TabText.Say(isEditing ? "General/EDIT_TEXT" : "General/CREATE_TEXT");
        CancelButton.SetActive(isEditing);
        if (isEditing) FillFrom(AllianceData.Client!);
        else EmptyAll();

        Component[] controls = [AllianceNameInputField, AllianceDescInputField, TagsElement, LocationInputField, LanguageInputField];
        foreach (var control in controls) control.MarkValid(true);
        // A new form is empty and would open with its fields marked as wrong, so only an edited
        // one shows its faults at once.
        UpdateConfirmButton(highlightFields: isEditing);
    }

    private static bool Fits(TextField field, int least, int most) => field.Text.Length >= least && field.Text.Length <= most;

    /// <summary>
    /// A valid control loses its mark in either case, but an invalid one gets it only with
    /// showInvalid; a silent check thus leaves an older mark alone.
    /// </summary>
    private static bool Mark(Component control, bool isValid, bool showInvalid)
    {
        if (isValid || showInvalid) control.MarkValid(isValid);
        return isValid;
    }

    private void FillFrom(AllianceData alliance)
    {
        LogoElement.SetLogoData(alliance.Logo);
        ShowEnlistmentMode(alliance.EnlistmentMode);
        MinLevelInputField.Text = $"{alliance.EnlistmentLevelRequirement}";
        TagsElement.SetTagData(alliance.Tags);
        (AllianceNameInputField.Text, AllianceDescInputField.Text) = (alliance.Name, alliance.Description);
        // Texts that the alliance already bears need no new check.
        _nameIsValid = _descIsValid = true;
        LocationInputField.Show(alliance.RegionID, Term.Of(alliance.GetRegionTranslation));
        LanguageInputField.Show(alliance.LanguageID, Term.Of(alliance.GetLanguageTranslation));
    }

    /// <summary>
    /// An empty name starts as invalid; an empty description is valid only where its least length
    /// is 0. The cost starts at the bare fee, since the random logo uses free parts only.
    /// </summary>
    private void EmptyAll()
    {
        LogoElement.RandomizeLogoData();
        ShowEnlistmentMode(AllianceEnlistmentMode.Open);
        MinLevelInputField.Text = $"{LowestLevel}";
        TagsElement.ClearTags();
        AllianceNameInputField.Text = AllianceDescInputField.Text = "";
        (_nameIsValid, _descIsValid) = (false, Rules.AllianceDescMinLength == 0);
        LocationInputField.Clear();
        LanguageInputField.Clear();
        CreationCostNotes = Rules.AllianceGeneral.CreationCostNotes;
    }

    private void ShowEnlistmentMode(AllianceEnlistmentMode mode)
    {
        _enlistmentMode = mode;
        EnlistmentMode.Value.Say(Term.Of(mode.GetLocalization));
    }

    private void StepMinLevel(int by) => MinLevelInputField.StepNumber(by, LowestLevel, Rules.PlayerLevelInfos.Count, fallback: LowestLevel);

    /// <summary>
    /// Grey but still clickable, so that a click can tell the player what is missing.
    /// </summary>
    private void SetButtonInvalidMessage() => Offer(ConfirmButton, ExplainFaults, Tone.Grey);

    private void ExplainFaults()
    {
        // The click that ended the writing comes before the verdict on it.
        if (IsPending) return;

        ValidateAllFields(highlightFields: true, checkFromServer: false);
        Explain(ConfirmButton, string.Join("\n", ListFaults()));
        Play(UIAudioTypes.Error);
    }

    /// <summary>
    /// A too short name has _nameIsValid false as well, so the else keeps it from being reported
    /// twice.
    /// </summary>
    private IEnumerable<Term> ListFaults()
    {
        if (AllianceNameInputField.Text.Length < Rules.AllianceNameMinLength)
            yield return Term.Of("Alliance/ALLIANCE_NAME_LENGTH_DESC_PARAMS_0_1", Rules.AllianceNameMinLength, Rules.AllianceNameMaxLength);
        else if (!_nameIsValid) yield return "Alliance/INVALID_NAME";
        if (!_descIsValid) yield return "Alliance/INVALID_DESCRIPTION";
        if (!_othersAreValid) yield return "Alliance/FILL_REQUIRED_FIELDS_TEXT";
    }

    private void Found()
    {
        // Paid before sending; if the payment fails, nothing is sent and the form stays open.
        if (!PlayerData.Client!.TryPayNotes(CreationCostNotes, "AllianceCreate")) return;

        Send.AllianceCreate(
            AllianceNameInputField.Text, AllianceDescInputField.Text, LanguageInputField.ID, LocationInputField.ID,
            MinLevel, _enlistmentMode, TagsElement.Tags, LogoElement.LogoData);
        AwaitConfirmation();
    }

    private void SaveSettings()
    {
        if (AllianceData.Client is not { } alliance) return;

        Send.AllianceSettingsEdit(
            alliance.ID, AllianceNameInputField.Text, AllianceDescInputField.Text, LanguageInputField.ID, LocationInputField.ID,
            MinLevel, _enlistmentMode, TagsElement.TagIDs, LogoElement.LogoData);
        AwaitConfirmation();
    }

    /// <summary>
    /// Refuses the key directly, so that a second click can't send the same thing while the answer
    /// is awaited.
    /// </summary>
    private void AwaitConfirmation()
    {
        _isSent = true;
        AwaitAnswer();
        Refuse(ConfirmButton);
    }

    private void AskServer(AllianceEventHandling.ProfanityCheckType type, string text)
    {
        if (text.Length == 0) return;

        Send.AllianceProfanityCheck(type, text);
        AwaitAnswer();
    }

    /// <summary>
    /// With two checks out, the first answer takes the count from 2 to 1 and the spinner stays; the
    /// second takes it to 0, and a valid form can be sent again. An answer that nobody awaited
    /// leaves the count at 0 instead of -1.
    /// </summary>
    private void TakeAnswer()
    {
        (_answersAwaited, _isSent) = (Math.Max(0, _answersAwaited - 1), false);
        PendingObject.SetActive(IsPending);
        UpdateConfirmButton(highlightFields: false);
    }

    private void OnNameWritten()
    {
        if (!HasWorld) return;

        // Asked before the key is updated: the request raises the count, so the old verdict can't
        // offer the key for the new text.
        ValidateAllianceName(showInvalidField: true, checkFromServer: true);
        UpdateConfirmButton(highlightFields: false);
    }

    private void OnDescriptionWritten()
    {
        if (!HasWorld) return;

        ValidateAllianceDesc(showInvalidField: true, checkFromServer: true);
        UpdateConfirmButton(highlightFields: false);
    }

    /// <summary>A founding or a change that the server refuses is answered this way too.</summary>
    private void OnAllianceNameCheckResultReceived(bool isValid)
    {
        // Stored before TakeAnswer, which updates the key from it.
        _nameIsValid = Mark(AllianceNameInputField, isValid, showInvalid: true);
        TakeAnswer();
    }

    private void OnAllianceDescriptionCheckResultReceived(bool isValid)
    {
        _descIsValid = Mark(AllianceDescInputField, isValid, showInvalid: true);
        TakeAnswer();
    }

    private void OnAllianceInfoChanged()
    {
        // A change that follows no sending of this form is not its answer and must not lower the
        // count.
        if (!_isSent) return;

        TakeAnswer();
        if (IsActiveAndEnabled) Panel.ReturnToMyAlliance();
    }

    private void OnAllianceOwnedLogoPartsChanged(string profileID)
    {
        if (profileID != PlayerData.Client!.ID) return;

        // After a refused purchase the form would hold a logo that it can't save.
        if (AllianceData.Client is { } alliance && LogoElement.LogoData.GetUnownedPremiumParts(alliance).GetCostNotes() > 0)
            LogoElement.SetLogoData(alliance.Logo);
        // Runs whether or not the logo was put back, since the wait is over either way.
        TakeAnswer();
    }
}
