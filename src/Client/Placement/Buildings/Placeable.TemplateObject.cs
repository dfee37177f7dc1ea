using Client.Views.Buildings;
using Engine.Cameras;
using Engine.Scenes;
using Simulation.Roads;

namespace Client.Placement.Buildings;

public sealed partial class Placeable
{
    /// <summary>A piece of a preview.</summary>
    /// <param name="template">Its look.</param>
    /// <param name="rotation">Within the preview.</param>
    /// <param name="standBeside">Puts it at the edge of a road, however wide that is. Without, it stands in the middle.</param>
    public sealed class TemplateObject(SceneObject template, Quaternion rotation, Action<RoadConnection?, SceneObject>? standBeside = null)
    {
        private SceneObject? _prop;

        public void Spawn(SceneObject parent)
        {
            _prop = Building.Spawn(template, parent, rotation);
            Building.SetLocalPos(Vector3.Zero, _prop);
            foreach (var collider in _prop.GetBelow<Collider>(evenInactive: true)) collider.Enabled = false;
        }

        public void UpdatePosition(RoadConnection? roadConnection)
        {
            if (_prop.IsAlive()) standBeside?.Invoke(roadConnection, _prop);
        }

        public void Clear()
        {
            _prop?.Destroy();
            _prop = null;
        }
    }
}
