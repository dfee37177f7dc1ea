using Engine.Logs;
using Engine.Running;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>
/// Brings the sizes and places of everything on canvases to rest, once a frame before drawing. Stamps tell whether anything
/// that matters has changed since; while nothing has, a frame costs nothing here.
/// </summary>
public static class UiLayout
{
    // a handler of a new size may change sizes again; two that never agree must not hang the frame
    private const int MostTurns = 10;

    private static readonly List<Label> Renewed = [];
    private static long _settled = -1;
    private static bool _isPlacing;

    /// <summary>Changes with everything that wishes and groups depend on.</summary>
    internal static long ContentStamp { get; private set; }

    /// <summary>Changes with widths as well, which decide the height of texts.</summary>
    internal static long WidthStamp { get; private set; }

    private static long SizeStamp { get; set; }

    /// <summary>Lays out a branch at once, for code that needs the result in the same call.</summary>
    public static void Rebuild(UiRect root)
    {
        Arrange(root.Object);
        AnnounceSizes(root.Object);
        Arrange(root.Object);
    }

    /// <summary>Tells that something changed on which a component's wish for size depends.</summary>
    public static void ContentChanged()
    {
        ContentStamp++;
        WidthStamp++;
        SizeStamp++;
    }

    /// <summary>Joins the frame loop, unless it has already.</summary>
    internal static void Attend()
    {
        GameLoop.Layout -= Settle;
        GameLoop.Layout += Settle;
    }

    internal static void SizeChanged()
    {
        SizeStamp++;
        WidthStamp++;
        // what a group does to its children changes nothing that groups depend on
        if (!_isPlacing) ContentStamp++;
    }

    /// <summary>A text is another one, and somebody wants to hear of it before it's drawn.</summary>
    internal static void Announce(Label label) => Renewed.Add(label);

    internal static void Settle()
    {
        UiCanvas.FitAll();
        for (var turn = 0; turn < MostTurns && (_settled != SizeStamp || Renewed.Count > 0); turn++)
        {
            _settled = SizeStamp;
            foreach (var canvas in UiCanvas.Roots) Arrange(canvas.Object);
            foreach (var canvas in UiCanvas.Roots) AnnounceSizes(canvas.Object);
            AnnounceTexts();
        }
    }

    private static void Arrange(SceneObject root)
    {
        _isPlacing = true;
        try
        {
            Arrange(root, Axis.Horizontal);
            Arrange(root, Axis.Vertical);
        }
        finally { _isPlacing = false; }
    }

    private static void Arrange(SceneObject at, Axis axis)
    {
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is FitToContent { Enabled: true } fitter) fitter.Settle(axis);
        for (var i = 0; i < components.Count; i++)
            if (components[i] is LayoutGroup { Enabled: true } group) group.Settle(axis);

        var children = at.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf) Arrange(children[i], axis);
    }

    private static void AnnounceSizes(SceneObject at)
    {
        if (at.Placement is UiRect rect && rect.TakeResize())
            foreach (var component in at.Components) Announce(component);

        var children = at.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf) AnnounceSizes(children[i]);
    }

    private static void Announce(Component component)
    {
        if (!component.IsActiveAndEnabled) return;
        try { component.OnResized(); }
        catch (Exception e) { Log.Exception(e, component); }
    }

    private static void AnnounceTexts()
    {
        // listeners may change other texts
        var labels = Renewed.ToArray();
        Renewed.Clear();
        foreach (var label in labels)
            if (label.IsActiveAndEnabled) label.BeforeDrawing.Raise();
    }
}
