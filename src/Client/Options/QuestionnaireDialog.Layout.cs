/*
 * Builds the questionnaire with its three cards and the send key, and ties each card's change to
 * the dialog's Refresh, which locks or frees that key.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Running;
using Simulation.Configuration;

namespace Client.Options;

public sealed partial class QuestionnaireDialog
{
    [Screen(ScreenOrder.Dialogs)]
    public static QuestionnaireDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "General/SURVEY_TITLE", "ThumbsUpDown");
        var dialog = frame.Dress(new QuestionnaireDialog());
        // These words form the text keys and the message alike: START with EASY reads
        // Options/ASK_START_EASY and is sent as "START: EASY".
        dialog.Questions =
        [
            QuestionCard.Create(frame.Content, "START", "EASY", "FAIR", "HARD"),
            QuestionCard.Create(frame.Content, "PACE", "SLOW", "RIGHT", "FAST"),
            QuestionCard.Create(frame.Content, "BEST", "ROUTES", "TOWNS", "VEHICLES"),
        ];
        foreach (var question in dialog.Questions) question.Changed.Bind(dialog.Refresh);
        // Bound cards call Refresh, which needs this key, so it has to exist before a box changes.
        dialog.SendKey = frame.AddMainKey("Options/SEND", "Send").Calling(dialog.OnSendClicked);
        return dialog;
    }

    [Preview("options-questionnaire")]
    private static void ShowSample() => Sample.Screen<QuestionnaireDialog>().Open(Parameters.Current.PlayerSurveys[0]);
}
