using Engine.Interface;
using Engine.Logs;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Catalog;

namespace Client.Rewards.Flights;

/// <summary>
/// Lets copies of an icon fly from where something was gained to where it is counted. All its flights share its settings,
/// so set one up right before it starts.
/// </summary>
public sealed partial class ParticleAttractor : Component
{
    public ParticleSpawnMode SpawnMode;

    // Where they are set, these two count instead of the positions.
    [Optional] public SceneObject? SourceTransform;
    [Optional] public SceneObject? DestinationTransform;
    public Vector3 SourcePosition;

    /// <summary>The origin stands for nowhere.</summary>
    public Vector3 DestinationPosition;
    [Optional] public Sprite? SpawnImage;
    public int SpawnAmount;

    /// <summary>How far to each side of the source the icons start.</summary>
    public float SpawnRange;

    /// <summary>From 1 on, each step takes up to twice its time, by chance.</summary>
    public float DurationRandomRange;
    public List<ScenarioAction> ScenarioList = [];

    /// <summary>The way of a drawn move.</summary>
    public List<Vector3> Points = [];

    /// <summary>A flight is set up and waits for <see cref="SafeSpawn()"/>.</summary>
    public bool IsSetupAttractor;

    /// <summary>Icons are being sent off, or a flight has been announced.</summary>
    public bool IsActiveProcess;

    private readonly ParticlePartData _particlePartData = new(null);

    public enum ParticleSpawnMode { SeveralFrames, OneFrame }

    /// <summary>Whenever a flight starts.</summary>
    [NotAuthored] public Action? OnBeforePlay { get; set; }

    /// <summary>Once, when the next icon lands.</summary>
    [NotAuthored] public Action? OnParticleDone { get; set; }

    /// <summary>Once, when the icons of the next flight are all under way.</summary>
    [NotAuthored] public Action? OnAfterPlay { get; set; }

    public ParticleAttractor SetSourceTransform(SceneObject? source) => With(() => SourceTransform = source);
    public ParticleAttractor SetSourcePosition(Vector3 position) => With(() => SourcePosition = position);
    public ParticleAttractor SetDestinationTransform(SceneObject? destination) => With(() => DestinationTransform = destination);
    public ParticleAttractor SetDestinationPosition(Vector3 position) => With(() => DestinationPosition = position);
    public ParticleAttractor SetSpawnImage(Sprite? image) => With(() => SpawnImage = _particlePartData.Sprite = image);
    public ParticleAttractor SetSpawnAmount(int amount) => With(() => SpawnAmount = amount);
    public ParticleAttractor SetAttractorSetupState(bool value) => With(() => IsSetupAttractor = value);
    public ParticleAttractor SetAsActive() => With(() => IsActiveProcess = true);
    public ParticleAttractor SetAsDeactivated() => With(() => IsActiveProcess = false);

    public ParticleAttractor InvokeSpawn() => With(Spawn);
    public ParticleAttractor InvokeSpawnWorld() => With(SpawnWorld);
    public ParticleAttractor InvokeSafeSpawn() => With(SafeSpawn);
    public ParticleAttractor InvokeSafeSpawn(SceneObject source) => With(() => SafeSpawn(source));

    public void Spawn() => StartRoutine(
        SpawnMode == ParticleSpawnMode.OneFrame ? SpawnParticlesInOneFrame(SpawnAmount) : SpawnParticlesInSeveralFrames(SpawnAmount));

    public void SpawnWorld() => StartRoutine(SpawnParticlesInOneFrameWorld(SpawnAmount));

    /// <summary>Starts the flight that was set up, once.</summary>
    public void SafeSpawn()
    {
        if (!IsSetupAttractor) return;

        IsSetupAttractor = false;
        Spawn();
    }

    public void SafeSpawn(SceneObject sourceTransform)
    {
        if (IsSetupAttractor) SetSourceTransform(sourceTransform).SafeSpawn();
    }

    /// <summary>Runs what waits for a landing.</summary>
    public void ReleaseWaiting()
    {
        (var waiting, OnParticleDone) = (OnParticleDone, null);
        waiting?.Invoke();
    }

