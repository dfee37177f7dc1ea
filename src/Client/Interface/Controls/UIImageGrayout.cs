/*
 * Marks each vertex of a picture's mesh as fully grey (255) or not at all (0).
 */
using Engine.Interface;
using Engine.Interface.Quads;

namespace Client.Interface.Controls;

/// <summary>Takes the colour out of the picture beside it.</summary>
public sealed class UIImageGrayout : MeshModifier
{
    public bool Toggle;

    public void SetState(bool state)
    {
        Toggle = state;
        // The flag reaches the picture only through Modify, so the change has to be announced.
        Changed();
    }

    public void ToggleState() => SetState(!Toggle);

    public override void Modify(QuadMesh mesh)
    {
        // By reference, so the mesh itself is written and not a copy.
        foreach (ref var vertex in mesh.Vertices) vertex.Grey = Toggle ? byte.MaxValue : byte.MinValue;
    }
}
