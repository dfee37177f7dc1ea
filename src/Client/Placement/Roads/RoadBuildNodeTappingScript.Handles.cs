using Client.Cameras;
using Client.Tutorial;
using Client.Widgets;
using Engine.Cameras;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Placement.Roads;

// The handles on the knots. They lie on a canvas among the icons of the map, so that no house hides them.
public sealed partial class RoadBuildNodeTappingScript
{
    /// <summary>Here a bend would cost more than the player has.</summary>
    private const string StraightRoadsModule = "Module2Short";

    public UiCanvas HandleCanvas = null!;
    public RoadBuildTool ToolTemplate = null!;

    /// <summary>The tools by the index of their knots; those beyond the last knot are hidden.</summary>
    public List<RoadBuildTool> Tools { get; } = [];

    private RoadBuildTool? DraggedTool => Tools.Find(static handle => handle.IsDragging);

    public static RoadBuildNodeTappingScript Create(SceneObject root)
    {
        var handles = new SceneObject("handles", root) { Layer = Layers.Ui };
        handles.Add<UiRect>().SizeDelta = Vector2.One;
        handles.Add<HitReceiver>();
        var tool = root.Add(new RoadBuildNodeTappingScript
        {
            Builder = RoadBuilder.Create(root),
            HandleCanvas = handles.Add(new UiCanvas { IsWorld = true, Order = 100 }),
            AllowedColorKeyValue = new() { Color = new Color32(0x12, 0xB8, 0x5C) }, // the keys' green is lost on grass
            WarningColorKeyValue = new() { Color = Palette.Of(Tone.Orange) },
            ForbiddenColorKeyValue = new() { Color = Palette.Of(Tone.Red) },
        });
        tool.ToolTemplate = RoadBuildTool.Create(tool.HandleCanvas, tool).Hidden();
        return tool;
    }

    /// <summary>The rules place the helpers beside the ends.</summary>
    private bool IsMovable(int index) =>
        index != 1 && index != LastKnot - 1
        && !(index == MiddleKnot && index != LastKnot && TutorialTrigger.IsActive && TutorialTrigger.CurrentModuleInfo?.Name == StraightRoadsModule);

    private void UpdateTools()
    {
        var knots = Draft?.Spline.Knots ?? [];
        while (Tools.Count < knots.Count) Tools.Add(ToolTemplate.Copy(HandleCanvas.Object));

        // the road has gained or lost knots under the pointer, which keeps its handle
        if (Draft is { MoveIndex: >= 0 and var moved } && DraggedTool is { KnotIndex: var held })
            (Tools[held], Tools[moved]) = (Tools[moved], Tools[held]);

        // After the first click both ends lie in one place, and one handle is enough: the one that can be dragged.
        int? only = !IsAwaitingEnd ? null : TutorialTrigger.IsActive ? 0 : LastKnot;
        foreach (var (index, handle) in Tools.Index())
        {
            if (index >= knots.Count || index != (only ?? index))
            {
                handle.Hide();
                continue;
            }

            var end = GetEnd(index);
            (handle.KnotIndex, handle.IsVital, handle.IsMovable) = (index, end is not null, IsMovable(index));
            handle.SetState(!IsAllowed && !IsAwaitingEnd ? RoadBuildTool.ToolState.Error
                : end?.Target is null ? RoadBuildTool.ToolState.None
                : RoadBuildTool.ToolState.Snapped);
            handle.Object.Position = knots[only is null ? index : 0];
            handle.Show();
        }
    }

    private void FaceHandles()
    {
        if (HandleCanvas.Camera is not { } camera) return;

        foreach (var handle in Tools) Billboard.Face(handle.Object, camera);
    }
}
