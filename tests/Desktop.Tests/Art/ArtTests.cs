/*
 * Checks the drawn art: models lose triangles with distance, pictures are found by name and paint
 * something, and finished work is read back from disk. The disk tests compare pixels or mesh data
 * with what was first made, and also feed in damaged files. Wait bridges the gap between asking a
 * model for a level and getting its mesh.
 */
using Art;
using Art.Modelling;
using Art.Models;
using Art.Pictures;
using Engine.Drawing;
using SkiaSharp;

namespace Desktop.Tests.Art;

public class ArtTests
{
    [Test]
    public void EveryModelGetsSimplerFromAfar() => Assert.Multiple(() =>
    {
        foreach (var name in ModelBook.Names)
        {
            var model = ModelBook.Find(name)!;
            // Three indices make a triangle. Ordered means ascending, so level 0 is the simplest;
            // neighbouring levels may be equal.
            var triangles = Enumerable.Range(0, Model.Levels).Select(level => Wait(model, level).Triangles.Length / 3).ToArray();
            Assert.That(triangles, Is.Ordered, name);
            Assert.That(triangles[1], Is.InRange(4, 2500), name); // what the map shows most of
        }
    });

    /// <summary>
    /// A name that can't be resolved must give null instead of throwing, be it an unknown word, a
    /// number in place of a sign, a negative index or an empty string.
    /// </summary>
    [TestCase("sign/Truck", true)]
    [TestCase("sign/Truck/green", true)]
    [TestCase("flag/SE", true)]
    [TestCase("emblem/2/0/Truck/blue/red", true)]
    [TestCase("ground/road/2", true)]
    [TestCase("sign/NoSuchSign", false)]
    [TestCase("sign/3", false)]
    [TestCase("flag/XX", false)]
    [TestCase("emblem/-1/0/Truck/blue/red", false)]
    [TestCase("nothing", false)]
    [TestCase("", false)]
    public void PicturesAreFoundByName(string name, bool exists)
    {
        var picture = Gallery.Find(name);
        Assert.That(picture is not null, Is.EqualTo(exists));
        if (picture is null) return;

        using var bitmap = new SKBitmap(64, 64);
        using (var canvas = new SKCanvas(bitmap)) picture.Paint(canvas, SKRect.Create(64, 64));
        // More than 100 of the 4096 pixels must be over half opaque, so a picture that is found
        // but paints next to nothing fails.
        Assert.That(bitmap.Pixels.Count(color => color.Alpha > 128), Is.GreaterThan(100));
    }

    [Test]
    public async Task ASecondStartFindsWhatTheFirstOneMade()
    {
        var usual = Workshop.Folder;
        // The folder is a static setting. A new random one keeps results of earlier runs out of
        // the test, and the finally block puts the usual one back.
        Workshop.Folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        try
        {
            using var made = await new Thing("test coin", Goods.Coin, size: 64).Making;
            new Thing("test gift", Goods.Gift, size: 64).MakeAhead();
            // The maker throws when it is called, so the picture can only come from what MakeAhead
            // produced.
            using var ahead = await new Thing("test gift", () => throw new InvalidOperationException("made twice"), size: 64).Making;
            Assert.That(PixelsOf(ahead).Count(color => color.Alpha == 255), Is.GreaterThan(1000));
            using var found = await new Thing("test coin", () => throw new InvalidOperationException("made twice"), size: 64).Making;
            Assert.That(PixelsOf(found), Is.EqualTo(PixelsOf(made)));

            // a file that can't be read is made anew
            foreach (var file in Directory.GetFiles(Workshop.Folder, "*", SearchOption.AllDirectories)) File.WriteAllText(file, "broken");
            using var again = await new Thing("test coin", Goods.Coin, size: 64).Making;
            Assert.That(PixelsOf(again), Is.EqualTo(PixelsOf(made)));
        }
        finally
        {
            Directory.Delete(Workshop.Folder, true);
            Workshop.Folder = usual;
        }

        static SKColor[] PixelsOf(SKImage image)
        {
            using var bitmap = SKBitmap.FromImage(image);
            return bitmap.Pixels;
        }
    }

    [Test]
    public void AMeshComesBackFromDiskAsItWas()
    {
        var made = Goods.Coin().ToMesh("coin");
        var file = MeshFile.Write(made);
        var found = MeshFile.Read("coin", file)!;

        Assert.That(found.Vertices.SequenceEqual(made.Vertices) && found.Normals.SequenceEqual(made.Normals));
        Assert.That(found.Colors.SequenceEqual(made.Colors) && found.Triangles.SequenceEqual(made.Triangles));

        // Half a file must be refused as a whole, not read as a smaller mesh.
        Assert.That(MeshFile.Read("coin", file.AsSpan(0, file.Length / 2)), Is.Null);
        file[^1] = 0x7F; // the last triangle now points nowhere
        Assert.That(MeshFile.Read("coin", file), Is.Null);
    }

    private static Mesh Wait(Model model, int level)
    {
        // The first call sets the work going. The assertion then polls every 5 ms for up to 60
        // seconds, and the second call fetches the finished mesh.
        model.Get(level);
        Assert.That(() => model.IsWaiting, Is.False.After(60000, 5));
        return model.Get(level)!;
    }
}
