using System.Reflection;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Knows the templates of all screens.</summary>
public static class TemplateBook
{
    /// <summary>Makes everything that is marked with <see cref="TemplateAttribute"/> known to the engine. Once, at the start.</summary>
    public static void Register()
    {
        foreach (var type in typeof(TemplateBook).Assembly.GetTypes())
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.GetCustomAttribute<TemplateAttribute>() is { } template) Templates.Register(template.Name, method.CreateDelegate<Func<SceneObject>>());
    }
}
