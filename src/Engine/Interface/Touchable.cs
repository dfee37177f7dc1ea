using Engine.Interface.Quads;

namespace Engine.Interface;

/// <summary>Takes touches and shows nothing.</summary>
public class Touchable : Graphic
{
    protected override bool Build(QuadMesh mesh, Vector2 size, float scale) => true;
}
