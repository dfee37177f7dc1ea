using Client.Alliances.Editing;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;

namespace Client.Alliances;

/// <summary>An alliance's face: its emblem on a stage, its name, level and tags.</summary>
public sealed class AllianceCard : Component
{
    private const int TagSlots = 3;

    public Image Stage = null!;
    public UIAlliancesLogoElement Logo = null!;
    public Label Name = null!;
    public LevelMark Level = null!;
    public List<UIAlliancesTagInfoButton> TagInfoButtons = [];

    public void Show(AllianceInfo alliance)
    {
        Logo.SetLogoData(alliance.Logo);
        (Name.Text, Level.Level) = (alliance.Name, alliance.Level);
        foreach (var (index, button) in TagInfoButtons.Index()) button.SetTagData(alliance.Tags.ElementAtOrDefault(index));
    }

    /// <param name="parent">Where it goes.</param>
    /// <param name="below">The room under the stage. The name stands at its top, the tags at its bottom.</param>
    public static AllianceCard Create(Spot parent, float below)
    {
        var paper = Part.Plate(parent, "card");
        var stage = Part.Panel(paper, "stage/teal").Filling(6, 6, 6, below);
        var card = new AllianceCard
        {
            Stage = stage,
            Logo = UIAlliancesLogoElement.Create(stage).Covering(0.92f),
            Level = LevelMark.Star(paper, 62, hasRim: true).At(Alignment.UpperLeft, 14, 14),
            Name = TextStyle.Large.Write(paper, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, below - 54, 46, 14, 14),
        };

        // A long name shrinks rather than being cut.
        card.Name.ReadsTags = false;
        var tags = Part.Row(paper, "tags", 16, Alignment.MiddleCenter).Across(Edge.Bottom, 16, 66);
        for (var i = 0; i < TagSlots; i++) card.TagInfoButtons.Add(UIAlliancesTagInfoButton.Create(tags).Sized(66, 66));
        return paper.Object.Add(card);
    }
}
