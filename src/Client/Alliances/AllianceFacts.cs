using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;

namespace Client.Alliances;

/// <summary>Everything that anybody may know of an alliance: its terms, and what it says of itself.</summary>
public sealed class AllianceFacts : Component
{
    public Label Members = null!;
    public Label Joining = null!;
    public Label LevelNeeded = null!;
    public Label Language = null!;
    public Label Location = null!;
    public Label Description = null!;

    public void Show(AllianceInfo alliance)
    {
        Members.Text = $"{alliance.MembersCount}/{alliance.MembersCountMax}";
        Joining.Say(Term.Of(alliance.EnlistmentMode.GetLocalization));
        LevelNeeded.Text = $"{alliance.EnlistmentLevelRequirement}";
        Language.Say(Term.Of(alliance.GetLanguageTranslation));
        Location.Say(Term.Of(alliance.GetRegionTranslation));
        Description.Text = alliance.Description;
    }

    /// <summary>A card; what is left of its height is the description's.</summary>
    public static AllianceFacts Create(Spot parent)
    {
        var card = Part.Plate(parent, "card");
        var rows = Part.Column(card, "facts", 8).StretchingChildren().Across(Edge.Top, 16, 282, 16, 16);
        var text = ScrollArea.Create(card).Filling(16, 16, 306, 10);
        return card.Object.Add(new AllianceFacts
        {
            Members = FactRow.Create(rows, "AccountGroup", "Alliance/TAB_MEMBERS").Value,
            Joining = FactRow.Create(rows, "DoorOpen", "Alliance/JOINING").Value,
            LevelNeeded = FactRow.Create(rows, "Shield", "Alliance/FROM_LEVEL").Value,
            Language = FactRow.Create(rows, "Translate", "UI/LANGUAGE_BUTTON_TEXT").Value,
            Location = FactRow.Create(rows, "Earth", "General/LOCATION_TEXT").Value,
            Description = TextStyle.Body.WriteLines(text.Content).ForPlayerText(),
        });
    }
}
