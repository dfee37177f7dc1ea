/*
 * Raises the pool of allowed requests for one length at a steady pace. Create queues an event one
 * interval after the given stamp, and RunEvent queues the next before it touches the pool, so each
 * length runs its own endless chain. GetInterval is asked anew for each link, so a changed
 * subscription or alliance booster shows only from the next link on.
 */
using Simulation.Configuration;
using Simulation.Places;

namespace Simulation.Model.Timed;

/// <summary>The world may have one more request of a length. Only where requests are made up does somebody start this clock.</summary>
public sealed class RequestSpawnTimedEvent(SandboxData sandbox, Timestamp stamp, RequestLength size) : SandboxTimedEvent(sandbox, stamp)
{
    public RequestLength RequestSize { get; } = size;

    /// <summary>
    /// The stamp is the start of the wait, not the moment the event is due.
    /// </summary>
    public static void Create(SandboxData sandbox, Timestamp stamp, RequestLength size) =>
        sandbox.TimedEvents.Add(new RequestSpawnTimedEvent(sandbox, stamp + GetInterval(sandbox, size), size));

    /// <summary>The time between two of a length.</summary>
    public static QelTimespan GetInterval(SandboxData sandbox, RequestLength size)
    {
        var settings = Parameters.Current.RequestSettingsValues;
        var seconds = size switch
        {
            RequestLength.Small => settings.SmallRequestSpawnInterval,
            RequestLength.Medium => settings.MediumRequestSpawnInterval,
            RequestLength.Large => settings.LargeRequestSpawnInterval,
            _ => throw Unrecognised(),
        };
        // The speed multiplies the waiting time, so a smaller value means quicker requests; the
        // cast drops fractions, and 45 seconds at 0.5 become 22.
        if (sandbox.Player is { HasRequestGenerationSubscription: true } player) seconds = (int)(player.RequestGenerationSpeed * seconds);
        if (sandbox.Player?.Alliance?.Boosters.CityRequestGeneration is { Level: not 0, IsActive: true } booster)
            seconds = (int)(seconds * (1 - booster.LevelInfo!.Generation / 100));
        // At least one second, so that the next event always falls later than the one that queues
        // it.
        return QelTimespan.FromSeconds(Math.Max(seconds, 1));
    }

    public override void RunEvent()
    {
        // First of all, so that the clock goes on whatever happens next.
        Create(Sandbox, EventStamp, RequestSize);
        switch (RequestSize)
        {
            case RequestLength.Small:
                // When there are enough requests already, this turn lapses and is not saved up.
                if (Sandbox.NotEnoughSmallRequests) Sandbox.RequestPoolSmall++;
                break;
            case RequestLength.Medium:
                if (Sandbox.NotEnoughMediumRequests) Sandbox.RequestPoolMedium++;
                break;
            case RequestLength.Large:
                if (Sandbox.NotEnoughLargeRequests) Sandbox.RequestPoolLarge++;
                break;
            default:
                throw Unrecognised();
        }
    }

    private static InvalidOperationException Unrecognised() => new("Unrecognised request size");
}
