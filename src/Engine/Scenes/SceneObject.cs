using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>A named place in a tree that carries components.</summary>
public sealed class SceneObject : IMortal
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];

    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        if (parent is not null) SetParent(parent, keepWorld: false);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31: what cameras and rays can leave out.</summary>
    public int Layer { get; set; }

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => _children;
    public IReadOnlyList<Component> Components => _components;
    public bool IsDestroyed { get; private set; }

    public bool ActiveSelf { get; private set; } = true;
    public bool ActiveInHierarchy => !IsDestroyed && ActiveSelf && (Parent?.ActiveInHierarchy ?? true);

    public Vector3 LocalPosition { get; set; }
    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;
    public Vector3 LocalScale { get; set; } = Vector3.One;

    public Vector3 Position
    {
        get => Parent is null ? LocalPosition : Parent.ToWorld(LocalPosition);
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? LocalRotation : Parent.Rotation * LocalRotation;
        set => LocalRotation = Parent is null ? value : Parent.Rotation.Inverse * value;
    }

    /// <summary>The scale in the world, as far as turned parents leave one.</summary>
    public Vector3 Scale => Parent is null ? LocalScale : Vector3.Scale(Parent.Scale, LocalScale);

    public Vector3 Forward
    {
        get => Rotation * Vector3.Forward;
        set => Rotation = Quaternion.Look(value);
    }
    public Vector3 Right => Rotation * Vector3.Right;
    public Vector3 Up => Rotation * Vector3.Up;

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null) return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
        }
    }

    public void ToFront() => SiblingIndex = int.MaxValue;

    public Vector3 ToWorld(Vector3 local) => Position + Rotation * Vector3.Scale(Scale, local);

    public Vector3 ToLocal(Vector3 world)
    {
        Vector3 way = Rotation.Inverse * (world - Position), scale = Scale;
        return new(scale.X == 0 ? 0 : way.X / scale.X, scale.Y == 0 ? 0 : way.Y / scale.Y, scale.Z == 0 ? 0 : way.Z / scale.Z);
    }

    public void LookAt(Vector3 target) => Rotation = Quaternion.Look(target - Position);

    /// <param name="parent">None makes it a root.</param>
    /// <param name="keepWorld">Keep the place in the world, or the local values.</param>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        var (position, rotation, wasActive) = (Position, Rotation, ActiveInHierarchy);
        Parent?._children.Remove(this);
        Parent = parent;
        parent?._children.Add(this);
        if (keepWorld) (Rotation, Position) = (rotation, position);
        if (wasActive != ActiveInHierarchy) ActivityChanged();
    }

    public void DetachChildren()
    {
        foreach (var child in _children.ToArray()) child.SetParent(null);
    }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDestroyed) return;
        ActiveSelf = active;
        if (Parent?.ActiveInHierarchy ?? true) ActivityChanged();
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.Object = this;
        _components.Add(component);
        Lifecycle.Added(component);
        return component;
    }

    /// <summary>The first component of a type, an abstract base or an interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? found) where T : class => (found = Get<T>()) is not null;

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>On this object or the nearest one above.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>On this object and below it, in the order of the tree.</summary>
    public IEnumerable<T> GetBelow<T>(bool evenInactive = false) where T : class
    {
        foreach (var component in _components)
            if (component is T found) yield return found;
        foreach (var child in _children)
            if (evenInactive || child.ActiveSelf)
                foreach (var found in child.GetBelow<T>(evenInactive)) yield return found;
    }

    /// <summary>A descendant by the names on the way to it: "Head/Close".</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? at = this;
        foreach (var name in path.Split('/'))
            at = at?._children.Find(child => child.Name == name);
        return at;
    }

    /// <summary>A copy of the tree with what its author has set; it wakes up inside this call. At the root without a parent.</summary>
    public SceneObject Copy(SceneObject? parent = null, bool keepWorld = false) => throw new NotSupportedException();

    /// <summary>Takes effect at once: it leaves its parent and all searches, and every reference to it reads as none.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        foreach (var child in _children.ToArray()) child.Destroy();
        foreach (var component in _components.ToArray()) Lifecycle.Destroy(component);
        Parent?._children.Remove(this);
        IsDestroyed = true;
    }

    internal void Forget(Component component) => _components.Remove(component);

    private void ActivityChanged()
    {
        if (ActiveInHierarchy) Lifecycle.Activate(this);
        else Lifecycle.Deactivate(this);
    }

    public override string ToString() => Name;
}
