using Client.Sounds;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Rewards.Flights;

/// <summary>Stands on the picture of a counter or of a key, and makes it the place that rewards of its kind fly to.</summary>
public sealed class FlightTarget : Component
{
    private const float NodSeconds = 0.09f, NodSize = 0.2f;

    private static readonly Dictionary<HudTarget, FlightTarget> All = [];

    public HudTarget Part;

    private double _nextNod;

    static FlightTarget() => Statics.AtReload(All.Clear);

    /// <summary>None while no such part is there.</summary>
    public static SceneObject? Find(HudTarget kind)
    {
        // Searched for, because a part that has been hidden from the start has never woken.
        if (!All.GetValueOrDefault(kind).IsAlive())
            foreach (var target in Stage.FindAll<FlightTarget>(evenInactive: true)) All[target.Part] = target;
        return All.GetValueOrDefault(kind) is { IsDestroyed: false } found ? found.Object : null;
    }

    /// <summary>Lets the counter nod and ping, as often as can be told apart.</summary>
    internal void Receive()
    {
        if (Clock.UnscaledNow < _nextNod || Tweens.IsTweening(Object)) return;

        _nextNod = Clock.UnscaledNow + NodSeconds;
        Object.PunchScale(new(NodSize, NodSize, 0), NodSeconds, vibrato: 1, elasticity: 0);
        if (GetPing() is { } ping) AudioManager.Current?.PlayRepeat(ping);
    }

    private UIAudioTypes? GetPing() => Part switch
    {
        HudTarget.Coins => UIAudioTypes.SequenceTickCoins,
        HudTarget.Notes => UIAudioTypes.SequenceTickNotes,
        HudTarget.Fuel => UIAudioTypes.SequenceTickFuel,
        HudTarget.Level => UIAudioTypes.SequenceTickPlayerXp,
        _ => null,
    };
}
