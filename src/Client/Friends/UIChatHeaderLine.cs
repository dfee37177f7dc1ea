/*
 * Makes a heading 32 high for the friends panel; Create builds the label that serves as template,
 * and Init sets the text of a copy.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Friends;

/// <summary>A heading between the rows of players.</summary>
public sealed class UIChatHeaderLine : Component
{
    public Label Text = null!;

    public static UIChatHeaderLine Create(Spot parent)
    {
        var text = TextStyle.Caption.Write(parent).High(32);
        return text.Object.Add(new UIChatHeaderLine { Text = text });
    }

    public void Init(Term text) => Text.Say(text);
}
