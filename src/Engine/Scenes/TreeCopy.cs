using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine.Storage;

namespace Engine.Scenes;

/// <summary>
/// Copies a tree of scene objects with what its author has set. References that point into the tree point into the copy,
/// assets and everything outside are shared, and what the running game has added is left behind.
/// </summary>
internal sealed class TreeCopy
{
    // stands for "the author can't have set this": the copy keeps what its constructor gave it
    private static readonly object NotAuthored = new();

    private readonly List<(Component From, Component To)> _components = [];
    private readonly List<SceneObject> _objects = [];
    private Dictionary<object, object>? _records;

    /// <summary>The copy of a tree, and that of one of its components if one is named. It belongs nowhere yet, so nothing in it lives.</summary>
    public static SceneObject Make(SceneObject source, Component? wanted, out Component? found)
    {
        var copy = new TreeCopy();
        try
        {
            var root = copy.Plant(source, null);
            foreach (var (from, to) in copy._components) copy.Fill(from, to);
            found = wanted?.Twin;
            return root;
        }
        finally
        {
            foreach (var thing in copy._objects) thing.Twin = null;
            foreach (var (from, _) in copy._components) from.Twin = null;
        }
    }

    private SceneObject Plant(SceneObject source, SceneObject? parent)
    {
        var copy = source.Twin = SceneObject.Blank(source, parent);
        _objects.Add(source);
        foreach (var component in source.Components)
        {
            var twin = component.Twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            copy.Add(twin);
            _components.Add((component, twin));
        }
        foreach (var child in source.Children) Plant(child, copy);
        return copy;
    }

    private void Fill(object from, object to)
    {
        foreach (var member in AuthoredMembers.Of(from.GetType()))
        {
            var value = member.Field.GetValue(from);
            if (value is SignalBase signal)
            {
                (member.Field.GetValue(to) as SignalBase)?.TakeBound(signal, Lead);
                continue;
            }
            if (!member.IsPlain) value = CopyOf(value);
            if (value != NotAuthored) member.Field.SetValue(to, value);
        }
    }

    private object? CopyOf(object? value)
    {
        switch (value)
        {
            case null or string or IAsset: return value;
            case SceneObject thing: return thing.IsDestroyed ? null : thing.Twin ?? thing;
            case Component component: return component.IsDestroyed ? null : component.Twin ?? component;
        }
        var type = value.GetType();
        if (AuthoredMembers.IsPlain(type)) return value;
        if (_records is not null && _records.TryGetValue(value, out var known)) return known;

        if (value is Array array) return CopyItems(array, Array.CreateInstance(type.GetElementType()!, array.Length));
        if (AuthoredMembers.IsList(type)) return CopyItems((IList)value, (IList)Activator.CreateInstance(type)!);
        if (type.IsValueType) return CopyFields(value, RuntimeHelpers.GetUninitializedObject(type), strict: true);
        if (!AuthoredMembers.IsRecord(type)) return NotAuthored;

        var record = Activator.CreateInstance(type, nonPublic: true)!;
        Remember(value, record);
        (value as ICopyAware)?.BeforeCopy();
        Fill(value, record);
        (record as ICopyAware)?.AfterCopy();
        return record;
    }

    private IList CopyItems(IList from, IList to)
    {
        Remember(from, to);
        for (var i = 0; i < from.Count; i++)
        {
            var item = CopyOf(from[i]);
            if (item == NotAuthored) item = null;
            if (to.IsFixedSize) to[i] = item;
            else to.Add(item);
        }
        return to;
    }

    /// <param name="from">A value or a set of captured variables.</param>
    /// <param name="to">A fresh one of the same type.</param>
    /// <param name="strict">Leave out what no author can have set; else share it.</param>
    private object CopyFields(object from, object to, bool strict)
    {
        foreach (var field in AuthoredMembers.FieldsOf(from.GetType()))
        {
            var value = field.GetValue(from);
            var copy = IsCaptured(value) ? LeadVariables(value!) : CopyOf(value);
            field.SetValue(to, copy != NotAuthored ? copy : strict ? null : value);
        }
        return to;
    }

    /// <summary>A bound call that acts on the copy's own parts.</summary>
    private Delegate Lead(Delegate call)
    {
        var target = call.Target switch
        {
            Component component => component.Twin ?? component,
            SceneObject thing => thing.Twin ?? thing,
            { } variables when IsCaptured(variables) => LeadVariables(variables),
            var other => other,
        };
        return target == call.Target ? call : Delegate.CreateDelegate(call.GetType(), target, call.Method);
    }

    private object LeadVariables(object variables)
    {
        if (_records is not null && _records.TryGetValue(variables, out var known)) return known;
        var copy = RuntimeHelpers.GetUninitializedObject(variables.GetType());
        Remember(variables, copy);
        return CopyFields(variables, copy, strict: false);
    }

    /// <summary>The variables around a lambda expression, which the compiler keeps in a class of its own.</summary>
    private static bool IsCaptured(object? value) =>
        value?.GetType() is { IsClass: true, IsNested: true } type
            && type.IsDefined(typeof(CompilerGeneratedAttribute))
            && type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Length > 0;

    private void Remember(object original, object copy) => (_records ??= new(ReferenceEqualityComparer.Instance))[original] = copy;
}
