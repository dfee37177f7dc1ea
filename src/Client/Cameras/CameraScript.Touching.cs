using Client.Placement.Roads;
using Engine.Logs;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Engine.Typing;
using Plane = Engine.Values.Plane;

namespace Client.Cameras;

public sealed partial class CameraScript
{
    /// <summary>The share of a slide's speed that is left after each frame.</summary>
    private const float SlideKept = 0.9f;

    /// <summary>In seconds. A slide goes on by the frame, so on a slow machine a whole long one would throw the view away.</summary>
    private const float LongestFrameOfASlide = 1 / 30f;

    /// <summary>Metres in a frame. Slower drags end where they end.</summary>
    private const float SlowestSlide = 1;

    /// <summary>Part of the distance that a notch of the wheel takes away.</summary>
    private const float WheelStep = 0.13f;

    /// <summary>Seconds until a turn of the wheel has nearly worked itself out.</summary>
    private const float WheelSmoothness = 0.07f;

    /// <summary>Parts of the picture's height that pass in a second under a held arrow key.</summary>
    private const float KeySpeed = 0.9f;

    private static readonly Plane GroundPlane = new(Vector3.Up, 0);

    private readonly List<Vector2> _touchPositions = [];
    private Vector2 _prevTouchPos;
    private int _prevTouches;

    private Vector3 _slideDirection;
    private float _slideVelocity;

    private float _wheelLeft;

    /// <summary>Fingers and held mouse on the screen, as far as this frame has counted them.</summary>
    [NotAuthored] public int TouchCount { get; private set; }

    /// <summary>Drags that are under way on the map.</summary>
    [NotAuthored] public int DraggingCount { get; private set; }
    public bool IsDragging => DraggingCount > 0;

    protected override void OnFrame()
    {
        for (var i = 0; i < Pointer.Touches.Count; i++) AddTouch(Pointer.Touches[i].Position);
        if (TouchCount == 0 && (Pointer.IsHeld(PointerButton.Primary) || Pointer.IsHeld(PointerButton.Secondary))) AddTouch(Pointer.Position);
        ForgetLostDrags();
        TurnWheel();
        Pinch();
        if (Follow() || CameraBehaviour == CameraBehaviour.Freeze)
        {
            TouchCount = 0;
            return;
        }
        if (DisableDragging) StopSlide();
        if (RoadBuildNodeTappingScript.TerrainDragRoadCreation)
        {
            // the pointer draws, and the keys take it beyond the edge of the view
            ForgetTouches();
            if (PushWithKeys() is > 0 and var push) Slide(push);
            return;
        }
        _slideVelocity *= SlideKept;
        var pushed = PushWithKeys();
        if (TouchCount == 0 && !DisableDragging && CurrentMoveType == MoveType.Drag) Slide(MathF.Max(pushed, _slideVelocity));
        else Drag();
    }

    private void CountDragStart(TerrainTouch touch)
    {
        DraggingCount++;
        if (DraggingCount > 2) Log.Warning("DRAGGING_COUNT is more than 2 ");
    }

    private void CountDragEnd(TerrainTouch touch)
    {
        DraggingCount--;
        if (DraggingCount >= 0) return;
        Log.Warning($"Attempting to set DRAGGING_COUNT to negative, force zero: {DraggingCount}");
        DraggingCount = 0;
    }

    /// <summary>A drag that began on something which has gone meanwhile is never told to be over.</summary>
    private void ForgetLostDrags()
    {
        if (TouchCount == 0 && !Pointer.IsHeld(PointerButton.Middle)) DraggingCount = 0;
    }

    private void AddTouch(Vector2 position)
    {
        if (TouchCount < _touchPositions.Count) _touchPositions[TouchCount] = position;
        else _touchPositions.Add(position);
        TouchCount++;
    }

    private void ForgetTouches()
    {
        StopSlide();
        TouchCount = _prevTouches = 0;
    }

    private void StopSlide() => (_slideVelocity, _slideDirection) = (0, Vector3.Zero);

    /// <summary>What lies under two fingers stays under them.</summary>
    private void Pinch()
    {
        if (Pointer.Touches is not [var one, var other] || DisableDragging || RoadBuildNodeTappingScript.TerrainDragRoadCreation) return;

        StopSlide();
        Vector3 first = GroundUnder(one.Position - one.Delta), second = GroundUnder(other.Position - other.Delta);
        var distance = Vector3.Distance(GroundUnder(one.Position), GroundUnder(other.Position));
        if (distance == 0) return;

        BringNearer((1 - Vector3.Distance(first, second) / distance) * ZoomSpeedMultiplier, (first + second) / 2, one.Position, other.Position);
    }

