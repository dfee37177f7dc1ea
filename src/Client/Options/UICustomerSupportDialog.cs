/*
 * Sends a player to the help page and, from there, offers a form whose message goes to the server
 * through the world's event sender. Show only opens the page; OnDialogCreated hands ShowForm to
 * ReaderDialog, which gives the way to the form itself. SendClicked checks the address, then the
 * message, then whether the errand can go, and on success sends, confirms, clears the fields and
 * hides this dialog and the settings. A failed check of a field prompts, shakes that field and
 * keeps what was typed.
 */
using System.Text.RegularExpressions;
using Client.Connection;
using Client.Hud.Prompts;
using Client.Interface.Dialogs;
using Client.Services.Pages;
using Client.Sounds;
using Client.Startup;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads.Account;
using Simulation.Sounds;

namespace Client.Options;

/// <summary>The way to the help page, and the form for a message that the page leads to.</summary>
public sealed partial class UICustomerSupportDialog : UIDialog<UICustomerSupportDialog>
{
    private const float PromptSeconds = 0.2f;

    public TextField EmailField = null!, MessageField = null!;
    public Label PlayerIDText = null!;

    // These four are the shake of a field that is wrong.
    public float Duration = 0.15f;
    public float Strength = 0.15f;
    public int Vibrato = 25;
    public float Randomness = 10;

    public bool PlayErrorSound = true;
    public UIAudioTypes ErrorClipName = UIAudioTypes.Error;

    /// <summary>
    /// One per field, so that a new shake ends only the earlier one of the same field.
    /// </summary>
    private Tween? _contentTweener, _emailTweener;

    /// <summary>Help comes before the form.</summary>
    public override void Show(bool visualize = true) => App.OpenAddress(PageAddress.Help);

    public void ShowForm()
    {
        PlayerIDText.Say(Term.Of("General/PLAYER_ID_PARAM_0", PlayerData.Client?.ID ?? ""));
        UpdateFonts();
        // Called on the base, since this class's own Show opens the help page and not the form.
        base.Show();
    }

    public void SendClicked()
    {
        if (SandboxData.Client is not { Player: { } player } world) return;

        var (content, email) = (MessageField.Text, EmailField.Text);
        if (!CheckEmail(email))
        {
            // This is how a tester says the server's code word.
            if (email.Length == 0) world.SendEvent.PlayerResetOrEnableCheats(content);
            // CheckEmail has shown its error by now, for an empty address too.
            return;
        }
        // An empty message stops here before CanGo is asked.
        if (!CheckContent(content) || !ServerErrand.CanGo()) return;

        world.SendEvent.SupportMessage(Describe(player, content, email));
        Confirm();
        SimulatorClientProtocol.Instance?.SendLog(screenshot: null, "support message", "");
        EmailField.Text = MessageField.Text = "";
        Hide();
        SettingsDialogueScript.Instance.Hide();
    }

    public bool CheckEmail(string email)
    {
        if (EmailAddress().IsMatch(email)) return true;

        ShowError("General/SUPPORT_MESSAGE_ERROR_INVALID_EMAIL", EmailField, ref _emailTweener);
        return false;
    }

    public bool CheckContent(string content)
    {
        if (content.Length > 0) return true;

        ShowError("General/SUPPORT_MESSAGE_ERROR_EMPTY_MESSAGE", MessageField, ref _contentTweener);
        return false;
    }

    public void UpdateFonts() => LocalizationHelper.UpdateLanguageFont(PlayerIDText);

    protected override void OnDialogCreated() => ReaderDialog.OpenSupportForm = ShowForm;
    protected override void OnLanguageChanged() => UpdateFonts();

    protected override void OnDestroyed()
    {
        // Another instance may have put its own ShowForm there since. Delegates are equal only
        // with the same target and method, so that one stays.
        if (ReaderDialog.OpenSupportForm == ShowForm) ReaderDialog.OpenSupportForm = null;
    }

    /// <summary>
    /// A name, an @, a host and at least one dotted ending. Empty text doesn't match, and
    /// SendClicked relies on that.
    /// </summary>
    [GeneratedRegex(@"^([\w\.\-]+)@([\w\-]+)((\.(\w){2,3})+)$")]
    private static partial Regex EmailAddress();

    /// <summary>
    /// A missing installation ID or region goes out as empty text, and the counts of notes go as
    /// text too.
    /// </summary>
    private static SupportParam Describe(PlayerData player, string content, string email) => new()
    {
        MessageContent = content,
        EmailAddress = email,
        Installation = IdentifierManager.InstallationID.Value ?? "",
        DeviceModel = Device.Model,
        OsVersion = Device.OperatingSystem,
        GameVersion = $"{App.Version} ({BuildManifest.Manifest.buildNumber})",
        CurrentNotes = $"{player.Notes}",
        MaxNotesEver = $"{player.MaxNotesPlayerEverHad}",
        Region = player.RegionCodeISO ?? "",
    };

    private static void Confirm() => UIManagerClientBackend.Instance.ShowMessage(
        UIManagerClientBackend.SUPPORT_MESSAGE, Texts.Translate("General/MESSAGE_SENT_CUSTOMER_SUPPORT_TITLE"),
        Texts.Translate("General/MESSAGE_SENT_CUSTOMER_SUPPORT_DESC"), Texts.Translate("General/OK_TEXT"),
        isCloseable: true, closeOnClick: true, doAction: null);

    private void ShowError(string term, TextField field, ref Tween? shake)
    {
        UIPromptManager.Prompt(
            UIPromptManager.ScreenCenter(), $"<color=red>{Texts.Translate(term)}</color>", updatePos: false, UIPromptBase.MoveDirection.Up,
            PromptSeconds, PromptSeconds, new(0, 10), UIPromptManager.DefaultFontSize);
        // Ends a shake still running before the next starts, so that two don't scale the field at
        // once. The ref stores the new one in the caller's tweener.
        shake?.Complete();
        shake = field.Object.ShakeScale(Vector3.One * Strength, Duration, Vibrato, Randomness);
        if (PlayErrorSound) AudioManager.Current?.PlayOneShot(ErrorClipName);
    }
}
