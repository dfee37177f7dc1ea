/*
 * Checks two rules of Mesh: triangle indices stay within the vertex list, and the winding of the
 * corners decides which way a recalculated normal points.
 */
using Engine.Drawing;

namespace Engine.Tests.Drawing;

public class MeshTests
{
    private static readonly Vector3[] Square = [new(0, 0, 0), new(0, 0, 1), new(1, 0, 1), new(1, 0, 0)];

    [Test]
    public void TrianglesNeverPointBesideTheCorners()
    {
        var mesh = new Mesh { Vertices = Square, Triangles = [0, 1, 2, 0, 2, 3] };

        Assert.That(() => mesh.Triangles = [0, 1, 4], Throws.ArgumentException);
        Assert.That(mesh.Triangles.Length, Is.EqualTo(6));

        // Three vertices leave index 3 of the second triangle without one, and then the whole list
        // is emptied, not just that triangle.
        mesh.Vertices = Square.AsSpan(0, 3);
        Assert.That(mesh.Triangles.Length, Is.Zero);
    }

    [Test]
    public void WhatIsClockwiseFromAboveFacesUp()
    {
        var mesh = new Mesh { Vertices = Square, Triangles = [0, 1, 2, 0, 2, 3] };
        mesh.RecalculateNormals();
        foreach (var normal in mesh.Normals) Assert.That(normal == Vector3.Up);

        mesh.Triangles = [0, 2, 1, 0, 3, 2];
        mesh.RecalculateNormals();
        foreach (var normal in mesh.Normals) Assert.That(normal == Vector3.Down);
    }
}
