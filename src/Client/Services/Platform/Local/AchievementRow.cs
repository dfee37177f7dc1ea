/*
 * Draws one achievement as a row with a picture, a name and a description. Create builds the empty
 * widgets, and Show fills them; it can be called again on the same row, for it sets every text,
 * picture and colour anew.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Services.Platform.Local;

public sealed class AchievementRow : Component
{
    public static readonly Vector2 Size = new(440, 112);

    public RewardTile Tile = null!;
    public Label Name = null!;
    public Label Description = null!;

    public static AchievementRow Create(Spot parent)
    {
        // Both texts begin 136 from the left, which leaves that strip to the tile.
        var box = Part.Box(parent, "achievement").Sized(Size.X, Size.Y);
        return box.Object.Add(new AchievementRow
        {
            Tile = RewardTile.CreateBare(box).At(Alignment.MiddleLeft),
            Name = TextStyle.Heading.Write(box).Across(Edge.Top, 16, 34, left: 136),
            Description = TextStyle.Body.WriteLines(box).Filling(left: 136, top: 52),
        });
    }

    public void Show(QelAchievement achievement, bool isReached)
    {
        var picture = achievement.Requirement.Type == QelAchievementRequirementData.LevelUpEvent ? "trophy" : "gift";
        // The folder tells whether it is reached and the file what kind it is: a reached level
        // gives "thing/trophy", any other achievement not yet reached "shadow/gift".
        Tile.Show(new($"{(isReached ? "thing" : "shadow")}/{picture}"), "", isReached ? RewardState.Taken : RewardState.Missed);
        Name.Say(Term.Of(() => achievement.LocalizedName));
        Description.Say(Term.Of(() => achievement.LocalizedDescription));
        Name.Color = Description.Color = isReached ? Palette.Ink : Palette.SoftInk;
    }
}
