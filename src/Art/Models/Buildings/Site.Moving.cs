using Art.Modelling;
using Art.Motion;
using Engine.Drawing;
using Engine.Scenes;

namespace Art.Models.Buildings;

// The moving parts: each is a scene object of its own in the template.
public sealed partial class Site
{
    /// <param name="speed">Degrees in a second about the part's own axes: x to the right, y up, z to the front.</param>
    public Site Turn(string name, Func<Shape> make, float x, float y, float z, Vector3 speed, float heading = 0) =>
        Move(name, make, x, y, z, heading, part => part.Add<Turning>().Speed = new(speed.X, speed.Y, speed.Z));

    public Site Lighthouse(float x, float z, float y, float scale) => Put(Harbour.Lighthouse(), x, z, 0, scale, y)
        .Turn($"lighthouse lens {scale}", () => new Shape().Add(Harbour.LighthouseLens(), 0, 0, 0, 0, scale), x, y + 7.7f * scale, z, new(0, 40, 0));

    /// <param name="reach">Metres to either side.</param>
    /// <param name="tilt">Degrees to either side.</param>
    public Site Sway(
        string name, Func<Shape> make, float x, float y, float z,
        Vector3 reach = default, Vector3 tilt = default, float period = 4, float heading = 0) => Move(name, make, x, y, z, heading, part =>
    {
        var swaying = part.Add<Swaying>();
        (swaying.Reach, swaying.Tilt, swaying.Period) = (new(reach.X, reach.Y, -reach.Z), new(tilt.X, tilt.Y, tilt.Z), period);
    });

    /// <summary>Puffs that rise, swell and melt away.</summary>
    public Site Smoke(float x, float y, float z, float size = 1.4f)
    {
        _moving.Add(new("smoke", () => Plume(size), new(x, y, z), 0, part => LetSmoke(part, size)) { ShowsItself = true });
        return this;
    }

    private static void LetSmoke(SceneObject part, float size)
    {
        part.Tag = ParticleSystem.LastingTag;
        var smoke = part.Add<ParticleSystem>();
        (smoke.Model, smoke.Material) = (ModelBook.Find("puff"), Materials.Solid);
        (smoke.Rate, smoke.Lifetime, smoke.Speed, smoke.Spread, smoke.Size, smoke.MostAtOnce) = (0.9f, 5, 1.1f, 9, size, 8);
        smoke.Pull = new(0.14f, 0, 0.06f);
        smoke.SizeOverLife = new(new Engine.Values.Keyframe(0, 0.25f, 3, 3), new Engine.Values.Keyframe(0.45f, 1), new Engine.Values.Keyframe(1, 0, -2, -2));
        smoke.ColorOverLife = new(Engine.Values.Color.White);
    }

    private static Shape Plume(float size) => new Shape().Add(Nature.Puff(), size * 0.05f, size * 0.3f, 0, 0, size * 0.42f).Add(Nature.Puff(), size * 0.35f, size * 1.05f, 0, 1, size * 0.6f);

    private Site Move(string name, Func<Shape> make, float x, float y, float z, float heading, Action<SceneObject> start)
    {
        _moving.Add(new(name, make, new(x, y, z), heading, start));
        return this;
    }
}
