/*
 * Explains events and shows where the player stands: the level as a bar, and a plate for each
 * league with its range of levels. Create leaves the column hidden, and the dialog around it
 * activates the view. Texts, bar and plates are filled each time the view is enabled, from the
 * current parameters and the player's record.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Players;

namespace Client.LiveEvents;

/// <summary>How events work, and which league the player's level belongs to.</summary>
public sealed class UIEventInfoDialog : Component
{
    private static readonly string[] Paragraphs = ["Event/EVENT_INFO_1", "Event/EVENT_INFO_2", "Event/EVENT_INFO_3", "Event/EVENT_INFO_4"];

    public Label TopicText = null!, InfoText = null!;
    public Slider LevelSlider = null!;
    public LevelMark Level = null!;
    public TierReference League = null!;

    /// <summary>
    /// The title label belongs to the surrounding dialog and is shared with its other view, so
    /// OnEnabled writes the topic anew.
    /// </summary>
    public static UIEventInfoDialog Create(Spot parent, Label topicText)
    {
        var column = Part.Column(parent, "information", Frame.Gap).StretchingChildren().Hidden();
        var level = Part.Row(column, "level", 10).High(56);
        return column.Object.Add(new UIEventInfoDialog
        {
            TopicText = topicText,
            Level = LevelMark.Shield(level, 56),
            LevelSlider = Bar.Create(level, Tone.Gold).Sized(100, 28).Stretching(),
            League = TierReference.Create(Part.Row(column, "leagues", 10).High(110).StretchingChildren()).Hidden(),
            InfoText = TextStyle.Sentence.WriteLines(column),
        });
    }

    protected override void OnEnabled()
    {
        // The joined text loses its leading blank lines, so an empty description of the event
        // leaves no gap at the top.
        InfoText.Say(Term.Of(JoinParagraphs));
        TopicText.Say("Event/INFORMATION_TEXT");
        var (player, leagues) = (PlayerData.Client!, EventParameters.Current.EventLeagues);
        // The table's last entry is taken as the highest level. It ends the bar and the range of
        // the last league: level 30 of 60 fills half the bar.
        var lastLevel = Parameters.Current.PlayerLevelInfos[^1].Level;
        (Level.Level, LevelSlider.Value) = (player.LevelInfo.Level, (float)player.LevelInfo.Level / lastLevel);
        League.ShowEach([.. Enumerable.Range(1, leagues.Count)], (TierReference plate, int number) =>
        {
            // Numbers count from 1, so leagues[number] is already the next league. If that one
            // starts at level 20, this one ends at 19; the last league runs to the last level.
            var lastOfLeague = number < leagues.Count ? leagues[number].MinimumLevel - 1 : lastLevel;
            plate.Show(leagues[number - 1], lastOfLeague, isOwn: number == player.Events.GetLeague());
        });
    }

    /// <summary>First what this week's event is about.</summary>
    private static string JoinParagraphs() =>
        string.Join("\n\n",
        [
            LocalizationHelper.Describe(UIEventPanel.Current?.DisplayedEvent?.Info.Localization ?? ""),
            .. Paragraphs.Select(Texts.Translate),
        ]).TrimStart();
}
