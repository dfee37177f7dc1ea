using Client.Interface.Dialogs;
using Client.Widgets;

namespace Client.EntityDialogs;

/// <summary>Joins the dialog of a thing on the map and its frame, as <see cref="Dressing"/> does for the others.</summary>
internal static class DataDressing
{
    /// <summary>The frame's holder is the root of the dialog's template, and hidden.</summary>
    public static T DressData<T>(this Frame frame, T dialog) where T : UIDataDialogBase
    {
        frame.Holder.Name = dialog.GetType().Name;
        frame.Holder.SetActive(false);
        frame.SetActive(true);
        dialog.Wear(frame, Dressing.GetState(frame.Kind));
        return frame.Holder.Add(dialog);
    }
}
