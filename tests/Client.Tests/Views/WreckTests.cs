/*
 * Puts one wreck per broken vehicle configuration into a live world, checks that it smokes and can
 * be hit from above, then repairs it and expects no smoke 600 frames later.
 */
using Client.Views;
using Engine.Cameras;
using Simulation.Configuration;
using Simulation.Vehicles;

namespace Client.Tests.Views;

public class WreckTests
{
    [Test]
    public void AWreckSmokesUntilItIsRepairedAndCanBeTapped()
    {
        using var quillow = new LivingQuillow();
        foreach (var configuration in Parameters.Current.BrokenVehicleConfigurations)
        {
            var wreck = BrokenVehicleData.Create(quillow.World, quillow.World.AllocateUniqueNodeID(), configuration);
            var view = wreck.ClientScript!;
            // Starts 50 above the wreck and points straight down, so it misses when the collider
            // lies elsewhere.
            var finger = new Ray(wreck.Position + Vector3.Up * 50, Vector3.Down);
            Assert.That((view.SmokeParticleSystem!.IsPlaying, view.Object.Get<Collider>()!.Raycast(finger, out _)), Is.EqualTo((true, true)), wreck.Name);

            wreck.StartRepairingVehicle();
            wreck.CompleteRepairing();
            quillow.Host.Frame(600);
            Assert.That(view.SmokeParticleSystem.IsPlaying, Is.False, wreck.Name);
        }
    }
}
