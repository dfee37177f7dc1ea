/*
 * Builds the sheet of the best scores: a trophy, a sentence and two rows. The regional row gets no
 * name here, because Show takes it from the board it finds, or hides the row if there is none.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Services.Platform.Local;

public sealed partial class BestScoresDialog
{
    [Screen(ScreenOrder.Dialogs)]
    public static BestScoresDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "Services/BEST_SCORES_TITLE", "Podium", width: 720);
        StagePicture.Create(frame.Content, Tone.Gold).High(190).Picture.Sprite = new("thing/trophy");
        TextStyle.Body.WriteLines(frame.Content, "Services/BEST_SCORES_DESC", Alignment.MiddleCenter);
        return frame.Dress(new BestScoresDialog
        {
            Main = FactRow.Create(frame.Content, "Earth", "Services/BEST_SCORES_MAIN"),
            Regional = FactRow.Create(frame.Content, "Flag", null),
        });
    }

    /// <summary>
    /// For a second score other than zero, the key "score_de" must be the ID of the board that is
    /// configured for "DE".
    /// </summary>
    [Preview("best-scores")]
    private static void ShowSample() =>
        Sample.Screen<BestScoresDialog>().Show(new PlayerHonours { BestScores = { ["score"] = 1_284_500, ["score_de"] = 1_284_500 } }, "DE");
}
