using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Shopping;

/// <summary>An offer that runs for a while. Even one that ended early doesn't come again before its full time is over.</summary>
public sealed class OfferData
{
    public Timestamp Ended;
    public Parameters.OfferType OfferType;
    public Timestamp Started;

    public OfferData() { }
    public OfferData(Parameters.OfferType offerType) => OfferType = offerType;

    /// <summary>The rest of its full time, also after an early end; none while the game doesn't have the offer.</summary>
    private QelTimespan? TimeLeft =>
        GetParametersInfo() is { IsEnabled: true } info ? info.Duration - (Timekeeper.CurrentPhysicsStamp - Started) : null;

    public Parameters.OfferInfo? GetParametersInfo() => Parameters.Current.OfferInfos.Find(info => info.OfferType == OfferType);

    public bool IsActive() => TimeLeft is { IsNegative: false } && Started > Ended;
    public bool CanActivate() => TimeLeft is { IsNegative: true };
    public QelTimespan Remaining() => IsActive() ? TimeLeft!.Value : QelTimespan.Zero;

    public void Start()
    {
        if (TimeLeft is not null) Started = Timekeeper.CurrentPhysicsStamp;
    }

    public void End()
    {
        if (TimeLeft is not null) Ended = Timekeeper.CurrentPhysicsStamp;
    }
}
