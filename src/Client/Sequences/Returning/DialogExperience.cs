using Client.Interface.Dialogs;

namespace Client.Sequences.Returning;

/// <summary>Opens a dialog, and ends when that has closed.</summary>
public abstract class DialogExperience : BaseReturnExperienceElement
{
    private bool _hasClosed;

    /// <summary>Not inside the dialog's closing: the next element may want the same dialog.</summary>
    public override void DoSequence()
    {
        if (_hasClosed) EndSequence();
    }

    protected sealed override void Play(bool filterRequests, bool disableCameraDragging)
    {
        // While another one is opening, this one would refuse to, and never close.
        UIDialog.FinishAnyShow();
        _hasClosed = false;
        Object.SetActive(true);
        if (Open() is { } dialog) dialog.OnHide += _ => _hasClosed = true;
        else EndSequence();
    }

    /// <returns>None when there is nothing to show after all.</returns>
    protected abstract UIDialog? Open();
}
