using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;

namespace Client.Routes;

// The common part of pressing, holding and dragging any card.
public sealed partial class UIRouteCreatorPanel
{
    /// <summary>Pixels sideways, after which a drag scrolls the list.</summary>
    public float DragThreshold = 128;

    /// <summary>Upwards. From so many pixels on a card is free of its column, from so many canvas units on it is sent when let go.</summary>
    public float DropThreshold = 128;

    public float HoldTimerDelay = 0.333f, HoldTimerDuration = 1.666f, DoubleTapInterval = 0.666f;
    public float CardReturnTweenDuration = 0.1f, CardFlipDuration = 0.5f;
    public Ease CardReturnTweenEase = Ease.Linear, CardFlipEase = Ease.OutSine;
    public Image HoldTimerImage = null!;

    /// <summary>Lies in the place of a dragged card while the garage has more of its type.</summary>
    public UIRouteCreatorVehicleCard VehicleCardTemplate = null!;

    /// <summary>Over the tray, where no list's window cuts a card.</summary>
    public UiRect Hand = null!;

    [NotAuthored] public UIRouteCreatorVehicleCard? LastTapCard { get; set; }
    [NotAuthored] public Timestamp LastTapTime { get; set; }
    [NotAuthored] public Routine? CardHoldRoutine { get; set; }

    /// <summary>One card at a time turns over.</summary>
    [NotAuthored] public Sequence? CardFlipSequence { get; set; }

    /// <summary>The card that is out of its list: dragged, or on its way back.</summary>
    [NotAuthored] public UIRouteCreatorVehicleCard? CardInHand { get; set; }

    public IEnumerator<Wait?> HoldTimer(UIRouteCreatorVehicleCard card, Vector2 pressPosition)
    {
        (HoldTimerImage.Object.Position, HoldTimerImage.Fill) = (pressPosition, 0);
        for (var held = 0f; card.IsHolding; held += Clock.Delta)
        {
            if (held >= HoldTimerDuration)
            {
                card.FinishHold();
                yield break;
            }
            // a card that has nothing to hold for promises nothing
            if (held >= HoldTimerDelay && card.HoldAction is not null)
                HoldTimerImage.Fill = (held - HoldTimerDelay) / (HoldTimerDuration - HoldTimerDelay);
            yield return null;
        }
    }

    public void StopHoldTimer()
    {
        CardHoldRoutine?.Stop();
        CardHoldRoutine = null;
    }

    /// <summary>All that belongs to the cards as they are now.</summary>
    private void CloseCardExtras()
    {
        CardInHand?.PutBack();
        LastTapCard?.IsHolding = false;
        HideAvailableVehicles(visualize: false);
        ContextMenu.HideAndClear();
    }
}
