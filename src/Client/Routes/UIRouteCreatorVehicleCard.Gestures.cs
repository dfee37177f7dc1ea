/*
 * Turns pointer events into a tap, a double tap, a hold or a drag, and calls the action that was
 * set for each. A press starts the panel's hold timer; a release before it ends is a tap. A drag
 * moves the card from its slot to the panel's hand, from where it is dropped, glides back or
 * leaves the rest of the drag to the list. PutBack ends each stay in the hand. The panel keeps the
 * last tap and the card in hand, since both concern all cards together.
 */
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Model;

namespace Client.Routes;

// Press, hold and drag. While it is dragged the card is out of its list, whose window would cut it.
public sealed partial class UIRouteCreatorVehicleCard : IPointerDown, IPointerUp, IDragBegin, IDrag, IDragEnd
{
    private Vector2 _draggingPointerStartPos, _draggingRectStartPos;
    /// <summary>
    /// The parent that the card has left. It is null while the card is in its list, and PutBack
    /// relies on that.
    /// </summary>
    private SceneObject? _slot;
    private Tween? _returning;

    /// <summary>
    /// False as soon as the card is let go, while Panel.CardInHand stays set until the glide back
    /// is over and so holds off redraws in OnFrame.
    /// </summary>
    public bool IsDragging { get; private set; }

    [NotAuthored]
    public bool IsHolding
    {
        get;
        set
        {
            field = value;
            Panel.HoldTimerImage.SetActive(value);
        }
    }

    private UiRect Rect => Get<UiRect>()!;

    // a tray that slides out has no route any more
    private bool TakesGestures => IsInteractable && Panel.Route is not null;

    public void OnPointerDown(PointerEvent e)
    {
        if (!TakesGestures || e.Button != PointerButton.Primary || CurrentClick.IsTooEarly(e.Position)) return;

        var (panel, now) = (Panel, Timekeeper.CurrentPhysicsStamp);
        // the second press of a double click must not undo what the first did
        if (panel.LastTapCard == this && (now - panel.LastTapTime).Milliseconds < panel.DoubleTapInterval * 1000)
        {
            // Forgotten, so that a third press counts as a first one. IsHolding stays false here,
            // so the release isn't taken for a tap either.
            panel.LastTapTime = default;
            DoubleTapAction?.Invoke();
            return;
        }
        (panel.LastTapCard, panel.LastTapTime) = (this, now);
        panel.StopHoldTimer();
        ParentLoopList?.Stop();
        IsHolding = true;
        panel.CardHoldRoutine = panel.StartRoutine(panel.HoldTimer(this, e.Position));
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (e.Button != PointerButton.Primary) return;

        Panel.StopHoldTimer();
        // FinishHold and OnDragBegin have cleared IsHolding by now if the press became something
        // else. It must be read before the next line clears it.
        var isTap = IsHolding && !IsDragging && TakesGestures;
        IsHolding = false;
        if (isTap) TapAction?.Invoke();
    }

    public void OnDragBegin(PointerEvent e)
    {
        if (!TakesGestures || e.Button != PointerButton.Primary) return;

        // This may be the same card, caught while it glides back. It has to be in its slot again
        // before its parent is read, or the hand would be kept as its slot.
        Panel.CardInHand?.PutBack();
        (Panel.LastTapTime, Panel.CardInHand, _slot) = (default, this, Object.Parent);
        (IsDragging, IsHolding) = (true, false);
        // The card stays where it is on the screen, but its anchored position now counts from the
        // hand. So the start position is read only after this.
        Object.SetParent(Panel.Hand.Object, keepWorld: true);
        (_draggingPointerStartPos, _draggingRectStartPos) = (e.PressPosition, Rect.AnchoredPosition);
        if (!Panel.DisplayRoute && AvailableVehicles.Count > 1) ShowPlaceholder();
    }

