using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Placement.Roads;

/// <summary>The handle on a knot of the road that is being laid. A knot that the player can't move is a dot.</summary>
public sealed class RoadBuildTool : Component, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    public RoadBuildNodeTappingScript Tool = null!;
    public Marker Grip = null!;
    public Image Helper = null!;

    private PointerEvent? _drag;

    public enum ToolState { None, Snapped, Error }

    [NotAuthored] public int KnotIndex { get; set; } = -1;
    [NotAuthored] public bool IsMovable { get; set; }

    /// <summary>The tool is one of the ends.</summary>
    [NotAuthored] public bool IsVital { get; set; }

    public bool IsDragging => _drag is not null;

    public static RoadBuildTool Create(Spot canvas, RoadBuildNodeTappingScript tool)
    {
        var handle = Part.Box(canvas, "handle").Centered(52, 52);
        var helper = Part.Picture(handle, "disc").Centered(15, 15);
        var grip = Marker.Create(handle, Tone.Blue, "ArrowAll").Centered(52, 52);
        grip.Knob.TakesHits = true;
        return handle.Object.Add(new RoadBuildTool { Tool = tool, Grip = grip, Helper = helper });
    }

    public void SetState(ToolState state)
    {
        Grip.SetActive(IsMovable);
        Helper.SetActive(!IsMovable);
        var (tone, sign) = state switch
        {
            ToolState.Error => (Tone.Red, "CloseThick"),
            ToolState.Snapped => (Tone.Green, "CheckBold"),
            _ => (Tone.Blue, "ArrowAll"),
        };
        Grip.Show(tone, sign);
    }

    public void Show() => Object.SetActive(true);

    public void Hide()
    {
        _drag = null;
        Object.SetActive(false);
    }

    /// <summary>Keeps the click from the ground.</summary>
    public void OnPointerClick(PointerEvent e) { }

    public void OnDragBegin(PointerEvent e)
    {
        if (e.IsBuilding()) _drag = e;
        else BuildSite.HandToGround(e);
    }

    public void OnDrag(PointerEvent e) => Follow();

    /// <summary>The guided start ends a drag too, as soon as the road is good.</summary>
    public void OnDragEnd(PointerEvent e)
    {
        if (!IsDragging) return;

        EndDrag();
        Tool.SettleDragged(KnotIndex);
    }

    public void EndDrag() => _drag = null;

    /// <summary>The knot stays behind when the pointer goes over the strip or a counter, which lie at no distance.</summary>
    internal void Follow()
    {
        if (_drag is not { Hit.Distance: > 0 } drag || !IsMovable || IsVital && TutorialTrigger.IsActive) return;

        Tool.Follow(KnotIndex, drag.Position);
    }
}
