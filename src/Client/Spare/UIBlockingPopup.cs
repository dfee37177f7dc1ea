/*
 * Shows a titled message that stays until code hides it. Show and Hide start a tween only when one
 * exists and is at rest, yet run their extra step in either case.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Interface;

namespace Client.Spare;

/// <summary>A notice without a key. Escape knows nothing of it: whoever shows it takes it away.</summary>
public sealed partial class UIBlockingPopup : UIDialog
{
    public Label Title = null!;
    public Label Description = null!;

    public void SetContents(Term titleText, Term descriptionText)
    {
        Title.Say(titleText);
        Description.Say(descriptionText);
    }

    public override void Show(bool visualize = true)
    {
        if (Tweener is { IsTweening: false } tween) tween.DoShow(() => ParentSceneObject.SetActive(true), tween.Complete);
        OnShowExtra();
    }

    public override void Hide(bool visualize = true)
    {
        if (Tweener is { IsTweening: false } tween) tween.DoHide(Vanish, onStart: null);
        OnHideExtra();
    }

    /// <summary>
    /// Given to DoHide as a callback: it switches the popup off, then completes the tween.
    /// </summary>
    private void Vanish()
    {
        ParentSceneObject.SetActive(false);
        Tweener!.Complete();
    }
}
