using Engine.Running;

namespace Engine.Scenes;

/// <summary>A named place in a tree that carries components.</summary>
public sealed partial class SceneObject : IMortal
{
    private readonly LiveList<SceneObject> _children = new();
    private readonly LiveList<Component> _components = new();

    /// <summary>Without a parent it becomes a root of the active scene.</summary>
    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        Settle(parent);
    }

    private SceneObject(SceneObject source)
    {
        (Name, Tag, Layer, ActiveSelf) = (source.Name, source.Tag, source.Layer, source.ActiveSelf);
        (LocalPosition, LocalRotation, LocalScale) = (source.LocalPosition, source.LocalRotation, source.LocalScale);
    }

    public string Name
    {
        get;
        set
        {
            if (!IsDestroyed) (field, HasStockName) = (value, false);
        }
    }

    /// <summary>Its name only tells what kind of thing it is; <see cref="FieldNames"/> may give it a better one.</summary>
    public bool HasStockName { get; set; }

    public string Tag { get; set => field = IsDestroyed ? field : value; } = "";

    /// <summary>0 to 31: what cameras and rays can leave out.</summary>
    public int Layer { get; set => field = IsDestroyed ? field : value; }

    public SceneObject? Parent { get; private set; }
    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>A template belongs to none.</summary>
    public Scene? Scene { get => Parent is null ? field : Parent.Scene; private set; }

    public LiveList<SceneObject> Children => _children;
    public LiveList<Component> Components => _components;
    public bool IsDestroyed { get; internal set; }

    public bool ActiveSelf { get; private set; } = true;

    /// <summary>The object and everything above it is active, and none of it is a mere template.</summary>
    public bool ActiveInHierarchy { get; internal set; }

    internal bool IsSurvivor { get; private set; }

    /// <summary>Its farewell has begun: nothing can wake it any more.</summary>
    internal bool IsDying { get; set; }

    /// <summary>While a tree is copied: what became of this object.</summary>
    internal SceneObject? Twin { get; set; }

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (IsDying || Siblings is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Placement?.TreeChanged();
        }
    }

    private LiveList<SceneObject>? Siblings => Parent is null ? Scene?.Roots : Parent._children;

    /// <summary>Last among its siblings, so drawn over them.</summary>
    public void ToFront() => SiblingIndex = int.MaxValue;

    /// <param name="parent">Without one the object becomes a root.</param>
    /// <param name="keepWorld">Keep the place in the world, or the local values.</param>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (IsDying || parent is { IsDying: true }) return;
        if (parent == Parent) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new ArgumentException($"{this} can't lie below itself");

        var (position, rotation, scale) = (Position, Rotation, Scale);
        var scene = Scene;
        Detach();
        Attach(parent, scene);
        if (keepWorld) (Scale, Rotation, Position) = (scale, rotation, position);
        Lifecycle.Refresh(this);
    }

    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDying) return;
        ActiveSelf = active;
        Placement?.TreeChanged();
        Lifecycle.Refresh(this);
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        if (component.Object is not null) throw new ArgumentException($"{component} already belongs to an object");
        component.Object = this;
        if (IsDying) component.IsDying = component.IsDestroyed = true;
        if (IsDying) return component;
        _components.Add(component);
        if (component is IPlacement placement) PlaceBy(placement);
        Lifecycle.Added(component);
        return component;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>
    /// A copy of the whole tree with what its author has set, at the root or below a parent. It wakes inside this call,
    /// with all its references in place. The source may be a template or live itself.
    /// </summary>
    /// <param name="parent">Without one the copy becomes a root of the active scene.</param>
    /// <param name="keepWorld">Put it where the source is in the world, instead of with the same local values.</param>
    public SceneObject Copy(SceneObject? parent = null, bool keepWorld = false) => Copy(null, out _, parent, keepWorld);

    /// <summary>A copy that is in its place in the world before it wakes.</summary>
    public SceneObject Copy(Vector3 position, Quaternion rotation, SceneObject? parent = null)
    {
        var copy = TreeCopy.Make(this, null, out _);
        copy.Settle(parent, () => (copy.Position, copy.Rotation) = (position, rotation));
        return copy;
    }

    /// <summary>When its scene is unloaded it stays, with everything above and below it.</summary>
    public void Survive() => Root.IsSurvivor = true;

    /// <summary>Takes effect at once: it leaves its parent and all searches, and every reference to it reads as none.</summary>
    public void Destroy() => Lifecycle.Destroy(this);

    /// <summary>After some scaled seconds.</summary>
    public void Destroy(float seconds) => _ = new Repeating(this, Destroy, seconds, 0);

    public void DestroyChildren()
    {
        foreach (var child in _children) child.Destroy();
    }

    public override string ToString() => Name;

    internal void Forget(Component component)
    {
        _components.Remove(component);
        if (component == Placement) PlaceBy(null);
    }

    internal void MoveTo(Scene scene)
    {
        if (scene == Scene) return;
        Detach();
        Attach(null, scene);
    }

    /// <summary>Leaves the list it stands in, yet remembers where it was.</summary>
    internal void Detach()
    {
        Siblings?.Remove(this);
        Placement?.TreeChanged();
    }

    /// <summary>Makes an empty object for a copy: the same place below another parent. Without one it belongs nowhere yet.</summary>
    internal static SceneObject Blank(SceneObject source, SceneObject? parent)
    {
        var blank = new SceneObject(source);
        if (parent is not null) blank.Attach(parent, null);
        return blank;
    }

    /// <summary>Copies the tree and finds the copy of one of its components.</summary>
    internal SceneObject Copy(Component? wanted, out Component? found, SceneObject? parent, bool keepWorld)
    {
        var copy = TreeCopy.Make(this, wanted, out found);
        copy.Settle(parent, keepWorld ? () => (copy.Scale, copy.Rotation, copy.Position) = (Scale, Rotation, Position) : null);
        return copy;
    }

    /// <summary>Takes its first place, and wakes there.</summary>
    private void Settle(SceneObject? parent, Action? place = null)
    {
        if (parent is { IsDying: true })
        {
            // nothing grows below a destroyed object, and it must not turn up at the root instead
            Destroy();
            return;
        }
        Attach(parent, Construction.SceneForRoots);
        place?.Invoke();
        Lifecycle.Refresh(this);
    }

    private void Attach(SceneObject? parent, Scene? scene)
    {
        Parent = parent;
        Scene = parent is null ? scene : null;
        Siblings?.Add(this);
        Placement?.TreeChanged();
        Moved();
    }
}
