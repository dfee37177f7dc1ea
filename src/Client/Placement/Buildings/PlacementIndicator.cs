/*
 * Shows the state of the current Placeable and turns clicks and drags into positions for it. Begin
 * spawns the preview and starts the arrows. Input then goes through SetPosition to the
 * PlacementController, which evaluates the place and calls Refresh here, so the look follows from
 * the placeable's status and not from the pointer. End undoes what Begin and a drag have set up,
 * and the same indicator serves the next building.
 */
using Client.Cameras;
using Client.Country;
using Client.Hud.Prompts;
using Client.Tutorial;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Logs;
using Engine.Pictures;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Tweening;
using Simulation;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.Placement.Buildings;

/// <summary>The disc on which a building waits for its place. The player drags it over the map; it's green where the building may stand.</summary>
public sealed partial class PlacementIndicator : Component, IPointerClick, IDragBegin, IDrag, IDragEnd
{
    public MeshRenderer WidgetRenderer = null!;
    public SceneObject ArrowParent = null!;
    public Collider Grip = null!;
    public Material CircleOk = null!, CircleError = null!;
    public Sprite ArrowAllowed = null!, ArrowNotAllowed = null!;
    public Color CircleColorError;
    public Ease ArrowAnimationEase = Ease.OutQuad;

    /// <summary>Seconds, and parts of the disc's radius.</summary>
    public float ArrowAnimationDuration = 1, ArrowAnimationDistance = 0.2f;

    public float PunchScale = 1, PunchDuration = 0.05f;

    /// <summary>Carries the preview.</summary>
    public SceneObject IndicatorParent = null!;

    /// <summary>One for each sphere that a building keeps clear.</summary>
    public CircleRenderer[] RangeCircles = [];

    private WorldSprite[] _arrowRenderers = [];
    private Tween[] _arrowTweens = [];
    /// <summary>
    /// Made in Begin and kept until End, only switched on and off between, whereas _effectGos is
    /// destroyed and made anew at each Refresh.
    /// </summary>
    private SceneObject? _effectGo;
    private SceneObject[] _effectGos = [];
    private Tween? _posPunchTween;

    public bool IsDragging { get; private set; }

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    /// <summary>The indicator stays hidden until the building has been tried somewhere.</summary>
    public void Begin(Placeable placeable)
    {
        placeable.SpawnTemplate(IndicatorParent);
        _effectGo = placeable.SpawnEffect(IndicatorParent);
        // The first sphere gives the size and height stays at 1. A building without spheres keeps
        // the scale that the one before it left.
        if (placeable.PlacementData.Layers is [var outermost, ..]) ArrowParent.LocalScale = new(outermost.Radius, 1, outermost.Radius);
        SetupArrowTweens();
    }

    public void End(Placeable? placeable)
    {
        // Paused and not dropped, since SetupArrowTweens plays the same tweens again for the next
        // building.
        foreach (var tween in _arrowTweens) tween.Pause();
        placeable?.ClearTemplate();
        _effectGo?.Destroy();
        _effectGo = null;
        ClearEffects();
        // Without this, a placement that ends in the middle of a drag would leave the camera's own
        // dragging disabled.
        if (IsDragging) SetDragging(false);
        Hide();
    }

    public void SetPosition(Vector3 position, bool isDrag)
    {
        if (PlacementController.Current is not { Placeable: not null } controller) return;

        // True means only that a place was found. It may still be red, for a collision say, and
        // the disc punches all the same.
        var isMoved = controller.EvaluatePosition(position with { Y = 0 }, out _);
        // A drag calls this for each movement, so the punch, the prompt and the error sound are
        // kept for clicks.
        if (isDrag) return;

        if (isMoved) Punch();
        else AskForRoad(position);
    }

