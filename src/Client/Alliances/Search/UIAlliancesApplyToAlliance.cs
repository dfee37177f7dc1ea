using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;

namespace Client.Alliances.Search;

/// <summary>The letter to an alliance. It can be sent once the server has found its words decent.</summary>
public sealed class UIAlliancesApplyToAlliance : AllianceSheet
{
    public TextField InputField = null!;
    public Key SendButton = null!;
    public Image PendingObject = null!;

    [NotAuthored] public AllianceInfo? TargetAlliance { get; set; }
    [NotAuthored] public bool IsPending { get => PendingObject.Object.ActiveSelf; set => PendingObject.SetActive(value); }

    public void ValidateMessage()
    {
        Refuse(SendButton);
        InputField.Clean();
        InputField.MarkValid(true);
        var length = InputField.Text.Length;
        if (length == 0 || length < Rules.AllianceApplicationMinLength || length > Rules.AllianceApplicationMaxLength) return;

        Send.AllianceProfanityCheck(AllianceEventHandling.ProfanityCheckType.Application, InputField.Text);
        IsPending = true;
    }

    public void OnApplicationCheckResultReceived(bool isValid)
    {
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
        sheet.InputField.EditEnded.Bind(sheet.ValidateMessage);
        sheet.PendingObject = Spinner.Create(sheet.Foot).Sized(40, 40).Tinted(Palette.Of(Tone.Blue)).Hidden();
        sheet.AddCancelKey();
        sheet.SendButton = sheet.AddKey(Tone.Grey, "Alliance/SEND", "Send");
        return sheet;
    }

    protected override void OnCreated()
    {
        AllianceEventHandling.ApplicationCheckResultReceived += OnApplicationCheckResultReceived;
        InputField.CharacterLimit = Rules.AllianceApplicationMaxLength;
    }

    protected override void OnDestroyed() => AllianceEventHandling.ApplicationCheckResultReceived -= OnApplicationCheckResultReceived;

    protected override void OnEnabled()
    {
        if (InputField.Text.Length == 0) Refuse(SendButton);
    }

    protected override void OnDisabled() => TargetAlliance = null;

    private void SendLetter()
    {
        if (TargetAlliance is not { } alliance) return;

        Send.AllianceMemberApplication(alliance, InputField.Text);
        InputField.Text = "";
        Refuse(SendButton);
        CloseDialog();
    }
}
