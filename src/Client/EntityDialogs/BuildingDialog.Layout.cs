using Client.Widgets;
using Engine.Interface;

namespace Client.EntityDialogs;

public abstract partial class BuildingDialog<T, TLevel>
{
    /// <summary>Builds the note in the room that the lines leave, and the red key. Call it after the lines.</summary>
    protected void AddNoteAndRemoval(PlaqueLayout layout, Action remove)
    {
        NoteText = layout.AddNote();
        RemoveButton = layout.AddMainKey(Tone.Red, "Overlays/REMOVE", "Delete").Calling(remove).Button;
    }

    /// <summary>Lets a removal tell the top level too, on the stage, for then the red key has the main place.</summary>
    protected void LetTopLevelMakeWay(PlaqueLayout layout) =>
        (MainPlace, StagePlace) = (layout.MainPlace, Part.Box(layout.Stage, "place").Across(Edge.Bottom, 12, 46, 14, 14));
}
