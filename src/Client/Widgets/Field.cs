/*
 * Builds a text input from a plate, a clipping window and three layers inside it, and ties the end
 * of editing to the clean-up of what was typed.
 */
using Engine.Interface;

namespace Client.Widgets;

/// <summary>A place to write in.</summary>
public static class Field
{
    public static TextField Create(Spot parent, Term? hint = null, bool isMultiline = false)
    {
        var ground = Part.Plate(parent, "input").Sized(300, isMultiline ? 120 : 46);
        var window = Part.Add<RectMask>(ground, "window").Filling(14, 14, 8, 8);
        var field = ground.Object.Add<TextField>();
        field.IsMultiline = isMultiline;

        // Goes in before both labels, so that cursor and selection lie behind the letters.
        field.Marks = Part.Add<FieldMarks>(window, "marks").Filling();
        (field.Marks.CursorColor, field.Marks.SelectionColor, field.Marks.TakesHits) = (Palette.Ink, Palette.Selection, false);
        field.Label = Write(window);
        field.Hint = Write(window);
        field.Hint.Say(hint).Color = Palette.SoftInk.WithAlpha(0.6f);
        // Runs only when editing ends, so text read during typing can still hold outer blanks.
        field.EditEnded.Bind(() => field.Clean());
        return field;

        Label Write(Spot spot)
        {
            // One line never wraps; it runs on past its label, and the window's mask cuts it off.
            var label = TextStyle.Body.Write(spot, alignment: isMultiline ? Alignment.UpperLeft : Alignment.MiddleLeft).Filling();
            (label.Wraps, label.Overflow) = (isMultiline, Overflow.Visible);
            return label;
        }
    }

    /// <summary>Takes out what nobody could see: letters that the game's fonts don't have, and blanks at both ends.</summary>
    public static void Clean(this TextField field) =>
        TextSanitizer.SanitizeInputField(field, searchFallbacks: true, tryAddChar: true, removeNewLines: !field.IsMultiline, doTrim: true);
}
