using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Alliances.Editing;

/// <summary>A chosen language or region in a form. It holds the ID, since the name changes with the game's language.</summary>
public sealed class ChoiceField : Component
{
    public Label Caption = null!;

    /// <summary>Empty for none.</summary>
    public string ID { get; private set; } = "";

    public bool IsEmpty => ID.Length == 0;

    public void Show(string id, Term? name)
    {
        ID = id;
        Caption.Say(name ?? Picker.Hint).Color = name is null ? Picker.HintColor : Palette.Ink;
    }

    public void Clear() => Show("", null);

    public static ChoiceField Create(Spot line, Action clicked)
    {
        var field = new ChoiceField();
        var picker = Picker.Create(line, out field.Caption).AsControl();
        picker.Clicked.Bind(clicked);
        field.Clear();
        return picker.Object.Add(field);
    }
}