    public void OnDrag(PointerEvent e)
    {
        if (!IsDragging || !IsInteractable) return;

        var way = e.Position - _draggingPointerStartPos;
        var isFree = way.Y >= Panel.DropThreshold;
        // Take a DropThreshold of 100 and a DragThreshold of 40. A way of (10, 60) lifts the card
        // straight up, (50, 20) goes to the list, and (50, 120) lets the card follow freely. A
        // card without a DropAction goes to the list at 100 up or down as well.
        var isForList = DropAction is null && MathF.Abs(way.Y) >= Panel.DropThreshold || !isFree && MathF.Abs(way.X) >= Panel.DragThreshold;
        if (isForList) HandOverToList(e);
        else Rect.AnchoredPosition = _draggingRectStartPos + (isFree ? way : way with { X = 0 }) / Rect.Canvas!.ScaleFactor;
    }

    public void OnDragEnd(PointerEvent e)
    {
        if (!IsDragging) return;

        IsDragging = false;
        if (IsInteractable && DropAction is not null && Rect.AnchoredPosition.Y - _draggingRectStartPos.Y >= Panel.DropThreshold) Drop();
        else ResetPosition(visualize: true);
    }

    /// <summary>The card was held long enough, or the key that stands for that was clicked.</summary>
    public void FinishHold()
    {
        IsHolding = false;
        HoldAction?.Invoke();
    }

    public void ResetPosition(bool visualize)
    {
        // The glide only calls PutBack at its end. Without it the card is back at once and the
        // lists are drawn anew.
        if (visualize)
        {
            GlideBack();
            return;
        }
        PutBack();
        if (Panel.Route is null) return;

        // Read before Redraw, which may give this card other vehicles.
        var wasLastOfType = !Panel.DisplayRoute && AvailableVehicles.Count <= 1;
        Panel.Redraw();
        if (wasLastOfType) Panel.MoveToSuggestedCard(atOnce: TutorialTrigger.IsActive);
    }

    /// <summary>Into its list, wherever it is.</summary>
    public void PutBack()
    {
        // Makes a second call harmless, as when Drop is followed by ResetPosition, or when the
        // send key drops a card that was never dragged.
        if (_slot is null) return;

        // A glide that went on would pull the card out of its slot again.
        _returning?.Kill();
        Object.SetParent(_slot, keepWorld: false);
        Rect.AnchoredPosition = Vector2.Zero;
        Panel.VehicleCardTemplate.SetActive(false);
        (_slot, _returning, IsDragging, Panel.CardInHand) = (null, null, false, null);
    }

    private void Drop()
    {
        // first, because the action may give its place in the list to another vehicle
        PutBack();
        DropAction?.Invoke();
        ResetPosition(visualize: false);
    }

    private void ShowPlaceholder()
    {
        var next = Panel.VehicleCardTemplate;
        // Exists because OnDragBegin calls this only if more than one vehicle of the card is
        // available.
        next.SetData(AvailableVehicles.FindLast(vehicle => vehicle != DisplayedVehicle)!);
        next.SetActions(DropAction, HoldAction, TapAction);
        next.AmountObject.SetActive(false);
        next.Object.Position = Object.Position;
        next.SetActive(true);
    }

    /// <summary>Its place may move meanwhile, with the list.</summary>
    private void GlideBack()
    {
        if (_slot?.Get<UiRect>() is not { } slot) return;

        var from = Object.Position;
        _returning = Tweens.To(this, static _ => 0f, Move, 1f, Panel.CardReturnTweenDuration).SetEase(Panel.CardReturnTweenEase).OnComplete(PutBack);

        void Move(UIRouteCreatorVehicleCard card, float share) => card.Object.Position = Vector3.Lerp(from, slot.Object.ToWorld(slot.Rect.Center), share);
    }

    private void HandOverToList(PointerEvent e)
    {
        // From here on OnDrag and OnDragEnd ignore this card, while the list gets the start of a
        // drag that it has missed. The card needs a ParentLoopList to get here.
        IsDragging = false;
        Panel.VehicleCardTemplate.SetActive(false);
        ResetPosition(visualize: true);
        e.DragTarget = ParentLoopList!.Object;
        ParentLoopList.Scroll.OnDragBegin(e);
    }
}
