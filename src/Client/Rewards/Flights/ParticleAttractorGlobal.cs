using Client.Startup;
using Client.Widgets;
using Engine.Running;
using Engine.Scenes;

namespace Client.Rewards.Flights;

/// <summary>Lets rewards fly to the HUD, and holds its counters back until the first icon has arrived.</summary>
public sealed partial class ParticleAttractorGlobal : SceneSingleton<ParticleAttractorGlobal>
{
    public const int INIT_POOL_MAX_COUNT = 200;
    public const int CLAMPED_PARTICLE_AMOUNT_MAX = 100;

    private const int WarmIcons = 10;

    /// <summary>Its icons fly over the screen.</summary>
    public ParticleAttractor Core = null!;

    /// <summary>Its icons fly over the map, among those of the places.</summary>
    public ParticleAttractor World = null!;

    public ParticleAttractorPool OverlayParticleAttractorPool => field ??= CreatePool(Object);
    public ParticleAttractorPool WorldParticleAttractorPool => field ??= CreatePool(World.Object);

    /// <summary><see cref="RunOnParticleDone"/> for those who also run where there is no interface.</summary>
    public static void AfterLanding(Action action)
    {
        if (Current is { } flights) flights.RunOnParticleDone(action);
        else action();
    }

    public void Init()
    {
        FaceCamera();
        InitParticlePool();
    }

    /// <summary>At once, unless a flight is starting or has been announced.</summary>
    public void RunOnParticleDone(Action action)
    {
        if (Core.IsActiveProcess) Core.OnParticleDone += action;
        else action();
    }

    /// <summary>Announces a flight: what a purchase changes from now on is shown when it lands.</summary>
    public void Invoke() => Core.SetAsActive();

    /// <summary>The flight that was announced won't come: what has waited for it is shown now.</summary>
    public void CallOff()
    {
        if (!Core.IsSetupAttractor) return;

        Core.OnAfterPlay = null;
        Core.SetAttractorSetupState(false).SetAsDeactivated().ReleaseWaiting();
    }

    public void Spawn() => Core.InvokeSpawn();

    /// <summary>Starts the flight that was set up, if there is one.</summary>
    public void Spawn(SceneObject source) => Core.InvokeSafeSpawn(source);

    [WorldReady(LoadStep.RewardFlights)]
    private static void Prepare() => Current?.Init();

    private static ParticleAttractorPool CreatePool(SceneObject parent)
    {
        var pool = Part.Add<ParticleAttractorPool>(parent, "UIParticleAttractor_Pool");
        (pool.PoolObjCount, pool.Object.Layer) = (INIT_POOL_MAX_COUNT, parent.Layer);
        return pool;
    }

    /// <summary>An icon a frame, so that the first flight needn't make them all at once.</summary>
    private static IEnumerator<Wait?> WarmUp(params ParticleAttractorPool[] pools)
    {
        foreach (var pool in pools)
            for (var i = 0; i < WarmIcons; i++)
            {
                if (pool.GetPooledObjCount() >= WarmIcons) yield break;
                pool.AddObjToPooledQueue(pool.CreateObj());
                yield return null;
            }
    }

    private void InitParticlePool() => StartRoutine(WarmUp(OverlayParticleAttractorPool, WorldParticleAttractorPool));
}
