using System.Reflection;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Knows all that is marked with <see cref="ScreenAttribute"/>, and builds the interface's scene from it.</summary>
public static class ScreenBook
{
    private const int ScreensInAFrame = 12;

    private static readonly (MethodInfo Create, ScreenAttribute Mark)[] Screens =
    [
        .. Marks.Find<ScreenAttribute>()
            .OrderBy(screen => screen.Mark.Order).ThenBy(screen => screen.Mark.Rank).ThenBy(screen => NameOf(screen.Method), StringComparer.Ordinal),
    ];

    /// <summary>The parts of the scene. Each takes a frame, so that the loading screen stays alive.</summary>
    public static Action[] Parts => [Canvases.CreateAll, .. Screens.Chunk(ScreensInAFrame).Select(some => (Action)(() => Build(some)))];

    /// <summary>Names everything that the authors of the screens forgot; see <see cref="Templates.FindFaults()"/>.</summary>
    public static List<string> FindFaults() => [.. BuildAsTemplates().SelectMany(screen => Templates.FindFaults(screen.Name, screen))];

    /// <summary>Each screen by itself, and lifeless.</summary>
    internal static IEnumerable<SceneObject> BuildAsTemplates() => Screens.Select(screen => Templates.Build(() =>
    {
        var root = new SceneObject(NameOf(screen.Create));
        root.Add<UiRect>();
        Build(screen.Create, root);
        return root;
    }));

    private static void Build((MethodInfo Create, ScreenAttribute Mark)[] screens)
    {
        foreach (var (create, mark) in screens)
        {
            // one broken screen must not take the others with it
            try { Build(create, Canvases.For(mark.Order)); }
            catch (Exception e) { Logger.LogException(e, nameof(ScreenBook), "can't build", NameOf(create)); }
        }
    }

    private static void Build(MethodInfo create, SceneObject canvas)
    {
        var first = canvas.Children.Count;
        create.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [new Spot(canvas)], null);
        for (var i = first; i < canvas.Children.Count; i++) FieldNames.Give(canvas.Children[i]);
    }

    private static string NameOf(MethodInfo create) => $"{create.DeclaringType!.Name}.{create.Name}";
}
