/*
 * Lets the player write an application and opens the send key after the server has approved the
 * text. OnWritten blocks the key and starts a countdown; OnFrame runs it down, or ValidateMessage
 * cuts it short when editing ends, and CheckLetter then asks the server.
 * OnApplicationCheckResultReceived opens or refuses the key. TargetAlliance has to be set for each
 * showing, because it is cleared when the sheet is disabled and SendLetter does nothing without
 * it.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Alliances;

namespace Client.Alliances.Search;

/// <summary>The letter to an alliance. It can be sent once the server has found its words decent.</summary>
public sealed class UIAlliancesApplyToAlliance : AllianceSheet
{
    /// <summary>
    /// How long typing must pause before the text is checked. Each change starts the wait again,
    /// which spares the server a request per letter.
    /// </summary>
    private const float SecondsWithoutKeys = 0.6f;

    public TextField InputField = null!;
    public Key SendButton = null!;
    public Image PendingObject = null!;

    /// <summary>The text that the server was asked about last.</summary>
    private string _asked = "";
    /// <summary>
    /// Checks sent but not yet answered. The answers carry no text, so counting is the way to tell
    /// which is the last. An unexpected answer can't push it below 0.
    /// </summary>
    private int _answersAwaited;
    /// <summary>
    /// Above 0 while the countdown runs; at 0 or below OnFrame does nothing.
    /// </summary>
    private float _secondsUntilCheck;

    [NotAuthored] public AllianceInfo? TargetAlliance { get; set; }
    [NotAuthored] public bool IsPending { get => PendingObject.Object.ActiveSelf; set => PendingObject.SetActive(value); }

    private string Letter => InputField.Text.Trim();

    public void ValidateMessage()
    {
        if (!HasWorld) return;

        InputField.Clean();
        CheckLetter();
    }

    public void OnApplicationCheckResultReceived(bool isValid)
    {
        // Only the last answer is about what stands there now.
        _answersAwaited = Math.Max(0, _answersAwaited - 1);
        // With two checks under way the first answer lowers the count from 2 to 1 and is ignored,
        // and the second decides. It is ignored too if the text has changed since it was asked
        // about.
        if (_answersAwaited > 0 || Letter != _asked) return;

        if (isValid) Offer(SendButton, SendLetter);
        else Refuse(SendButton, "Alliance/INVALID_LETTER");
        InputField.MarkValid(isValid);
        IsPending = false;
    }

    public static UIAlliancesApplyToAlliance Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesApplyToAlliance(), "Alliance/APPLICATIONS_TEXT", "Email");
        TextStyle.Sentence.WriteLines(sheet, "Alliance/LETTER_ADVICE");
        sheet.InputField = Field.Create(sheet, "Alliance/LETTER_HINT", isMultiline: true).High(170);
        sheet.InputField.TextChanged.Bind(_ => sheet.OnWritten());
        sheet.InputField.EditEnded.Bind(sheet.ValidateMessage);
        sheet.PendingObject = Spinner.Create(sheet.Foot).Sized(40, 40).Tinted(Palette.Of(Tone.Blue)).Hidden();
        sheet.AddCancelKey();
        sheet.SendButton = sheet.AddKey(Tone.Grey, "Alliance/SEND", "Send");
        return sheet;
    }

    protected override void OnCreated()
    {
        // Bound to the sheet's lifetime, not its visibility, so that answers arriving while it is
        // closed are still counted.
        AllianceEventHandling.ApplicationCheckResultReceived += OnApplicationCheckResultReceived;
        InputField.CharacterLimit = Rules.AllianceApplicationMaxLength;
    }

    protected override void OnDestroyed() => AllianceEventHandling.ApplicationCheckResultReceived -= OnApplicationCheckResultReceived;

    protected override void OnEnabled()
    {
        if (InputField.Text.Length == 0) Refuse(SendButton);
    }

    protected override void OnDisabled() => TargetAlliance = null;

    protected override void OnFrame()
    {
        if (_secondsUntilCheck <= 0) return;

        _secondsUntilCheck -= Clock.UnscaledDelta;
        if (_secondsUntilCheck <= 0) CheckLetter();
    }

    private void OnWritten()
    {
        // Letter is trimmed, so a space added at the end keeps the verdict. A real change
        // withdraws it.
        if (Letter == _asked) return;

        Refuse(SendButton);
        InputField.MarkValid(true);
        (_asked, IsPending, _secondsUntilCheck) = ("", false, SecondsWithoutKeys);
    }

    private void CheckLetter()
    {
        // Stops the countdown, so that a check made when editing ends isn't followed by another
        // from OnFrame.
        _secondsUntilCheck = 0;
        var letter = Letter;
        // Both length limits are themselves allowed. A text outside them isn't sent for checking,
        // and the key stays blocked as OnWritten left it.
        if (letter == _asked || letter.Length < Rules.AllianceApplicationMinLength || letter.Length > Rules.AllianceApplicationMaxLength) return;

        Send.AllianceProfanityCheck(AllianceEventHandling.ProfanityCheckType.Application, letter);
        _answersAwaited++;
        (_asked, IsPending) = (letter, true);
    }

    private void SendLetter()
    {
        if (TargetAlliance is not { } alliance) return;

        Send.AllianceMemberApplication(alliance, InputField.Text);
        InputField.Text = "";
        Refuse(SendButton);
        CloseDialog();
    }
}
