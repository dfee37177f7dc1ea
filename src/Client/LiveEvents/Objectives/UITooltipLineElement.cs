/*
 * Puts a picture slot and a label side by side as one line, which Set can fill again for other
 * data.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.LiveEvents.Objectives;

/// <summary>A picture and a few words in the tooltip of an objective.</summary>
public sealed class UITooltipLineElement : Component
{
    public Image Icon = null!;
    public Label Text = null!;

    public static UITooltipLineElement Create(Spot parent)
    {
        var row = Part.Row(parent, "line", 8);
        return row.Object.Add(new UITooltipLineElement { Icon = Part.Slot(row).Wide(36).High(36), Text = TextStyle.Body.Write(row) });
    }

    /// <summary>
    /// A null sprite switches the slot off, and a later Set with a sprite switches it on again.
    /// </summary>
    public void Set(Sprite? sprite, string text)
    {
        (Icon.Sprite, Text.Text) = (sprite, text);
        Icon.SetActive(sprite is not null);
    }
}
