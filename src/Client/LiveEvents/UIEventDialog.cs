/*
 * Holds two views in one sheet and shows one of them at a time. Both are given the sheet's title
 * label to write on. Show picks the view before it opens the dialog, and ChangeView swaps it while
 * the dialog stays open.
 */
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Scenes;

namespace Client.LiveEvents;

/// <summary>Lies over the event's panel, with an offer of the ticket shop or with the rules.</summary>
public sealed class UIEventDialog : UIDialog
{
    public UIEventShopRewardDialog ShopReward = null!;
    public UIEventInfoDialog EventInfo = null!;

    private Component? _currentView;

    public static UIEventDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, null, "CalendarStar");
        var dialog = frame.Dress(new UIEventDialog());
        dialog.ShopReward = UIEventShopRewardDialog.Create(frame.Content, frame.Title);
        dialog.EventInfo = UIEventInfoDialog.Create(frame.Content, frame.Title);
        return dialog;
    }

    public void Show(Component view)
    {
        ChangeView(view);
        Show();
    }

    public void ChangeView(Component view)
    {
        // Choosing the current view again switches it off and on.
        _currentView?.SetActive(false);
        _currentView = view;
        view.SetActive(true);
    }
}
