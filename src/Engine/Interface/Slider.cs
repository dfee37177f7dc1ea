using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Chooses a number between two others by a handle. Without a handle, or with hits switched off, it's a mere bar.</summary>
public sealed class Slider : Control, IDrag, IDragBegin
{
    private Vector2 _grip;

    public float Min
    {
        get;
        set
        {
            field = value;
            Value = Value;
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            Value = Value;
        }
    } = 1;

    public bool WholeNumbers
    {
        get;
        set
        {
            field = value;
            Value = Value;
        }
    }

    /// <summary>Always between its limits. Others hear of a change whoever makes it, but only if it is one.</summary>
    public float Value
    {
        get;
        set
        {
            if (WholeNumbers) value = MathF.Round(value);
            // while the limits are being changed they may cross; the lower one holds then
            value = MathF.Max(Min, MathF.Min(Max, value));
            var isChange = field != value;
            field = value;
            ShowValue();
            if (isChange) ValueChanged.Raise(value);
        }
    }

    /// <summary>Grows with the value inside its parent.</summary>
    [Optional]
    public UiRect? Fill
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    /// <summary>Moves with the value inside its parent, along which the slider can be dragged.</summary>
    [Optional]
    public UiRect? Handle
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    public float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    public Signal<float> ValueChanged { get; } = new();
    public Signal HandlePressed { get; } = new();
    public Signal HandleReleased { get; } = new();

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!IsInteractable || Handle is null) return;
        // a handle held at its edge doesn't jump under the finger
        _grip = Handle.Contains(e.Position) ? e.Position - (Vector2)Handle.Object.Position : Vector2.Zero;
        MoveTo(e.Position);
        HandlePressed.Raise();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        if (IsInteractable && Handle is not null) HandleReleased.Raise();
    }

    public void OnDragBegin(PointerEvent e) => OnDrag(e);

    public void OnDrag(PointerEvent e)
    {
        if (IsInteractable && Handle is not null) MoveTo(e.Position);
    }

    private void MoveTo(Vector2 pixel)
    {
        if (Handle?.Parent is not { } way || !way.TryGetPlanePoint(pixel - _grip, out var point) || way.Width <= 0) return;
        var share = (way.Object.ToLocal(point).X - way.Rect.XMin) / way.Width;
        Value = Min + Maths.Clamp01(share) * (Max - Min);
    }

    private void ShowValue()
    {
        if (Fill.IsAlive()) Fill.AnchorMax = new(Share, Fill.AnchorMax.Y);
        if (!Handle.IsAlive()) return;
        Handle.AnchorMin = new(Share, Handle.AnchorMin.Y);
        Handle.AnchorMax = new(Share, Handle.AnchorMax.Y);
    }
}
