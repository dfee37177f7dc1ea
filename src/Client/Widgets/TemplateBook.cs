using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Knows the templates of all screens.</summary>
public static class TemplateBook
{
    /// <summary>Makes everything that is marked with <see cref="TemplateAttribute"/> known to the engine. Once, at the start.</summary>
    public static void Register()
    {
        foreach (var (method, mark) in Marks.Find<TemplateAttribute>()) Templates.Register(mark.Name, method.CreateDelegate<Func<SceneObject>>());
    }

    /// <summary>Each anew, and known to nobody.</summary>
    internal static IEnumerable<SceneObject> BuildAll() =>
        Marks.Find<TemplateAttribute>().Select(template => Templates.Build(template.Method.CreateDelegate<Func<SceneObject>>()));
}
