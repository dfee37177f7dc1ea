using Client.Widgets;
using Engine.Interface;

namespace Client.EntityDialogs;

public abstract partial class BuildingDialog<T, TLevel>
{
    /// <summary>For layouts, after the lines: the note in the room that they leave, and the red key.</summary>
    protected void AddNoteAndRemoval(PlaqueLayout layout, Action remove)
    {
        var field = Part.Plate(layout.Lines, "fact").Sized(0, 0).Stretching(1, 1);
        NoteText = TextStyle.Body.WriteLines(field, alignment: Alignment.MiddleCenter).Tinted(Palette.SoftInk).Filling(14, 14, 2, 2);
        RemoveButton = layout.AddMainKey(Tone.Red, "General/REMOVE_TEXT", "Delete").Calling(remove).Button;
    }
}
