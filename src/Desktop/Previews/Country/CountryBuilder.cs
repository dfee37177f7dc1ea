using Art.Country;
using Art.Modelling;
using Art.Models;
using Engine.Drawing;
using Engine.Scenes;

namespace Desktop.Previews.Country;

/// <summary>Puts models and pieces of ground into the scene, and remembers where the land has to leave room for them.</summary>
internal sealed class CountryBuilder(SceneObject root)
{
    public LandShape Land { get; } = new();
    public SceneObject Root => root;

    /// <summary>Puts up a model that stays.</summary>
    /// <param name="heading">Where the nose points, in radians: 0 is away from the viewer, a quarter turn is right.</param>
    /// <param name="room">Metres around it that woods and hills keep free.</param>
    public SceneObject Stand(string model, Vector3 at, float heading, float scale, float room = 0)
    {
        if (room > 0) Land.Built.Add((new(at.X, at.Z), room));
        return Stand(ModelBook.Find(model) ?? throw new ArgumentException($"There is no model {model}"), at, heading, scale);
    }

    public SceneObject Stand(Model model, Vector3 at, float heading = 0, float scale = 1)
    {
        var thing = new SceneObject(model.Name, root) { LocalPosition = at, LocalRotation = Turn(heading), LocalScale = Engine.Values.Vector3.One * scale };
        thing.Add<ModelRenderer>().Model = model;
        return thing;
    }

    /// <summary>Ground that was built in its place.</summary>
    public void Lay(Model ground, Engine.Pictures.Material material)
    {
        var renderer = new SceneObject(ground.Name, root).Add<ModelRenderer>();
        (renderer.Model, renderer.Material, renderer.CastsShadow) = (ground, material, false);
    }

    public void Lay(Shape ground, string name)
    {
        var renderer = new SceneObject(name, root).Add<MeshRenderer>();
        (renderer.Mesh, renderer.CastsShadow) = (ground.ToMesh(name), false);
    }

    public static Engine.Values.Quaternion Turn(float heading) => Engine.Values.Quaternion.AngleAxis(heading * Maths.Degrees, Engine.Values.Vector3.Up);
}
