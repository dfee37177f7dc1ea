/*
 * Checks that unloading a scene frees its mesh and clears it from the picture, while a square laid
 * outside the scene stays. The helper loads, draws and unloads the scene and hands back only a
 * weak reference; the test then draws again, collects garbage and compares both pictures.
 */
using System.Runtime.CompilerServices;
using Engine.Scenes;

namespace Desktop.Tests.Drawing;

public sealed class UnloadingTests : PictureTest
{
    [Test]
    public void TheMeshesOfASceneGoWithItAndTheOthersAreStillDrawn()
    {
        var staying = new Vector3(5, 0, 0);
        Lay(staying, 4, Color.White);
        var mesh = ShowAndUnloadAScene(out var before);

        // Drawing again before the collection also shows whether the renderer still clings to the
        // mesh: if it did, the reference would stay alive.
        using var after = Draw();
        GC.Collect();

        Assert.That(mesh.IsAlive, Is.False);
        Assert.That(ColorAt(after, staying), Is.EqualTo(ColorAt(before, staying)));
        Assert.That(ColorAt(after, Vector3.Zero), Is.Not.EqualTo(ColorAt(before, Vector3.Zero)));
    }

    // in a method of its own, so that no variable of the test holds the mesh
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference ShowAndUnloadAScene(out SkiaSharp.SKBitmap picture)
    {
        WeakReference mesh = new(null);
        Stage.Register("passing", () => mesh.Target = Lay(Vector3.Zero, 4, Color.White).Mesh);
        Stage.Load("passing").Finish();
        picture = Draw();
        Stage.Unload("passing");
        return mesh;
    }
}
