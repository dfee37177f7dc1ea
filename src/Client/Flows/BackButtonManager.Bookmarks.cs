using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Sequences;
using Client.Tutorial;

namespace Client.Flows;

// The player goes somewhere, and then comes back to where he was.
public sealed partial class BackButtonManager
{
    private readonly List<Place> _bookmarks = [];

    /// <summary>The player is away from somewhere, and will come back.</summary>
    public bool HasBookmark => _bookmarks.Count > 0;

    /// <summary>
    /// The player leaves a screen for another one, or for a lesson. A step back out of that leads him here again; if he goes on to a third
    /// screen, the bookmark is gone.
    /// </summary>
    /// <param name="screen">The one that he leaves. The caller closes it and opens the other, as he likes.</param>
    /// <param name="comeBack">Opens it again, unless there is nothing left to come back to.</param>
    public static void Bookmark(IBackButtonHandler screen, Action comeBack) =>
        Current?._bookmarks.Add(new(screen, [.. Current._registeredHandlers.TakeWhile(other => other != screen)], comeBack));

    /// <summary>Whether a step back out of this screen leads to a bookmark.</summary>
    public bool LeadsBack(IBackButtonHandler screen) => _bookmarks.Exists(place => IsNext(screen, place));

    /// <summary>Whether a screen lies right over a bookmark; without a screen, whether nothing does.</summary>
    private bool IsNext(IBackButtonHandler? screen, Place place) =>
        screen != place.Screen && !place.Below.Contains(screen) && _registeredHandlers.TakeWhile(other => other != screen).All(place.Below.Contains);

    /// <returns>Whether a screen opens again. It isn't on top yet.</returns>
    private bool ComeBack()
    {
        if (_bookmarks is not [.., var place] || !IsNext(null, place)) return false;
        if (UIDialog.IsShowingDialog || TutorialTrigger.IsActive || GameSequenceManager.IsExecuting) return false;

        _bookmarks.Remove(place);
        place.ComeBack();
        return true;
    }

    private void CloseForAnother(IBackButtonHandler screen)
    {
        var left = _bookmarks.FindAll(place => IsNext(screen, place));
        screen.NavigateBack(visualize: false);
        // while a screen is still coming, the other one is refused
        if (!UIDialog.IsShowingDialog) _bookmarks.RemoveAll(left.Contains);
    }

    /// <param name="Screen">The one that the player has left.</param>
    /// <param name="Below">Those that have stayed open.</param>
    /// <param name="ComeBack">Opens it again.</param>
    private sealed record Place(IBackButtonHandler Screen, IBackButtonHandler[] Below, Action ComeBack);
}
