/*
 * Draws one entry of a choice list as a plate with its name and a tick. SetItemData keeps the
 * entry and then calls Select or Unselect; a subclass writes both, and can pass the click that
 * suits that state to Show.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Alliances.Editing;

/// <summary>A language or a region in its list.</summary>
public abstract class ChoiceRow : Component
{
    public Image Image = null!;
    public Label Text = null!;
    public Marker Tick = null!;
    public Button Button = null!;

    protected Parameters.IDTranslation? Entry { get; private set; }

    /// <summary>
    /// Entry is set before Select or Unselect runs, so both can read it.
    /// </summary>
    public void SetItemData(Parameters.IDTranslation entry, bool isSelected)
    {
        (Entry, Text.Text) = (entry, entry.Translation);
        if (isSelected) Select();
        else Unselect();
    }

    public abstract void Select();
    public abstract void Unselect();

    protected void Show(bool isSelected, Action clicked)
    {
        Image.Sprite = new(isSelected ? "plate/chosen" : "plate/card");
        Tick.SetActive(isSelected);
        UIContextMenuBase.ActionToButton(Button, clicked);
    }

    /// <summary>
    /// The children are set in the initializer, before Add gives the row to its object.
    /// </summary>
    public static ChoiceRow Create<T>(Spot parent) where T : ChoiceRow, new()
    {
        var card = Part.Plate(parent, "card").Sized(400, 56);
        return card.Object.Add(new T
        {
            Image = card,
            Text = TextStyle.Value.Write(card).Filling(20, 60),
            Tick = Marker.Create(card, Tone.Green, "CheckBold").At(Alignment.MiddleRight, 14, 0, 34, 34),
            Button = card.Clickable(growth: 0),
        });
    }
}
