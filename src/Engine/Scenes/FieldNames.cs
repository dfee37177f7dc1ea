using System.Collections;
using Engine.Interface;

namespace Engine.Scenes;

/// <summary>Names the objects of a tree after the fields that hold them, so that logs and scripts can tell one key from another.</summary>
public static class FieldNames
{
    /// <summary>Only stock names give way. Where several fields hold an object, that of the outermost component counts.</summary>
    public static void Give(SceneObject root)
    {
        foreach (var component in root.GetBelow<Component>(evenInactive: true)) NameMembers(component, "", component.Object);
    }

    private static void NameMembers(object holder, string holderName, SceneObject owner)
    {
        foreach (var member in AuthoredMembers.Of(holder.GetType()))
        {
            if (member.IsPlain || member.Field.GetValue(holder) is not { } value) continue;
            // a record's button is what the record stands for
            Name(value, holderName.Length == 0 ? member.Name : value is Button ? holderName : $"{holderName}.{member.Name}", owner);
        }
    }

    private static void Name(object value, string name, SceneObject owner)
    {
        if ((value as SceneObject ?? (value as Component)?.Object) is { } thing)
        {
            // a list finds its kinds of rows by their names
            if (thing.HasStockName && thing != owner && thing.Get<ListItem>() is null) thing.Name = name;
        }
        else if (value is IList list)
        {
            for (var i = 0; i < list.Count; i++)
                if (list[i] is { } item) Name(item, $"{name}[{i}]", owner);
        }
        else if (AuthoredMembers.IsRecord(value.GetType())) NameMembers(value, name, owner);
    }
}