    private void Slide(float way)
    {
        SupposedPosition = ClampToBounds(Object.Position + _slideDirection * way);
        // or the next finger would seem to come from where the last one left
        _prevTouches = 0;
    }

    private void Drag()
    {
        var center = Vector2.Zero;
        for (var i = 0; i < TouchCount; i++) center += _touchPositions[i] / TouchCount;
        // a finger that joins or leaves must not throw the view, and two have moved it already
        if (TouchCount != _prevTouches || TouchCount == 2) _prevTouchPos = center;
        if (!DisableDragging && IsDragging) Drag(_prevTouchPos, center);
        (_prevTouches, _prevTouchPos, TouchCount) = (TouchCount, center, 0);
    }

    /// <summary>The ground under the finger stays under the finger.</summary>
    private void Drag(Vector2 from, Vector2 to)
    {
        Owner.Leave();
        var way = GroundUnder(to) - GroundUnder(from);
        SupposedPosition = ClampToBounds(Object.Position - way);
        CurrentMoveType = MoveType.Drag;
        var velocity = GetSlideAfter(way);
        if (velocity > SlowestSlide) (_slideVelocity, _slideDirection) = (MathF.Max(velocity, _slideVelocity), -way.Normalized);
        else StopSlide();
    }

    /// <param name="way">That of this frame.</param>
    private static float GetSlideAfter(Vector3 way) => way.Length * MathF.Min(1, LongestFrameOfASlide / Clock.UnscaledDelta);

    private Vector3 GroundUnder(Vector2 pixel)
    {
        var ray = MainCamera.ScreenToRay(pixel);
        GroundPlane.Raycast(ray, out var distance);
        return ray.At(distance);
    }

    /// <summary>The wheel brings the place under the pointer nearer, or what is being followed.</summary>
    private void TurnWheel()
    {
        _wheelLeft = DisableDragging ? 0 : _wheelLeft + Pointer.WheelOverWorld;
        if (_wheelLeft == 0) return;

        var step = MathF.Abs(_wheelLeft) < 0.01f ? _wheelLeft : _wheelLeft * (1 - MathF.Exp(-Clock.UnscaledDelta / WheelSmoothness));
        _wheelLeft -= step;
        BringNearer(step * WheelStep, GroundUnder(Pointer.Position), Pointer.Position, Pointer.Position);
    }

    /// <param name="part">Of the distance; below 0 the country goes away.</param>
    /// <param name="place">Comes to lie between the two pixels, unless the view follows something.</param>
    private void BringNearer(float part, Vector3 place, Vector2 first, Vector2 second)
    {
        Owner.Leave();
        var metresInALevel = (MaxZoomInfo.Distance - MinZoomInfo.Distance) / (MaxZoomLevel - MinZoomLevel);
        ModifyZoom(part * CurrentDistance / metresInALevel);
        if (_isFollowing || CameraBehaviour == CameraBehaviour.Freeze) return;

        Object.Position = SupposedPosition = ClampToBounds(Object.Position + place - (GroundUnder(first) + GroundUnder(second)) / 2);
    }

    /// <summary>Held arrow keys keep up a slide, so the view comes to rest as softly as after a drag.</summary>
    /// <returns>The metres of this frame, if one is held.</returns>
    private float PushWithKeys()
    {
        var push = new Vector2(Held(KeyboardKey.Right) - Held(KeyboardKey.Left), Held(KeyboardKey.Up) - Held(KeyboardKey.Down));
        if (push == Vector2.Zero || DisableDragging || Selection.Current?.Get<ITextInput>() is not null) return 0;

        Owner.Leave();
        var middle = Screen.Size / 2;
        var way = GroundUnder(middle + push.Normalized * (Screen.Size.Y * KeySpeed * Clock.UnscaledDelta)) - GroundUnder(middle);
        (_slideDirection, _slideVelocity, CurrentMoveType) = (way.Normalized, GetSlideAfter(way), MoveType.Drag);
        return way.Length;

        static int Held(KeyboardKey key) => Keyboard.IsHeld(key) || Keyboard.IsPressed(key) ? 1 : 0;
    }
}
