/*
 * Builds and fills one card of an unlock tree: a picture on a stage, a level shield, a name and a
 * price in notes. Create lays out the parts and keeps those that change, and Show writes a type's
 * figures into them, so one card can be filled again and again.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Garage;

/// <summary>A locked type of vehicle or ship, with the level that brings it and what it costs to have it sooner.</summary>
public sealed class UnlockCard : Component
{
    public const float Width = 220, Height = 260;

    public Image Image = null!;
    public Label Name = null!, Price = null!, LevelText = null!;
    public GenericTextProvider Tooltip = null!;

    public static UnlockCard Create(Spot parent, bool isWanted)
    {
        var paper = Part.Plate(parent, isWanted ? "chosen" : "card").Wide(Width).High(Height);
        var stage = StagePicture.Create(paper, isWanted ? Tone.Gold : Tone.Blue, zoom: 1.15f).Across(Edge.Top, 7, 160, 7, 7);
        var card = new UnlockCard { Image = stage.Picture, Tooltip = new() };
        // The card keeps the provider that it hands to the shield, so Show can change the
        // tooltip's text later without attaching it anew.
        card.LevelText = LevelMark.Shield(stage, 52).At(Alignment.UpperRight, 4, 4).WithTooltip(card.Tooltip).Number;
        card.Name = TextStyle.Value.Write(paper, alignment: Alignment.MiddleCenter).Across(Edge.Top, 170, 32, 10, 10);
        var field = Part.Plate(paper, "field").Across(Edge.Bottom, 12, 40, 12, 12);
        card.Price = Amount.Create(field, TextStyle.Value, "thing/notes").Filling().Value;
        return paper.Object.Add(card);
    }

    /// <summary>
    /// Notes and level become text at once, while the name is handed on as a term.
    /// </summary>
    public void Show(Sprite? picture, Term name, int notes, int playerLevel)
    {
        (Image.Sprite, Price.Text, LevelText.Text) = (picture, LocalizationHelper.FormatInt(notes), LocalizationHelper.FormatInt(playerLevel));
        Name.Say(name);
        Tooltip.Text = Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", playerLevel).Text;
    }
}
