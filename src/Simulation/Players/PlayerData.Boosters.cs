using Simulation.Boosters;
using Simulation.Model;

namespace Simulation.Players;

/// <summary>Boosters and the like, which help the player for a while.</summary>
public sealed partial class PlayerData
{
    public List<Booster.Proxy> Boosters = [];
    public List<SubBooster.Proxy> SubBoosters = [];

    /// <summary>The last booster of that kind is over. What happened before is told later at times, such as a level.</summary>
    private Timestamp _infiniteFuelEnded;

    public Booster? FindBooster(string id) => Boosters.Find(proxy => proxy.Booster?.ID == id)?.Booster;
    public SubBooster? FindSubBooster(string id) => SubBoosters.Find(proxy => proxy.Booster?.ID == id)?.Booster;

    /// <summary>Fuel beyond the capacity stays.</summary>
    public void FillTank()
    {
        if (Fuel < ReportedFuelCapacity) Fuel = ReportedFuelCapacity;
    }

    public void NoteEndOfInfiniteFuel() => _infiniteFuelEnded = Timekeeper.CurrentPhysicsStamp;

    /// <summary>The server's list takes the place of the client's.</summary>
    internal void ReplaceSubBoosters(List<SubBooster.Proxy> boosters)
    {
        SubBoosters = boosters;
        AwaitEndsOfSubBoosters(Sandbox!);
    }

    private void ReadBoosters(Serialized data)
    {
        Boosters = data.Boosters ?? [];
        SubBoosters = data.SubBoosters ?? [];
    }

    /// <summary>Only the server renews those that are paid again.</summary>
    private void ResumeBoosters(SandboxData sandbox)
    {
        foreach (var proxy in Boosters) proxy.Booster?.Resume(sandbox);
        if (IsClient) AwaitEndsOfSubBoosters(sandbox);
        else
            foreach (var proxy in SubBoosters) proxy.Booster?.Resume(sandbox);
    }

    /// <summary>One that is cancelled ends by this end's own clock: until the server's word came, the two would count differently.</summary>
    private void AwaitEndsOfSubBoosters(SandboxData sandbox)
    {
        sandbox.TimedEvents.RemoveAll(pending => pending is BoosterTimedEvent { Booster: SubBooster });
        foreach (var proxy in SubBoosters)
            if (proxy.Booster is { } booster) BoosterTimedEvent.Create(sandbox, booster);
    }

    public sealed partial class Serialized
    {
        public List<Booster.Proxy>? Boosters;
        public List<SubBooster.Proxy>? SubBoosters;

        private void WriteBoosters(PlayerData master)
        {
            Boosters = master.Boosters;
            SubBoosters = master.SubBoosters;
        }
    }
}
