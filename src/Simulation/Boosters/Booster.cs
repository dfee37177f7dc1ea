using Engine.Pictures;
using Newtonsoft.Json;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Boosters;

/// <summary>An effect that the player has for a while. It works as long as it is in the player's list.</summary>
public abstract partial class Booster
{
    public Timestamp EndStamp;
    public string ID = "";

    /// <summary>Later than now while another booster of the kind still runs.</summary>
    public Timestamp StartStamp;

    /// <summary>Several of the kind add up. The others wait for each other.</summary>
    [JsonIgnore] public virtual bool AllowSimultaneous => false;

    /// <summary>Gives none for the kinds that need more than an amount, or that only come as items.</summary>
    public static Booster? ConvertToType(string id, int amount, CustomType type) => type switch
    {
        CustomType.ExtraDrivers => new Drivers { ID = id, Amount = amount },
        CustomType.InfiniteRequestGeneration => new Requests.Generation { ID = id },
        CustomType.IncreasedRequestRewards => new Requests.Rewards { ID = id },
        CustomType.BoostAllRoads => new BoostAllRoads { ID = id },
        _ => null,
    };

    public static Sprite? GetImageByType(CustomType type) => type switch
    {
        CustomType.ExtraDrivers => ObjectParams.Current.GetSprite("BoostDriversFew"),
        CustomType.InfiniteRequestGeneration => ObjectParams.Current.GetSprite("BoostInfiniteRequests"),
        CustomType.IncreasedRequestRewards => ObjectParams.Current.GetSprite("BoostIncreasedRewards"),
        CustomType.BoostAllRoads => ObjectParams.Current.GetSprite("BoostAllRoads"),
        CustomType.InfinityFuel => ObjectParams.Current.GetSprite("InfinityFuel"),
        _ => null,
    };

    public abstract string GetName();
    public virtual string GetDescription() => string.Format(LocalizedTerms.General.REMAINING_TEXT_PARAMS_0, DescribeRemaining());
    public abstract bool IsOfType(CustomType type);

    public Timestamp GetEnd() => EndStamp;

    /// <summary>Negative when it is over.</summary>
    public QelTimespan GetRemaining() => EndStamp - Timekeeper.CurrentPhysicsStamp;

    /// <summary>Without the time that it still waits for others.</summary>
    public QelTimespan GetRelativeRemaining() => StartStamp > Timekeeper.CurrentPhysicsStamp ? EndStamp - StartStamp : GetRemaining();

    public virtual void Start(SandboxData sandbox, QelTimespan timespan)
    {
        Join(sandbox, timespan);
        Enable(sandbox);
    }

    /// <summary>Goes on with a booster that came with the player's record. One that is over ends in the next step.</summary>
    public virtual void Resume(SandboxData sandbox)
    {
        BoosterTimedEvent.Create(sandbox, this);
        Enable(sandbox);
    }

    /// <summary>Lets the player see that it runs.</summary>
    public virtual void Check(SandboxData sandbox) => Announce(sandbox);

    public virtual void End(SandboxData sandbox)
    {
        sandbox.Player!.Boosters.RemoveAll(proxy => proxy.Booster == this);
        Announce(sandbox);
        Disable(sandbox);
    }

    public void AppendTime(SandboxData sandbox, QelTimespan timespan)
    {
        EndStamp += timespan;
        BoosterTimedEvent.Recreate(sandbox, this);
    }

    public void Setup(QelTimespan timespan) => Setup(timespan, Timekeeper.CurrentPhysicsStamp);
    public void Setup(QelTimespan timespan, Timestamp from) => (StartStamp, EndStamp) = (from, from + timespan);

    // Most kinds have nothing to switch: the rules ask the player's record whether it holds one.
    protected virtual void Enable(SandboxData sandbox) { }
    protected virtual void Disable(SandboxData sandbox) { }

    /// <summary>Takes its place in the player's list, and waits for its end.</summary>
    protected virtual void Join(SandboxData sandbox, QelTimespan timespan)
    {
        var boosters = sandbox.Player!.Boosters;
        SetupAmong(boosters.Select(proxy => proxy.Booster), timespan);
        boosters.Add(new() { Booster = this });
        BoosterTimedEvent.Create(sandbox, this);
        Announce(sandbox);
    }

    protected void SetupAmong(IEnumerable<Booster?> others, QelTimespan timespan)
    {
        var last = AllowSimultaneous ? null : others.Where(other => other?.GetType() == GetType()).MaxBy(other => other!.EndStamp);
        Setup(timespan, last?.EndStamp ?? Timekeeper.CurrentPhysicsStamp);
    }

    protected string DescribeRemaining() => GetRemaining().ToStringLocalizedReadableShortPartial();

    protected static void Announce(SandboxData sandbox)
    {
        if (sandbox.IsClient) Presenters.Boosters.Changed();
    }

    /// <summary>Carries a booster of any kind through JSON.</summary>
    public class Proxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public Booster? Booster;
    }
}
