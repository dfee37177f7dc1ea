using System.Runtime.CompilerServices;
using Engine.Logs;
using Engine.Scenes;

namespace QELLib.Pooling;

/// <summary>
/// Keeps copies of a template asleep, so that things which come and go often are not made anew each time. There is one for each
/// template; callers take with <see cref="GetObject"/> and give back with <see cref="ReleaseObject"/>.
/// </summary>
public sealed class FPool : Component
{
    private const string NameEnding = " Pool";

    // Which pool made an object. Forgotten with the object.
    private static readonly ConditionalWeakTable<SceneObject, FPool> TemplateLink = [];
    private static readonly Dictionary<FPool, List<SceneObject>> ObjectTrackList = [];
    private static readonly Dictionary<SceneObject, FPool> Pools = [];

    /// <summary>How many wait at once after filling.</summary>
    public int PoolSize = 5;

    /// <summary>Whether objects that come back are destroyed when enough wait already.</summary>
    public bool DestroyExcess;

    /// <summary>Whether an empty pool fills itself before it gives.</summary>
    public bool AutoFill = true;

    /// <summary>Whether a pool that stayed empty makes single objects.</summary>
    public bool AutoCreate = true;

    /// <summary>Where objects wait.</summary>
    [Optional] public SceneObject? Parent;

    [Authored, Optional] private SceneObject? _pooledTemplate;

    private readonly Stack<SceneObject> _pool = new();
    private bool _isCreated;

    /// <summary>Gets an object that was taken and returns the one to hand out.</summary>
    public delegate SceneObject FactoryFunction(SceneObject taken);

    /// <summary>Another template empties the pool and fills it anew.</summary>
    public SceneObject? PooledTemplate
    {
        get => _pooledTemplate;
        set
        {
            if (_isCreated && value is not null) SetTemplate(value);
            else _pooledTemplate = value;
        }
    }

    /// <summary>Prepares each object when it is taken.</summary>
    [NotAuthored] public FactoryFunction? ObjectFactory { get; private set; }

    /// <summary>How many objects wait.</summary>
    public int IdleCount => _pool.Count;

    /// <param name="template">The original of the object.</param>
    /// <param name="trackObject">Whether <see cref="ReleaseTrackedObjects"/> takes it back, too.</param>
    /// <returns>An active root object; none when the pool may not make more.</returns>
    public static SceneObject? GetObject(SceneObject? template, bool trackObject)
    {
        if (!template.IsAlive())
        {
            Log.Error("The template was null while trying to get an object from the pool!");
            return null;
        }

        var pool = GetPool(template);
        var taken = pool.InternalGetObject(template);
        if (trackObject && taken is not null) ObjectTrackList.AddValueToListForKey(pool, taken);
        return taken;
    }

    public static void ReleaseObject(SceneObject? obj)
    {
        if (!obj.IsAlive())
        {
            Log.Error("Trying to release a null object to the pool.");
            return;
        }
        if (GetPoolForObject(obj) is not { } pool)
        {
            Log.Warning($"Cannot release {obj.Name}. It is not pooled. Did you create the object without pooling?");
            obj.Destroy();
            return;
        }

        // given back twice, it must not be handed out twice
        if (obj.Parent is not null && obj.Parent == pool.Parent) return;
        if (ObjectTrackList.TryGetValue(pool, out var tracked)) tracked.Remove(obj);
        pool.InternalReleaseObject(obj);
    }

    public static void ReleaseTrackedObjects()
    {
        foreach (var tracked in ObjectTrackList.Values.ToArray())
        {
            foreach (var obj in tracked.ToArray())
                if (obj.IsAlive()) ReleaseObject(obj);
            tracked.Clear();
        }
    }

    public static FPool GetPool(SceneObject template)
    {
        if (Pools.TryGetValue(template, out var known) && known.IsAlive()) return known;
        return Pools[template] = FindPool(template) ?? CreatePool(template);
    }

    /// <summary>The one that the scene holds for this template.</summary>
    public static FPool? FindPool(SceneObject template)
    {
        var pool = Stage.Find(template.Name + NameEnding)?.Get<FPool>();
        // another template may have the same name
        return pool?.PooledTemplate == template ? pool : null;
    }

    public static FPool CreatePool(SceneObject template)
    {
        var pool = new SceneObject(template.Name + NameEnding).Add<FPool>();
        pool.SetTemplate(template);
        return pool;
    }

    public static FPool? GetPoolForObject(SceneObject? obj) => obj is not null && TemplateLink.TryGetValue(obj, out var pool) ? pool : null;

    public static void SetFactory(SceneObject template, FactoryFunction? factory) => GetPool(template).InternalSetFactory(factory);

    protected override void OnCreated()
    {
        _isCreated = true;
        if (PooledTemplate.IsAlive()) SetTemplate(PooledTemplate);
    }

    protected override void OnStart() => CheckParent();

    protected override void OnDestroyed()
    {
        ObjectTrackList.Remove(this, out var tracked);
        foreach (var obj in _pool.Concat(tracked ?? [])) obj.Destroy();
        _pool.Clear();
        if (PooledTemplate is { } template && Pools.GetValueOrDefault(template) == this) Pools.Remove(template);

        // what comes back later finds no place here
        (PoolSize, DestroyExcess) = (0, true);
    }

    private void SetTemplate(SceneObject template)
    {
        while (_pool.TryPop(out var idle)) Discard(idle);
        if (PooledTemplate is { } before && Pools.GetValueOrDefault(before) == this) Pools.Remove(before);

        _pooledTemplate = template;
        Pools[template] = this;
        Populate();
    }

    private void InternalSetFactory(FactoryFunction? factory) => ObjectFactory = factory;

    private SceneObject? InternalGetObject(SceneObject template)
    {
        var taken = InternalGetObjectNoFactory(template);
        return taken is null || ObjectFactory is null ? taken : ObjectFactory(taken);
    }

    private SceneObject? InternalGetObjectNoFactory(SceneObject template)
    {
        while (true)
        {
            if (AutoFill && _pool.Count == 0) Populate();
            if (!_pool.TryPop(out var taken)) return AutoCreate ? CreateObject(template) : null;
            if (!taken.IsAlive()) continue; // somebody else has destroyed it

            taken.SetActive(true);
            taken.SetParent(null);
            return taken;
        }
    }

    private SceneObject CreateObject(SceneObject template)
    {
        var made = template.Copy();
        TemplateLink.Add(made, this);
        return made;
    }

    private void Populate()
    {
        if (!PooledTemplate.IsAlive()) return;
        CheckParent();
        while (_pool.Count < PoolSize)
        {
            var made = CreateObject(PooledTemplate);
            _pool.Push(made);
            made.SetParent(Parent);
            made.SetActive(false);
        }
    }

    private void InternalReleaseObject(SceneObject obj)
    {
        obj.SetActive(false);
        if (DestroyExcess && _pool.Count >= PoolSize)
        {
            Discard(obj);
            return;
        }
        CheckParent();
        obj.SetParent(Parent, keepWorld: false);
        _pool.Push(obj);
    }

    private static void Discard(SceneObject obj)
    {
        TemplateLink.Remove(obj);
        obj.Destroy();
    }

    /// <summary>One sleeping object holds all that wait, so that waking and moving the others never touches them.</summary>
    private void CheckParent()
    {
        if (Parent.IsAlive() && Parent != Object) return;
        Parent = new SceneObject("InactiveParentObjectOptimization", Object);
        Parent.SetActive(false);
    }
}
