using Client.Hud;
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Garage;

/// <summary>Unlocks a type together with the locked ones that come before it, for one price with a discount.</summary>
public abstract class UnlockTreeDialog<T> : UIDialog<T> where T : UnlockTreeDialog<T>
{
    public UnlockCard Main = null!;

    /// <summary>The pattern of the types that are needed.</summary>
    public UnlockCard Template = null!;
    public ScrollArea TreeView = null!;
    public Image Arrow = null!;
    public SceneObject DiscountIcon = null!;
    public Label DiscountText = null!;
    public UIIAPElement IAPElement = null!;

    public void SetPending() => IAPElement.IsPending = true;

    public void ReleasePending()
    {
        IAPElement.IsPending = false;
        FinishShow();
        Hide();
    }

    /// <summary>Three cards are seen at most, those nearest to the wanted one first.</summary>
    public void SetViewportWidth(int count)
    {
        TreeView.Wide(count switch { < 2 => 250, 2 => 480, _ => 710 }).SetActive(count > 0);
        Arrow.SetActive(count > 0);
    }

    /// <param name="counters">Those of the cards below: whatever else came would lie behind their keys.</param>
    protected static T Create(Spot parent, string sign, T dialog, HUDFlags counters = HUDFlags.Resources)
    {
        var frame = Frame.Sheet(parent, "Garage/UNLOCK_TITLE", sign, width: 1080);
        TextStyle.Body.WriteLines(frame.Content, "Garage/UNLOCK_TEXT", Alignment.MiddleCenter).Tinted(Palette.SoftInk);

        var row = Part.Row(frame.Content, "tree", 14, Alignment.MiddleCenter).High(UnlockCard.Height + 24);
        dialog.TreeView = ScrollArea.Create(row, isSideways: true).High(UnlockCard.Height + 24);
        dialog.Template = UnlockCard.Create(dialog.TreeView.Content, isWanted: false).Hidden();
        dialog.Arrow = Part.Picture(row, "solid/ArrowRightBold/blue").Sized(48, 48);
        dialog.Main = UnlockCard.Create(row, isWanted: true);

        dialog.IAPElement = UIIAPElement.Create(frame.Foot, Currency.Notes, "General/UNLOCK_TEXT").AskingBelow().Wide(340).High(56);
        var discount = Ribbon.Create(dialog.Main, Tone.Red);
        (dialog.DiscountIcon, dialog.DiscountText) = (discount.Object, discount.Caption);
        frame.Dress(dialog).GameUIState.VisibleUI = counters;
        return dialog;
    }

    /// <param name="wanted">On the gold card.</param>
    /// <param name="required">In the order in which they are unlocked.</param>
    /// <param name="fill">Shows a type on a card.</param>
    /// <param name="discount">0 to 1.</param>
    protected void ShowTree<TType>(TType wanted, List<TType> required, Action<UnlockCard, TType> fill, float discount)
    {
        fill(Main, wanted);
        Template.ShowEach(required, fill);
        SetViewportWidth(required.Count);

        var percent = (int)(discount * 100);
        DiscountText.Say(Term.Of("General/IAP_OFFER_DISCOUNT_PARAM_0", percent));
        DiscountIcon.SetActive(percent > 0);
    }

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);
        // the end of the row is known only once it is laid out
        UiLayout.Rebuild(Frame.Mover);
        TreeView.Scroll.NormalizedPosition = Vector2.One;
    }
}
