using Client.Rewards.Flights;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Boosters;

/// <summary>One more icon after a booster was granted: it flies to the booster's badge as soon as that is there.</summary>
internal static class BoosterFlight
{
    private const float LookSeconds = 0.1f;

    public static IEnumerator<Wait?> Run(ParticleAttractor attractor, CustomType customType)
    {
        var graphics = AssetManager.Instance.Graphic;
        // Taken now: while it waits, the landing of the other icons makes the attractor forget it.
        var source = attractor.SourceTransform;
        if (customType == CustomType.InfinityFuel)
        {
            Fly(attractor, source, FlightTarget.Find(HudTarget.Fuel), graphics.GetIcon(IconNames.Fuel));
            yield break;
        }
        if (PlayerBoostHolder.Current is not { } badges || badges.GetBoosterByType(customType) is not { } badge) yield break;

        badge.RefreshData();
        while (!badge.IsActive) yield return Wait.Seconds(LookSeconds);

        // Only now: one that waits for its icon would never appear.
        badge.IsWaitingForEffect = true;

        attractor.OnParticleDone += () =>
        {
            badge.Setup(isEffect: true);
            badges.UpdateBoosts();
        };
        var icon = customType == CustomType.BoostNotes ? graphics.GetIcon(IconNames.NoteStack) : graphics.GetIconFromCustomType(customType);
        Fly(attractor, source, badge.Object, icon);
    }

    private static void Fly(ParticleAttractor attractor, SceneObject? source, SceneObject? destination, Sprite? icon) => attractor
        .SetSourceTransform(source).SetDestinationTransform(destination).SetSpawnImage(icon)
        .StartRoutine(attractor.SpawnParticlesInOneFrame(1));
}
