using Client.Widgets;
using Engine.Interface;

namespace Client.EntityDialogs;

public abstract partial class BuildingDialog<T, TLevel>
{
    /// <summary>For layouts, after the lines: the note in the room that they leave, and the red key.</summary>
    protected void AddNoteAndRemoval(PlaqueLayout layout, Action remove)
    {
        NoteText = layout.AddNote();
        RemoveButton = layout.AddMainKey(Tone.Red, "General/REMOVE_TEXT", "Delete").Calling(remove).Button;
    }

    /// <summary>For layouts: the top level is told at a removal too, on the stage, for then the red key has the main place.</summary>
    protected void LetTopLevelMakeWay(PlaqueLayout layout) =>
        (MainPlace, StagePlace) = (layout.MainPlace, Part.Box(layout.Stage, "place").Across(Edge.Bottom, 12, 46, 14, 14));
}
