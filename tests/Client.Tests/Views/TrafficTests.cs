/*
 * Checks how vehicles are seen to move compared with their places in the model, which changes far
 * less often than the picture. Open sends twelve vehicles out and lets them work for a minute, so
 * that the tests begin with traffic on its way. Most tests pass a callback to Run, which gathers
 * the extremes over all frames, and judge them at the end. They also demand enough frames or
 * cases, so that an empty run can't pass.
 */
using Client.Views;
using Simulation.Places;
using Simulation.Vehicles;

namespace Client.Tests.Views;

public class TrafficTests
{
    private LivingQuillow _quillow = null!;

    [SetUp]
    public void Open()
    {
        _quillow = new();
        _quillow.Company.SendVehicles(12);
        _quillow.Company.Work(minutes: 1);
        _quillow.Run(seconds: 1);
    }

    [TearDown]
    public void Close() => _quillow.Dispose();

    /// <summary>The model moves five times a second, and what is seen in every frame.</summary>
    [Test]
    public void VehiclesDriveSmoothlyAndKeepRight()
    {
        var last = _quillow.World.VehicleList.ToDictionary(vehicle => vehicle, vehicle => vehicle.ClientScript!.Object.Position);
        float leap = 0, distance = 0;
        int right = 0, left = 0;
        _quillow.Run(seconds: 20, () =>
        {
            foreach (var vehicle in _quillow.World.VehicleList)
            {
                var now = vehicle.ClientScript!.Object.Position;
                // Divided by the speed, the way becomes a time, so slow and fast vehicles share
                // one limit of three frames. At 10 m/s and 60 frames a second that allows 0.5 m.
                leap = MathF.Max(leap, Vector3.Distance(last[vehicle], now) / vehicle.Speed);
                distance = MathF.Max(distance, Vector3.Distance(vehicle.Position, now));
                last[vehicle] = now;
                if (vehicle is not { OnTheRoad: true, CurrentRoad: { } road }) continue;
                var t = road.GetClosestPoint(now);
                // The distance from the middle of the road along its normal; the driving direction
                // turns the sign, so that right is positive both ways. Within 0.3 m of the middle
                // it counts for neither side.
                var aside = Vector3.Dot(now - road.GetWorldPoint(t), road.Spline.GetNormal(t)) * vehicle.PathMoveDirection;
                if (aside > 0.3f) right++;
                if (aside < -0.3f) left++;
            }
        });
        Assert.That(leap, Is.LessThan(3 * _quillow.Host.FrameLength));
        Assert.That(distance, Is.LessThan(14), "as far as the bays of a yard");
        Assert.That(right, Is.GreaterThan(50 * left), "only where roads meet they cut corners");
    }

    /// <summary>The model has them in nearly one place as long as they drive: on the road, round the town and back.</summary>
    [Test]
    public void VehiclesThatWereSentTogetherDriveOneBehindTheOther()
    {
        var world = _quillow.World;
        var (type, route) = (world.VehicleList[0].TypeName, world.VehicleList[0].Route!);
        while (((FacilityData)route.Source).TryLevelUp()) { } // more bays, so that they leave at once
        var convoy = Enumerable.Range(0, 3).Select(_ => VehicleData.Create(world, world.AllocateUniqueNodeID(), type, "", 1,
            new() { Path = [route.Source.ID, route.Destination.ID], TransportableType = route.TransportableInfo.Type }, false)).ToArray();
        var (closest, closestInModel, frames) = (float.MaxValue, float.MaxValue, 0);
        _quillow.Run(seconds: 60, () =>
        {
            // in the yard they stand side by side
            if (Array.Exists(convoy, vehicle => Vector3.Distance(vehicle.ClientScript!.Object.Position, route.Source.Position) < 20)) return;
            // Counts the frames in which the whole convoy is away from the source. More than 600
            // of the 3600 are wanted.
            frames++;
            for (var i = 0; i < convoy.Length; i++)
            {
                // The remainder leads from the last back to the first: 0 and 1, 1 and 2, 2 and 0,
                // which is each pair once.
                var (one, other) = (convoy[i], convoy[(i + 1) % convoy.Length]);
                var (first, second) = (one.ClientScript!.Object, other.ClientScript!.Object);
                // The product of the two directions falls below 0.7 at an angle of about 45
                // degrees.
                if (Vector3.Dot(first.Forward, second.Forward) < 0.7f) continue; // they meet, or one has turned off
                closest = MathF.Min(closest, Vector3.Distance(first.Position, second.Position));
                closestInModel = MathF.Min(closestInModel, Vector3.Distance(one.Position, other.Position));
            }
        });
        // The model has to bring them within 3 m of each other, or the distance that is seen would
        // prove nothing.
        Assert.That((frames > 600, closestInModel < 3, closest > 3.5f), Is.EqualTo((true, true, true)),
            $"{closest} m apart, {closestInModel} m in the model, in {frames} frames");
    }

    [Test]
    public void AVehicleThatIsBeingServedMovesToTheNewYardOfItsFactory()
    {
        VehicleData? guest = null;
        for (var second = 0; guest is null && second < 60; second++)
        {
            _quillow.Run(seconds: 1);
            // Looks for a vehicle that is at the facility it was heading for, and gives up after
            // 60 seconds.
            guest = _quillow.World.VehicleList.Find(vehicle => vehicle.FacilityTheVehicleIsOnRightNow is FacilityData here && here == vehicle.NodeAtTargetPosition);
        }
        var factory = ((FacilityData)guest!.FacilityTheVehicleIsOnRightNow!).ClientScript!;
        var oldYard = factory.LoadingStation!.Object;
        factory.UpdateLoadingStation(3);
        // A vehicle still tied to the old yard would be carried 300 m away with it and fail the
        // check below.
        oldYard.Position += new Vector3(300, 0, 0); // it serves another factory now

        // These are frames without a tick of the model, so the guest isn't sent on its way
        // meanwhile.
        _quillow.Host.Frame(300);
        Assert.That(Vector3.Distance(guest.ClientScript!.Object.Position, factory.LoadingStation!.Object.Position), Is.LessThan(10));
    }

    [Test]
    public void VehiclesThatAreServedTogetherStandSideBySide()
    {
        Dictionary<VehicleData, Vector3> last = [];
        var (closest, meetings) = (float.MaxValue, 0);
        _quillow.Run(seconds: 60, () =>
        {
            Dictionary<FacilityData, List<Vector3>> yards = [];
            foreach (var vehicle in _quillow.World.VehicleList)
            {
                var now = vehicle.ClientScript!.Object.Position;
                // A vehicle stands if it is seen exactly where it was a frame ago. In the first
                // frame there is no earlier place to compare with, and the default is the origin.
                if (vehicle.FacilityTheVehicleIsOnRightNow is FacilityData factory && last.GetValueOrDefault(vehicle) == now)
                {
                    if (!yards.TryGetValue(factory, out var standing)) yards[factory] = standing = [];
                    standing.Add(now);
                }
                last[vehicle] = now;
            }
            foreach (var standing in yards.Values.Where(standing => standing.Count == 2))
            {
                // Counts a pair anew in each frame: two vehicles that stand together for 2 seconds
                // make 120 meetings.
                meetings++;
                closest = MathF.Min(closest, Vector3.Distance(standing[0], standing[1]));
            }
        });
        Assert.That((meetings > 100, closest > 2), Is.EqualTo((true, true)), $"{closest} m apart, in {meetings} frames");
    }
}
