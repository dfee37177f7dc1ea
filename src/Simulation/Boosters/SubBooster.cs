using Newtonsoft.Json;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Boosters;

/// <summary>A booster that is paid again, in notes, whenever its time is over. The server renews it and tells the client.</summary>
public abstract class SubBooster : Booster
{
    public bool Reactivate = true;

    /// <summary>Gives none for the kinds that don't renew.</summary>
    public static new SubBooster? ConvertToType(string id, int amount, CustomType type) => type switch
    {
        CustomType.ExtraDrivers => new SubDrivers { ID = id, Amount = amount },
        CustomType.InfiniteRequestGeneration => new SubRequest { ID = id },
        CustomType.InfinityFuel => new SubFuel { ID = id },
        _ => null,
    };

    /// <summary>Ends the renewal; the booster still runs until its end.</summary>
    public void CancelSubscription()
    {
        SandboxData.Client!.SendEvent.CancelSubscription(ID);
        Reactivate = false;
    }

    public void ActivateSubscription()
    {
        SandboxData.Client!.SendEvent.ActivateSubscription(ID);
        Reactivate = true;
    }

    public override void End(SandboxData sandbox)
    {
        var boosters = sandbox.Player!.SubBoosters;
        // The client keeps one that renews, so that its effect doesn't lapse until the server's list arrives.
        if (!sandbox.IsClient || !Reactivate) boosters.RemoveAll(proxy => proxy.Booster == this);
        if (!sandbox.IsClient)
        {
            if (Reactivate) TryRenew(sandbox);
            sandbox.SendEvent.UpdateBoosters(boosters);
        }
        Announce(sandbox);
        Disable(sandbox);
    }

    protected override void Join(SandboxData sandbox, QelTimespan timespan)
    {
        var boosters = sandbox.Player!.SubBoosters;
        SetupAmong(boosters.Select(proxy => proxy.Booster), timespan);
        boosters.Add(new() { Booster = this });
        BoosterTimedEvent.Create(sandbox, this);
        Announce(sandbox);
    }

    /// <summary>Not when the notes are too few, or the shop no longer sells it.</summary>
    private void TryRenew(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        if (Parameters.Current.FindShopItem(ID) is not { } item || player.Notes < item.Price.Amount) return;
        var period = item.GetInterval(Timekeeper.CurrentPhysicsStamp);
        if (!period.IsPositive) return;

        player.PayWithNotes(item.Price.Units);
        Start(sandbox, period);
        sandbox.SendEvent.AddNotes(-item.Price.Units);
    }

    /// <summary>Carries a booster of any such kind through JSON.</summary>
    public new class Proxy
    {
        [JsonProperty(TypeNameHandling = TypeNameHandling.Auto)] public SubBooster? Booster;
    }

    public class SubDrivers : SubBooster
    {
        public int Amount;

        public override bool AllowSimultaneous => true;

        public override string GetName() => LocalizedTerms.UI.EXTRA_DRIVERS;
        public override bool IsOfType(CustomType type) => type == CustomType.ExtraDrivers;

        protected override void Enable(SandboxData sandbox)
        {
            if (sandbox.IsClient) Presenters.Boosters.DriversArriving();
        }

        protected override void Disable(SandboxData sandbox)
        {
            if (sandbox.IsClient) Presenters.Players.DriversChanged();
        }
    }

    /// <summary>Nothing takes fuel from the tank.</summary>
    public class SubFuel : SubBooster
    {
        public override string GetName() => LocalizedTerms.General.IAP_CARD_INFINITE_FUEL;
        public override bool IsOfType(CustomType type) => type == CustomType.InfinityFuel;

        protected override void Enable(SandboxData sandbox)
        {
            if (sandbox.IsClient) Presenters.Boosters.InfiniteFuelArriving();
        }

        protected override void Disable(SandboxData sandbox)
        {
            sandbox.Player!.NoteEndOfInfiniteFuel();
            if (sandbox.IsClient) Presenters.Players.FuelChanged(0);
        }
    }

    /// <summary>Requests come without end.</summary>
    public class SubRequest : SubBooster
    {
        public override string GetName() => Texts.Translate("Parameters/IAP_INFINITEREQUESTGENERATION_NAME");
        public override bool IsOfType(CustomType type) => type == CustomType.InfiniteRequestGeneration;
    }
}
