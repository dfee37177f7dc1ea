/*
 * Small plate with a league's name above its range of levels. Create lays out the two labels on
 * one background, and Show fills them and swaps the background for the player's own league.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.LiveEvents;

namespace Client.LiveEvents;

/// <summary>A league and the levels that play in it.</summary>
public sealed class TierReference : Component
{
    public Image BackgroundImage = null!;
    public Label NameText = null!, LevelText = null!;

    public static TierReference Create(Spot row)
    {
        var paper = Part.Plate(row, "card").Wide(0).Stretching();
        return paper.Object.Add(new TierReference
        {
            BackgroundImage = paper,
            NameText = (TextStyle.CardName with { Size = 17 }).WriteLines(paper, alignment: Alignment.MiddleCenter).Filling(5, 5, 8, 42),
            LevelText = TextStyle.Small.Write(paper, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 12, 28, 6, 6),
        });
    }

    /// <summary>
    /// The league knows just its first level, so the caller works out lastLevel from the league
    /// that follows. Both ends of the range belong to the league: 10 and 19 mean levels 10 to 19.
    /// </summary>
    public void Show(EventParameters.EventLeagueInfo league, int lastLevel, bool isOwn)
    {
        BackgroundImage.Sprite = new(isOwn ? "plate/chosen" : "plate/card");
        NameText.Say(league.Localization);
        LevelText.Say(Term.Of("Event/LEVELS_FROM_PARAMS_0_1", league.MinimumLevel, lastLevel));
    }
}
