using Simulation.Configuration;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Model.Entities;

/// <summary>Anything that a road can end at or pass through.</summary>
public abstract partial class SandboxDataChildNode : SandboxDataChildEntity, IRoadSnapTarget
{
    protected SandboxDataChildNode() { }

    protected SandboxDataChildNode(SandboxData sandbox, SerializedSandboxDataChildNode data) : base(sandbox, data)
    {
        foreach (var saved in data.RoadConnections)
        {
            if (sandbox.FindRoad(saved.Road) is null) sandbox.LogError("discarding RoadConnection to a nonexistent road", saved.Road, "on", data);
            else Join(RoadConnection.Create(sandbox, saved));
        }

        Locate();
        if (Area is null) sandbox.LogNoTrace($"{this} {ID} is outside any areas at {Position}");
        sandbox.DataChildNodeList.Add(this);
    }

    /// <summary>The area around it; none outside every area, and nothing can be built to such a node.</summary>
    public SandboxAreaData? Area { get; protected set; }

    /// <summary>The town of that area that lies closest.</summary>
    public CityData? OwnerCity { get; protected set; }

    public List<RoadConnection> RoadConnections { get; } = [];

    /// <summary>A road end that the player drags sticks to this node.</summary>
    public virtual bool IsSnapped { get; set; }

    public virtual bool IsSnapValid() => RoadConnections.Count == 0;

    public virtual void OnSnapReceived(Vector3 from)
    {
        IsSnapped = true;
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    public virtual void OnSnapReleased()
    {
        IsSnapped = false;
        Presenters.Entities.OverlayChanged(this, visibility: true);
    }

    public int GetID() => ID;

    public List<IRoadSnapTarget> GetRelatedTargets()
    {
        List<IRoadSnapTarget> targets = [this];
        foreach (var connection in RoadConnections) targets.Add(connection.Road);
        return targets;
    }

    public abstract float GetColliderSize();

    public virtual bool HasLoadingStation() => false;

    /// <summary>Whether a route may end here with cargo that the node itself wants, and what kind of route that is.</summary>
    public virtual bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.None;
        return false;
    }

    public virtual bool IsRequestPending(Parameters.TransportableInfo transportable) => false;

    /// <summary>The cargo that ends its way here.</summary>
    public virtual List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) => [];

    public virtual bool CanProvideTransportable(
        Parameters.TransportableInfo transportable, List<RouteData> routes, out List<Parameters.TransportableInfo> missingIngredients)
    {
        missingIngredients = [];
        return false;
    }

    public virtual bool AllowRoadSnapping() => !HasEnoughConnections() && Area is { Unlocked: true };

    /// <summary>Where a road end that sticks to the node is put.</summary>
    public virtual Vector3 GetRoadSnapPosition(Vector3 position) => Position;

    public virtual bool HasEnoughConnections() => RoadConnections.Count > 0;

    /// <summary>The route tables are the caller's business.</summary>
    public virtual RoadConnection ConnectToRoad(RoadData road)
    {
        var connection = RoadConnection.Create(road, Position);
        Join(connection);
        return connection;
    }

    /// <summary>The route tables are the caller's business.</summary>
    public virtual void DisconnectRoad(RoadData road)
    {
        for (var i = RoadConnections.Count - 1; i >= 0; i--)
        {
            if (RoadConnections[i].Road != road) continue;
            // The road finds the node by its milepost, so the connection must still be there.
            road.Nodes.Remove(this);
            RoadConnections.RemoveAt(i);
        }
    }

    /// <summary>Infinite for a road that the node is not on, which puts it last there.</summary>
    public float GetMilepost(RoadData road)
    {
        foreach (var connection in RoadConnections)
            if (connection.Road == road) return connection.Milepost;
        return float.PositiveInfinity;
    }

    public float GetRoadPosition(RoadData road)
    {
        foreach (var connection in RoadConnections)
            if (connection.Road == road) return connection.RoadPosition;
        return float.PositiveInfinity;
    }

    public override void Delete()
    {
        foreach (var route in Sandbox.Routes.FindAll(route => route.Source == this || route.Destination == this)) route.Delete();
        foreach (var vehicle in Sandbox.VehicleList.ToArray())
        {
            if (vehicle.NodeAtTargetPosition == this) vehicle.ChangeRoute(null);
            if (vehicle.PreviousNode == this) vehicle.PreviousNode = null;
        }

        foreach (var connection in RoadConnections) connection.Road.Nodes.Remove(this);
        RoadConnections.Clear();
        Sandbox.DataChildNodeList.Remove(this);
        base.Delete();
    }

    /// <summary>Finds the area and the town that the node belongs to.</summary>
    protected void Locate()
    {
        Area = Sandbox.GetArea(Position);
        OwnerCity = Area?.GetClosestCity(Position);
    }

    private void Join(RoadConnection connection)
    {
        RoadConnections.Add(connection);
        connection.Road.Nodes.Add(this);
    }
}
