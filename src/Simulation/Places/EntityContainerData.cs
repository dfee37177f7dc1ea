using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>A ruin that the player restores: it becomes a seaport.</summary>
public sealed partial class EntityContainerData : SandboxDataChildFacility
{
    private EntityContainerData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        TypeInfo = Parameters.Current.EntityContainerInfos.Find(info => info.Type == data.Type)
            ?? throw new ArgumentException($"Nothing can be restored of the type {data.Type}");
        RequiredPrice = data.RequiredPrice;
        sandbox.EntityContainers.Add(this);
    }

    public EntityContainerInfo TypeInfo { get; }

    /// <summary>What is still to be paid; nothing once it is.</summary>
    public Price RequiredPrice { get; set; }

    public override string TypeName => TypeInfo.Type;
    public override string CommonType => "EntityContainer/" + TypeName;

    /// <summary>Paid, delivered and collected.</summary>
    public bool AllRequirementsMet => RequiredPrice.Amount <= 0 && Requests.TrueForAll(request => request.IsCompleted && request.IsCollected);

    public static EntityContainerData Create(SandboxData sandbox, Serialized data)
    {
        var container = new EntityContainerData(sandbox, data);
        container.Collider = container.ColliderGetNew();
        sandbox.Colliders.AddCollider(container, container.ColliderGetLayer());
        return container;
    }

    public static EntityContainerData Create(SandboxData sandbox, EntityContainerCreationParam data) => throw new NotSupportedException("No ruin can be restored yet");

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Seaport;
    public override ICollider ColliderGetNew() => OBB.CreateFrom(Box.FromMinMax(SeaportData.BoxSizeMin, SeaportData.BoxSizeMax), Rotation, this);
    public override float GetColliderSize() => 6;
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => int.MaxValue;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestEntityContainer;
        return true;
    }

    public bool IsUnlocked(PlayerData player) => player.LevelInfo.Level >= TypeInfo.UnlockPlayerLevel;
    public List<TransportableRequest.Serialized> GetRequests() => throw new NotSupportedException("No ruin can be restored yet");
    public void SetRequests(List<TransportableRequest.Serialized> requests) => throw new NotSupportedException("No ruin can be restored yet");
    public void CheckUnlock(PlayerData player) => throw new NotSupportedException("No ruin can be restored yet");
    public void OpenContainer(bool skipRequirements) => throw new NotSupportedException("No ruin can be restored yet");
}
