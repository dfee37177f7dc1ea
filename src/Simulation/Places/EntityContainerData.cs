/*
 * Represents a ruin from its placing until it can be opened as a seaport. A new one gets its price
 * from the parameter tables and then goes through the same Create as a saved one. CheckUnlock
 * gives it requests once the player's level allows it. Paying and opening only send events through
 * the sandbox; neither changes the ruin's state here.
 */
using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>A ruin that the player restores: from some level on it asks for money and goods, then it becomes a seaport.</summary>
public sealed partial class EntityContainerData : SandboxDataChildFacility
{
    private EntityContainerData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        // An unknown type throws before the ruin enters the sandbox's list of containers.
        TypeInfo = Parameters.Current.EntityContainerInfos.Find(info => info.Type == data.Type)
            ?? throw new ArgumentException($"Nothing can be restored of the type {data.Type}");
        RequiredPrice = data.RequiredPrice;
        sandbox.EntityContainers.Add(this);
    }

    public EntityContainerInfo TypeInfo { get; }

    /// <summary>The price that is still to be paid; nothing once it is.</summary>
    public Price RequiredPrice { get; set; }

    public override string TypeName => TypeInfo.Type;
    public override string CommonType => field ??= "EntityContainer/" + TypeName;

    /// <summary>Paid, delivered and collected.</summary>
    public bool AllRequirementsMet => RequiredPrice.Amount <= 0 && Requests.TrueForAll(request => request.IsCompleted && request.IsCollected);

    public static EntityContainerData Create(SandboxData sandbox, Serialized data)
    {
        var container = new EntityContainerData(sandbox, data);
        container.AddNewCollider();
        return container;
    }

    public static EntityContainerData Create(SandboxData sandbox, EntityContainerCreationParam data)
    {
        // An unknown type only yields a default price at this point; the constructor then throws
        // for it.
        var price = Parameters.Current.EntityContainerInfos.Find(info => info.Type == data.Type)?.RequiredPrice ?? default;
        var container = Create(sandbox, new Serialized(data) { RequiredPrice = price });
        // Open is called for newly placed ruins only; one restored through the other overload
        // doesn't pass here.
        container.Open();
        return container;
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Seaport;
    /// <summary>
    /// Uses the limits of the seaport's box, so a change to those in SeaportData also changes the
    /// space that the ruin takes up.
    /// </summary>
    public override ICollider ColliderGetNew() => OBB.CreateFrom(Box.FromMinMax(SeaportData.BoxSizeMin, SeaportData.BoxSizeMax), Rotation, this);
    public override float GetColliderSize() => 6;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => int.MaxValue;
    public override string GetLocalizedName() => GetObjectInfo()?.GetLocalizedName() ?? "";
    public override List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) => GetWantedTransportables();

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestEntityContainer;
        return true;
    }

    public ObjectParams.EntityContainerInfo? GetObjectInfo() => TypeInfo.GetObjectInfo();
    public bool IsUnlocked(PlayerData player) => player.LevelInfo.Level >= TypeInfo.UnlockPlayerLevel;

    /// <summary>Its requests, with nothing delivered yet.</summary>
    public List<TransportableRequest.Serialized> GetRequests() =>
        TypeInfo.Requests.ConvertAll(wanted => new TransportableRequest.Serialized { Transportable = wanted.Type, TargetCount = wanted.Amount, Length = RequestLength.None });

    /// <summary>
    /// Replaces the whole list, so the delivery counts of the old requests are lost unless the new
    /// ones carry them.
    /// </summary>
    public void SetRequests(List<TransportableRequest.Serialized> requests)
    {
        Requests.Clear();
        foreach (var request in requests) Requests.Add(TransportableRequest.Create(this, request));
    }

    /// <summary>Begins to ask when the player's level is high enough. What was already delivered stays.</summary>
    public void CheckUnlock(PlayerData player)
    {
        // The check for an empty list makes repeated calls harmless. Without it, each call would
        // swap requests that are partly delivered for fresh ones from GetRequests.
        if (Requests.Count == 0 && IsUnlocked(player)) SetRequests(GetRequests());
    }

    /// <summary>
    /// The event is sent from the callback that ConfirmPayment receives, not by this method itself,
    /// so RequiredPrice is unchanged when it returns.
    /// </summary>
    public void PayRequirement() => Presenters.Buildings.ConfirmPayment(this, () => Sandbox.SendEvent.EntityContainerPayRequirement(this));

    /// <param name="skipRequirements">Also when something is missing.</param>
    public void OpenContainer(bool skipRequirements)
    {
        // Requests need to be complete only if skipRequirements is false; with it, the event is
        // sent at once.
        if (skipRequirements || Requests.TrueForAll(request => request.IsCompleted)) Sandbox.SendEvent.EntityContainerSeaportOpen(this);
    }

    public override void Delete()
    {
        Sandbox.EntityContainers.Remove(this);
        base.Delete();
    }
}
