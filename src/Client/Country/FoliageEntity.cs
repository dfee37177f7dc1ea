/*
 * Ties a plant's collider to its scene object until both are gone. FoliageHandler sets both and
 * registers the collider. Obliviate removes the collider at once, while the scene object goes
 * through DeactivateAndDestroy, directly or when the shrinking has ended.
 */
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Collision;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Client.Country;

/// <summary>Something that grows until somebody builds in its place.</summary>
public sealed class FoliageEntity : SandboxDataChildEntity
{
    private const float Shrinking = 0.75f, LongestDelay = 1; // seconds

    public SceneObject? ClientSceneObject { get; set; }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.Foliage;

    /// <summary>Makes room. With many at once, each goes in its own moment.</summary>
    public void Obliviate(bool animated)
    {
        // Comes before the animation, so that a tree still shrinking no longer counts in
        // collisions.
        RemoveCollider();
        if (!animated || !ClientSceneObject.IsAlive())
        {
            DeactivateAndDestroy();
            return;
        }
        // Gone after 0.75 to 1.75 seconds, as the delay comes before the shrinking.
        ClientSceneObject.ScaleTo(0, Shrinking).SetEase(Ease.InOutCubic).SetDelay(Dice.Shared.Range(0f, LongestDelay)).OnComplete(DeactivateAndDestroy);
    }

    public void DeactivateAndDestroy()
    {
        RemoveCollider();
        if (!ClientSceneObject.IsAlive()) return;
        ClientSceneObject.SetActive(false);
        ClientSceneObject.Destroy();
        ClientSceneObject = null;
    }

    private void RemoveCollider() => SandboxData.Client?.Colliders?.RemoveCollider(this);
}
