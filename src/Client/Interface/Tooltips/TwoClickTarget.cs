using Client.Widgets;
using Engine.Interface;

namespace Client.Interface.Tooltips;

/// <summary>
/// A key that asks before it acts. The first click arms it and opens the question; a second one, on either, confirms.
/// Whatever closes the question disarms it. It belongs on the object of its button, which stays selected meanwhile.
/// </summary>
public abstract class TwoClickTarget : UITooltipTarget
{
    protected const string ConfirmTerm = "General/TAP_TO_CONFIRM";

    /// <summary>In canvas units: a question of one line with its arrow.</summary>
    private const float RoomForQuestion = 70;

    public Action? ElementTapped;
    public bool AsksBelow;

    // The guided start may hold the question open after the answer, which still counts only once.
    private bool _awaitsAnswer;

    public bool FirstTapDone
    {
        get;
        protected set
        {
            field = value;
            Get<Key>()?.IsArmed = value;
        }
    }

    public bool HasAction => ElementTapped is not null;

    /// <summary>The question.</summary>
    public abstract string TooltipText { get; }

    /// <summary>The server hasn't answered the last click yet.</summary>
    protected virtual bool IsWaiting => false;

    /// <summary>Makes a button, of a key or a card, the one that a new element of any kind listens to.</summary>
    public static T Attach<T>(Button button, T element) where T : TwoClickTarget
    {
        button.Clicked.Bind(element.OnElementTap);
        return button.Object.Add(element);
    }

    public virtual void Show() => Object.SetActive(true);
    public virtual void Hide() => Object.SetActive(false);

    public void Toggle(bool state)
    {
        if (state) Show();
        else Hide();
    }

    public virtual void ResetElement() => FirstTapDone = false;

    public abstract void OnElementTap();

    public override void DoShow()
    {
        // the press of the second click leaves the question standing
        if (!FirstTapDone) base.DoShow();
    }

    protected void Bind(Action? elementTapped)
    {
        // an open question was about the action before
        if (FirstTapDone && UITooltipManager.IsOpenAt(this)) UITooltipManager.Hide();
        (ElementTapped, OnReset) = (elementTapped, ResetElement);
        ResetElement();
    }

    protected void Ask(bool isWorld)
    {
        FirstTapDone = _awaitsAnswer = true;
        if (AsksBelow) Settings.Pivot = HasRoomBelow() ? UIPivot.Bottom : UIPivot.Top;
        UITooltipManager.ShowConfirm(TooltipText, this, isWorld, ConfirmOnTooltip);
    }

    protected void Confirm()
    {
        _awaitsAnswer = false;
        try { ElementTapped?.Invoke(); }
        finally
        {
            UITooltipManager.Hide();
            ResetElement();
        }
    }

    /// <summary>At the lower edge of the picture the question would be pushed up over the price.</summary>
    private bool HasRoomBelow() => Get<UiRect>() is not { Canvas: { } canvas } place || place.GetPixels().YMin >= RoomForQuestion * canvas.ScaleFactor;

    private void ConfirmOnTooltip()
    {
        if (_awaitsAnswer && !IsWaiting) Confirm();
    }
}
