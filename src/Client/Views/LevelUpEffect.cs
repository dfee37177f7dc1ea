/*
 * Play takes a burst of stars from the pool by the template in ObjectParams, moves it to the given
 * place and starts it anew. Build makes such a burst in code and adds the listener that Play
 * relies on.
 */
using Client.Country.Effects;
using Client.Widgets;
using Engine.Drawing;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Views;

/// <summary>Confetti over whatever has just grown.</summary>
internal static class LevelUpEffect
{
    public static void Play(Vector3 at)
    {
        // Without an object from the pool there is no confetti, and the caller simply goes on.
        if (FPool.GetObject(ObjectParams.Current.LevelUpParticlesTemplate?.Load(), trackObject: false) is not { } effect) return;
        effect.Position = at;
        effect.Get<ReleaseToPoolListener>()!.Reference = effect;
        // A pooled burst may have played before, and PlaysAtOnce is off.
        effect.Get<ParticleSystem>()!.Restart();
    }

    [Template("view/LevelUpParticles")]
    private static SceneObject Build()
    {
        var effect = new SceneObject("level up");
        var stars = effect.Add<ParticleSystem>();
        stars.Sprite = new("solid/Star/gold");
        (stars.PlaysAtOnce, stars.Loops, stars.Duration, stars.Rate, stars.Burst) = (false, false, 0.6f, 40, 26);
        (stars.Speed, stars.Spread, stars.Radius, stars.Pull) = (15, 38, 5, new(0, -13, 0));
        (stars.Lifetime, stars.Size, stars.Spin) = (2, 1.7f, 160);
        // With a lifetime of 2 and a size of 1.7, a star begins at 0.51, is full from 0.4 to 1.6,
        // then shrinks to nothing.
        stars.SizeOverLife = new(new Keyframe(0, 0.3f, 6, 6), new Keyframe(0.2f, 1), new Keyframe(0.8f, 1), new Keyframe(1, 0));
        stars.ColorOverLife = new(Color.White);
        effect.Add<ReleaseToPoolListener>();
        return effect;
    }
}
