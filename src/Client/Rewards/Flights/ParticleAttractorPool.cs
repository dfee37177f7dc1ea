using System.Diagnostics.CodeAnalysis;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Rewards.Flights;

/// <summary>The icons of all flights in one layer. They are made when needed, up to a limit, and used again and again.</summary>
public sealed class ParticleAttractorPool : Component
{
    private const float IconSize = 60;

    /// <summary>The most that there are, idle and flying.</summary>
    public int PoolObjCount = 100;

    private readonly Queue<SceneObject> _activeObjects = [];
    private readonly Queue<SceneObject> _pooledObjects = [];

    public Queue<SceneObject> GetPooledQueue() => _pooledObjects;
    public int GetPooledObjCount() => _pooledObjects.Count;
    public SceneObject GetPooledObj() => _pooledObjects.Dequeue();
    public void AddObjToPooledQueue(SceneObject obj) => _pooledObjects.Enqueue(obj);

    public Queue<SceneObject> GetActiveQueue() => _activeObjects;
    public int GetActiveObjCount() => _activeObjects.Count;
    public SceneObject GetActiveObj() => _activeObjects.Dequeue();
    public void AddObjToActiveQueue(SceneObject obj) => _activeObjects.Enqueue(obj);

    /// <summary>Gives an object without size, which a new one that is still inactive may be.</summary>
    public bool TryCreateOrGetObj([NotNullWhen(true)] out SceneObject? obj)
    {
        obj = GetPooledObjCount() > 0 ? GetPooledObj() : GetActiveObjCount() < PoolObjCount ? CreateObj() : null;
        obj?.LocalScale = Vector3.Zero;
        return obj is not null;
    }

    public SceneObject CreateObj()
    {
        var icon = new SceneObject($"ParticlePart_{GetPooledObjCount() + GetActiveObjCount()}", Object) { Layer = Object.Layer };
        icon.SetActive(false);
        icon.Add(new UiRect { SizeDelta = new(IconSize, IconSize) });
        icon.Add(new Image { KeepsAspect = true, TakesHits = false });
        return icon;
    }
}
