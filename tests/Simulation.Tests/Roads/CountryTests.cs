/*
 * Tries out road drafts on the real map, without building any of them. CanReach lays short drafts
 * towards a target from all around and asks Validate whether one is allowed; CanReachRoad does so
 * at points along an existing road. RoadsStayOnLand checks single drafts for what they collide
 * with.
 */
using Simulation.Collision;
using Simulation.Roads;
using Simulation.Roads.Rules;

namespace Simulation.Tests.Roads;

/// <summary>Roads in the country that every player starts in, by the game's own configuration.</summary>
public sealed class CountryTests : CountryTest
{
    /// <summary>A place that has its road is reached by a road that ends on that one, or at its junctions.</summary>
    [Test]
    public void ARoadCanBeBuiltToEveryPlace()
    {
        // A place without a road is approached directly. One that has roads counts as reachable if
        // a new road can end on at least one of them.
        var unreachable = World.DataChildNodeList.Where(node => node.RoadConnections.Count == 0
            ? !CanReach(node, node.Position, node.Rotation)
            : !node.RoadConnections.Exists(CanReachRoad));
        Assert.That(unreachable, Is.Empty);
        Assert.That(World.Cities, Has.Count.GreaterThan(20));
        Assert.That(World.FacilityList.Select(facility => facility.TypeName).Distinct().Count(), Is.GreaterThan(20));
    }

    [TestCase(650, 870, 650, 920, ColliderDataLayer.Ground)]
    [TestCase(575, 812, 540, 812, ColliderDataLayer.Ground)]
    [TestCase(650, 870, 690, 870, ColliderDataLayer.Nothing)]
    public void RoadsStayOnLand(float fromX, float fromZ, float toX, float toZ, ColliderDataLayer hit)
    {
        Vector3 from = new(fromX, 0, fromZ), to = new(toX, 0, toZ);
        var draft = new RoadDraft(World, SplineHelpers.Reset(from, to, addHelpers: true));
        draft.Start.StickTo(RoadConnection.CreateFromRoadPosition(World.Roads[0], 0.5f), from, Quaternion.Identity);

        draft.Validate();

        // A road may hit several colliders of one layer, hence Distinct. Nothing stands for no
        // collision at all.
        Assert.That(draft.Collisions.Values.Distinct(), Is.EquivalentTo(hit == ColliderDataLayer.Nothing ? [] : new[] { hit }));
        var house = new Sphere(5) { Position = to };
        Assert.That(World.Colliders.Collides(house, ColliderDataLayer.Ground, null), Is.EqualTo(hit == ColliderDataLayer.Ground));
    }

    private bool CanReachRoad(RoadConnection place)
    {
        // Steps from 0.1 to about 0.9, leaving out both ends of the road.
        for (var position = 0.1f; position < 1; position += 0.1f)
            if (CanReach(RoadConnection.CreateFromRoadPosition(place.Road, position), place.Road.GetWorldPoint(position), Quaternion.Identity)) return true;
        return false;
    }

    private bool CanReach(IRoadSnapTarget target, Vector3 position, Quaternion rotation)
    {
        // Twelve straight drafts of length 60, one every 30 degrees. The first that is allowed
        // settles it.
        for (var angle = 0; angle < 360; angle += 30)
        {
            var from = position + Quaternion.Euler(0, angle, 0) * new Vector3(0, 0, 60);
            var draft = new RoadDraft(World, SplineHelpers.Reset(from, position, addHelpers: true));
            // Must come before Validate, which is to judge the end as joined to the target, not as
            // a loose end lying on it.
            draft.End.StickTo(target, position, rotation);
            draft.Validate();
            if (draft.IsAllowed) return true;
        }
        return false;
    }
}
