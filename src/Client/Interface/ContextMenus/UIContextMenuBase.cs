using Client.Interface.Tooltips;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Interface.ContextMenus;

/// <summary>A plate with keys beside what they are about. It follows its target; its owner opens and closes it.</summary>
public class UIContextMenuBase : Component
{
    private const float KeyWidth = 220, KeyHeight = 46;

    /// <summary>The menu opens on the other side when that is towards the middle of its parent.</summary>
    public bool DynamicAnchoring;

    public UIPivot Pivot;
    public bool ClampToScreen;

    /// <summary>In pixels.</summary>
    public Vector2 Offset;

    /// <summary>The plate.</summary>
    public UiRect Content = null!;

    [NotAuthored] public UiRect? Target;

    static UIContextMenuBase() => Statics.AtReload(static () => IsIgnoreHideAndClear = false);

    /// <summary>The guided start holds the open menu.</summary>
    public static bool IsIgnoreHideAndClear { get; set; }

    public bool IsVisible { get; private set; }

    /// <summary>A closed menu of any kind. What is put into its <see cref="Content"/> stands in a column, and decides about its size.</summary>
    /// <param name="parent">As large as the screen.</param>
    /// <param name="menu">New.</param>
    /// <param name="side">The side of its target.</param>
    public static T Create<T>(Spot parent, T menu, UIPivot side) where T : UIContextMenuBase
    {
        var root = Part.Box(parent, "menu").Hidden();
        menu.Content = UIPointer.CreatePlate(root).Rect;
        (menu.Pivot, menu.DynamicAnchoring, menu.ClampToScreen) = (side, true, true);
        return root.Object.Add(menu);
    }

    /// <summary>Instead of what the key did for the target before.</summary>
    public static void ActionToButton(Button button, Action? action)
    {
        button.Clicked.Clear();
        if (action is not null) button.Clicked.Add(action);
    }

    /// <summary>Adds the next key from the top.</summary>
    public Key AddKey(Tone tone, Term text, string sign = "") => AsKey(Key.Create(Content, tone, text, sign));

    public virtual void Show()
    {
        Key.PassOverDoubleClick();
        if (IsVisible) return;
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ContextMenuOpen);
        Object.SetActive(true);
        IsVisible = true;
    }

    public virtual void Hide()
    {
        if (!IsVisible) return;
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ContextMenuClose);
        Object.SetActive(false);
        IsVisible = false;
    }

    public bool IsSameTarget(UiRect? rect) => Target == rect;

    public void UpdatePosition()
    {
        if (!Target.IsAlive()) return;

        var self = Get<UiRect>()!;
        // its size counts, and a key may have come or gone in this very frame
        UiLayout.Rebuild(self);
        var (parent, scale) = (self.Parent!, self.Canvas!.ScaleFactor);
        var middle = UIHelpers.GetRawPosition(Target, scale);
        var mirrorH = DynamicAnchoring && UIHelpers.MirrorHorizontal(Pivot, self, middle, parent.Width);
        var mirrorV = DynamicAnchoring && UIHelpers.MirrorVertical(Pivot, self, middle, parent.Height);
        var edge = UIHelpers.GetTargetPosition(Pivot, middle, Target, Offset, mirrorH, mirrorV, scale);
        Object.Position = edge + UIHelpers.GetTargetOffset(Pivot, self, mirrorH, mirrorV) * scale;
        if (ClampToScreen) self.LocalPosition = UIHelpers.ClampToParent(parent, self);
        Get<UIPointer>()?.UpdatePointer(Pivot, mirrorH, mirrorV, Content, edge);
    }

    /// <summary>Gives any key the size of a menu's.</summary>
    protected static T AsKey<T>(T key) where T : Component => key.Sized(KeyWidth, KeyHeight);

    protected override void OnAfterWorld() => UpdatePosition();
    protected override void OnDestroyed() => IsIgnoreHideAndClear = false;
}
