/*
 * Opens for one survey, keeps the send key locked until each question has an answer, and sends the
 * answers as one text.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Options;

/// <summary>Three questions to tick. The server pays for the answers; closing sends nothing.</summary>
public sealed partial class QuestionnaireDialog : UIDialog<QuestionnaireDialog>
{
    public List<QuestionCard> Questions = [];
    public Key SendKey = null!;

    /// <summary>
    /// The survey being answered; null before the first opening and after sending.
    /// </summary>
    private Surveys.Parameter? _survey;

    private bool IsComplete => Questions.TrueForAll(static question => question.Answer is not null);

    public void Open(Surveys.Parameter survey)
    {
        _survey = survey;
        Refresh();
        FinishAnyShow();
        Show();
    }

    public void OnSendClicked()
    {
        // The connection comes last, since CanGo tells the player when it is missing.
        if (!IsComplete || _survey is null || PlayerData.Client is not { } player || !ServerErrand.CanGo()) return;

        // One line for each question, such as "PACE: RIGHT".
        _survey.Send(player, string.Join('\n', Questions.Select(static question => $"{question.Topic}: {question.Answer}")));
        // Cleared so that another click while the dialog hides can't send twice.
        _survey = null;
        Hide();
    }

    /// <summary>
    /// The lock reason is stored as translated text, so it must be made anew.
    /// </summary>
    protected override void OnLanguageChanged() => Refresh();

    private void Refresh() => SendKey.LockReason = IsComplete ? "" : Texts.Translate("Options/ASK_ALL");
}
