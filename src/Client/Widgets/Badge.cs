using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>The red mark that says how many things wait for the player behind a key. It means nothing else.</summary>
public sealed class Badge : Component
{
    private const float Size = 28;

    public Label Caption = null!;

    /// <summary>In place of "!", whose gap the letters fill at this size.</summary>
    public Image Alert = null!;

    /// <summary>Nothing is shown for none.</summary>
    public int Count { set => Text = value > 0 ? value > 99 ? "99+" : $"{value}" : ""; }

    /// <summary>Such as "!" where there's nothing to count.</summary>
    public string Text
    {
        get => Caption.Text;
        set
        {
            (Caption.Text, Caption.Enabled) = (value, value != "!");
            Alert.SetActive(value == "!");
            Object.SetActive(value.Length > 0);
        }
    }

    /// <summary>On the upper right corner of what it belongs to.</summary>
    public static Badge Create(Spot owner, string text = "")
    {
        var mark = Part.Picture(owner, "mark").At(Alignment.UpperRight, -Size / 2 + 5, -Size / 2 + 4, Size, Size);
        mark.Object.Add<LayoutElement>().IsFree = true;
        var badge = mark.Object.Add<Badge>();
        badge.Caption = TextStyle.Figure.Write(mark, alignment: Alignment.MiddleCenter).Filling(2, 2);
        badge.Alert = Part.Sign(mark, "ExclamationThick").Covering(0.62f);
        badge.Caption.Color = Color.White;
        badge.Text = text;
        return badge;
    }
}