    public void Refresh(Placeable placeable)
    {
        Object.SetActive(placeable.Status != PlacementStatus.None);
        // Leaves before Position is read, which has no value until a building has been tried
        // somewhere.
        if (placeable.Status == PlacementStatus.None) return;

        // nothing is wrong with the place where it stands
        var isOk = placeable.Status is PlacementStatus.Allowed or PlacementStatus.NotMoved;
        WidgetRenderer.Material = isOk ? CircleOk : CircleError;
        foreach (var arrow in _arrowRenderers) arrow.Sprite = isOk ? ArrowAllowed : ArrowNotAllowed;
        ShowRanges(placeable);
        (Object.Position, Object.Rotation) = (placeable.Position!.Value, placeable.Rotation);

        // The old effects go first, because UpdateEffect returns a new set and the array holds
        // just one. At a refused place it stays empty.
        ClearEffects();
        _effectGo?.SetActive(isOk);
        if (isOk) _effectGos = placeable.UpdateEffect(Object);
        placeable.UpdatePosition();
        // Comes after UpdateEffect, so that renderers it has just put below this object are
        // included.
        foreach (var renderer in Object.GetBelow<Renderer>()) renderer.Values.Set(Shading.GrayoutSwitch, 0);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.IsBuilding() && BuildSite.GroundUnder(e.Position) is { } ground) SetPosition(ground, isDrag: false);
    }

    public void OnDragBegin(PointerEvent e)
    {
        // IsDragging stays false for a drag that is handed on, so OnDrag ignores its later events.
        if (e.IsBuilding()) SetDragging(true);
        else BuildSite.HandToGround(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (IsDragging && BuildSite.GroundUnder(e.Position) is { } ground) SetPosition(ground, isDrag: true);
    }

    public void OnDragEnd(PointerEvent e) => SetDragging(false);

    /// <summary>The guided start knows the place, and waits for a click on the ground.</summary>
    protected override void OnFrame()
    {
        // With the grip off, the disc can't be dragged, and the arrows that invite to it vanish
        // too. Asked each frame, as the guided start may begin or end during a placement.
        Grip.Enabled = !TutorialTrigger.IsActive;
        foreach (var arrow in _arrowRenderers) arrow.Object.SetActive(Grip.Enabled);
    }

    private static void AskForRoad(Vector3 position)
    {
        UIPromptManager.PromptWorld(position, $"<color=red>{Texts.Translate("General/BUILD_INFO_TAP_ON_ROAD")}</color>");
        Presenters.Sounds.Play(UIAudioTypes.Error);
    }

    private void SetDragging(bool isDragging)
    {
        IsDragging = isDragging;
        CameraScript.Current?.DisableDragging = isDragging;
    }

    /// <summary>Only the spheres that hit something show.</summary>
    private void ShowRanges(Placeable placeable)
    {
        var spheres = placeable.PlacementData.Layers;
        if (RangeCircles.Length < spheres.Count) Log.Warning("Not enough ranges setup for collision visualization!", this);

        // Circles and spheres share their index: with two spheres and CollidingIndeces holding 1,
        // only the second circle shows. An index may be listed twice, which Contains doesn't mind.
        // A circle beyond the last sphere is never listed and stays hidden.
        foreach (var (index, circle) in RangeCircles.Index())
        {
            if (index < spheres.Count) (circle.Radius, circle.Color) = (spheres[index].Radius, CircleColorError);
            circle.Object.SetActive(placeable.CollidingIndeces.Contains(index));
        }
    }

    private void ClearEffects()
    {
        foreach (var effect in _effectGos) effect.Destroy();
        _effectGos = [];
    }

    private void Punch()
    {
        // Completing the running punch first puts the scale back to one. A second punch would
        // otherwise start from a half-stretched preview.
        _posPunchTween?.Complete();
        _posPunchTween = IndicatorParent.PunchScale(Vector3.One * PunchScale, PunchDuration).OnComplete(() => IndicatorParent.LocalScale = Vector3.One);
    }

    /// <summary>Each arrow bobs outwards and back.</summary>
    private void SetupArrowTweens()
    {
        foreach (var tween in _arrowTweens) tween.Play();
        // The tweens are built once. A second set would push the same arrows a second time, as the
        // moves are relative.
        if (_arrowTweens.Length > 0) return;

        _arrowRenderers = [.. ArrowParent.GetBelow<WorldSprite>(evenInactive: true)];
        // The direction is the arrow's own offset from the middle, flattened so that it doesn't
        // climb. With the distance of 0.1 that Create sets, an arrow at 1.25 goes to 1.35 and
        // back, over and over until End pauses it. Unscaled time keeps it moving when game time is
        // slowed or stopped.
        _arrowTweens = Array.ConvertAll(_arrowRenderers, arrow => arrow.Object
            .LocalMoveTo((arrow.Object.LocalPosition with { Y = 0 }).Normalized * ArrowAnimationDistance, ArrowAnimationDuration)
            .SetRelative().SetEase(ArrowAnimationEase).SetLoops(-1, Looping.ToAndFro).SetUnscaled());
    }
}
