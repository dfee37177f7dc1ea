/*
 * Watches the screen and refits the registered elements whenever its safe area, orientation or
 * size changes. OnStart collects the elements of the stage, inactive ones too; after that OnFrame
 * compares the screen with the values of the last frame, raises the matching static events and
 * then calls UpdateChildSizes. Elements that appear later are fitted only once they are in the
 * list, for example after another FindAllElements.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;

namespace Client.Interface.Controls.Fitting;

/// <summary>Keeps the interface where all of it can be seen and reached. In a window that is everywhere.</summary>
public sealed class SafeAreaManager : SceneSingleton<SafeAreaManager>
{
    public List<SafeAreaElement> Elements = [];

    private ScreenOrientation _lastOrientation;
    private Vector2 _lastResolution;
    private Rect _lastSafeAreaRect;

    /// <summary>
    /// The events are static and so outlive a scene's manager; a reload drops whatever handlers are
    /// still bound.
    /// </summary>
    static SafeAreaManager() =>
        Statics.AtReload(static () => (SafeAreaChangedEvent, OrientationChangedEvent, ResolutionChangedEvent) = (null, null, null));

    public static event Action<Rect>? SafeAreaChangedEvent;
    public static event Action<ScreenOrientation>? OrientationChangedEvent;
    public static event Action<Vector2>? ResolutionChangedEvent;

    public UiCanvas Canvas => field ??= Object.GetAbove<UiCanvas>()!;

    public static bool SafeAreaOn => true;
    /// <summary>
    /// A square screen counts as landscape. Unknown is never returned, so the first frame always
    /// differs from the unset _lastOrientation.
    /// </summary>
    public static ScreenOrientation Orientation => Screen.Size.X < Screen.Size.Y ? ScreenOrientation.Portrait : ScreenOrientation.LandscapeLeft;

    /// <summary>In pixels.</summary>
    public static Rect SafeAreaRect
    {
        get
        {
            var area = Screen.SafeArea;
            // Only the far edges are clamped: on a screen 1920 wide, an area that reaches to 1930
            // ends at 1920.
            return Rect.FromEdges(area.X, area.Y, MathF.Min(area.XMax, Screen.Size.X), MathF.Min(area.YMax, Screen.Size.Y));
        }
    }

    [Screen(ScreenOrder.Hud)]
    public static SafeAreaManager Create(Spot parent) => Part.Add<SafeAreaManager>(parent, "safe area");

    public void FindAllElements() => Elements = [.. Stage.FindAll<SafeAreaElement>(evenInactive: true)];

    /// <summary>The next frame fits everything anew.</summary>
    public void ResetSafeArea() => (_lastResolution, _lastSafeAreaRect) = (default, default);

    public void UpdateChildSizes()
    {
        for (var i = 0; i < Elements.Count; i++)
        {
            // A dead element is logged and skipped, so the rest are still fitted. It stays in the
            // list until FindAllElements builds a new one.
            if (Elements[i].IsAlive()) Elements[i].UpdateSize(this, SafeAreaRect);
            else Logger.LogError($"SafeAreaManager: elements had a null element at {i}, check array!");
        }
    }

    protected override void OnStart() => FindAllElements();

    protected override void OnFrame()
    {
        var isNew = (Area: SafeAreaRect != _lastSafeAreaRect, Orientation: Orientation != _lastOrientation, Size: Screen.Size != _lastResolution);
        (_lastSafeAreaRect, _lastOrientation, _lastResolution) = (SafeAreaRect, Orientation, Screen.Size);
        if (isNew.Area) SafeAreaChangedEvent?.Invoke(SafeAreaRect);
        if (isNew.Orientation) OrientationChangedEvent?.Invoke(Orientation);
        if (isNew.Size)
        {
            // the canvas has its new size only in the next frame
            _lastSafeAreaRect = default;
            ResolutionChangedEvent?.Invoke(Screen.Size);
        }
        if (isNew.Area || isNew.Orientation || isNew.Size) UpdateChildSizes();
    }
}