    public void TestSpawn() => Spawn();
    public void Debug_Spawn() => Log.Line("Debug_Spawn Invoked");

    public IEnumerator<Wait?> SpawnParticlesInOneFrame(int amount) =>
        SpawnAtOnce(amount, ParticleAttractorGlobal.Instance.OverlayParticleAttractorPool, DoComplete);

    protected override void OnCreated() => _particlePartData.Sprite = SpawnImage;

    /// <summary>The middle of a rectangle, wherever it is fastened.</summary>
    private static Vector3 PlaceOf(SceneObject thing) => thing.Get<UiRect>() is { } rect ? thing.ToWorld(rect.Rect.Center) : thing.Position;

    private ParticleAttractor With(Action change)
    {
        change();
        return this;
    }

    private IEnumerator<Wait?> SpawnParticlesInOneFrameWorld(int amount) =>
        SpawnAtOnce(amount, ParticleAttractorGlobal.Instance.WorldParticleAttractorPool, DoCompleteWorld);

    private IEnumerator<Wait?> SpawnAtOnce(int amount, ParticleAttractorPool pool, Action land)
    {
        BeginPlay();
        var icons = new List<(SceneObject Icon, float Seconds)>();
        var room = pool.PoolObjCount - pool.GetActiveObjCount();
        while (icons.Count < Math.Min(amount, room) && pool.TryCreateOrGetObj(out var icon)) icons.Add((icon, Launch(icon, land).Duration));

        // A landing takes away the first icon in line, so they line up as they will land.
        foreach (var (icon, _) in icons.OrderBy(flight => flight.Seconds)) pool.AddObjToActiveQueue(icon);
        yield return null;
        foreach (var icon in pool.GetActiveQueue()) icon.SetActive(true);
        EndPlay();
    }

    private IEnumerator<Wait?> SpawnParticlesInSeveralFrames(int amount)
    {
        var pool = ParticleAttractorGlobal.Instance.OverlayParticleAttractorPool;
        BeginPlay();
        for (var i = 0; i < amount; i++)
        {
            if (pool.TryCreateOrGetObj(out var icon))
            {
                Launch(icon, DoComplete);
                icon.SetActive(true);
                pool.AddObjToActiveQueue(icon);
            }
            yield return null;
        }
        EndPlay();
    }

    private void BeginPlay()
    {
        SetAsActive();
        OnBeforePlay?.Invoke();
    }

    private void EndPlay()
    {
        OnAfterPlay?.Invoke();
        OnAfterPlay = null;
        SetAsDeactivated();
    }

    private Sequence Launch(SceneObject icon, Action land)
    {
        InitParticleObject(icon);
        var target = DestinationTransform?.Get<FlightTarget>();
        return GenerateSequences(icon).OnComplete(() =>
        {
            // The interface was unloaded while it flew.
            if (icon.IsDestroyed) return;
            land();
            if (target.IsAlive()) target.Receive();
        });
    }

    private void InitParticleObject(SceneObject icon)
    {
        var image = icon.Get<Image>()!;
        (image.Sprite, image.Alpha, icon.LocalRotation) = (_particlePartData.Sprite, 1, Quaternion.Identity);
        icon.Position = GenerateSpawnPositionRange();
    }

    private Vector3 GenerateSpawnPositionRange() =>
        (SourceTransform.IsAlive() ? PlaceOf(SourceTransform) : SourcePosition)
        + new Vector3(Dice.Shared.Range(-SpawnRange, SpawnRange), Dice.Shared.Range(-SpawnRange, SpawnRange), 0);

    private void DoComplete()
    {
        (SourceTransform, DestinationTransform) = (null, null);
        Land(ParticleAttractorGlobal.Instance.OverlayParticleAttractorPool);
    }

    private void DoCompleteWorld() => Land(ParticleAttractorGlobal.Instance.WorldParticleAttractorPool);

    private void Land(ParticleAttractorPool pool)
    {
        var oldest = pool.GetActiveObj();
        oldest.SetActive(false);
        pool.AddObjToPooledQueue(oldest);
        ReleaseWaiting();
    }
}
