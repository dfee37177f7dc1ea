using Engine.Scenes;

namespace QELLib.Helpers;

/// <summary>Fills lists on screens from one row that serves as the template of all others, and uses rows that are there again. Finds what is near.</summary>
public static class SceneObjectHelper
{
    /// <summary>The row of a place. The template itself is the first. Ask for them in their order.</summary>
    /// <param name="objects">The rows so far.</param>
    /// <param name="template">A row of the screen.</param>
    /// <param name="index">The index of the data to show.</param>
    /// <param name="modified">Whether the row is new in the list.</param>
    public static T CreateOrGetObject<T>(List<T> objects, T template, int index, ref bool modified) where T : Component
    {
        modified = index >= objects.Count;
        if (!modified) return objects[index];

        var row = index == 0 ? template : template.Copy(template.Object.Parent);
        objects.Add(row);
        return row;
    }

    /// <summary>The same below another parent. All rows are copies here, so keep the template hidden.</summary>
    public static T CreateOrGetObject<T>(List<T> objects, T template, SceneObject parent, int index) where T : Component
    {
        if (index < objects.Count) return objects[index];

        var row = template.Copy(parent);
        objects.Add(row);
        return row;
    }

    /// <summary>The active rows beside the template.</summary>
    public static List<T> GetExisting<T>(List<T> objects, T template) where T : Component => template.Object.Parent?.GetBelow<T>() ?? [];

    /// <summary>Finds the nearest component of a type; the first found wins ties.</summary>
    public static T? FindClosest<T>(Vector3 position) where T : Component =>
        Stage.FindAll<T>().MinBy(found => (found.Object.Position - position).LengthSquared);
}
