/*
 * Tests FPool, which hands out copies of a template and takes them back for reuse. A pool comes
 * into being on first use or is found in the scene, and GetPool gives access to its settings.
 * Objects taken with true are tracked, so ReleaseTrackedObjects can return them together, while
 * others must be released one by one. SetUp builds a new template for each test, because pools
 * belong to templates.
 */
using Engine.Running;
using Engine.Scenes;

namespace QELLib.Tests.Pooling;

public class FPoolTests
{
    private TestHost _host = null!;
    private SceneObject _template = null!;

    [SetUp]
    public void Open()
    {
        _host = new TestHost();
        _template = Templates.Build(() => new SceneObject("Effect"));
    }

    [TearDown]
    public void Close()
    {
        _host.Dispose();
    }

    /// <summary>
    /// The objects are tracked. The null-forgiving mark is needed because GetObject can return
    /// null, as a later test shows.
    /// </summary>
    private SceneObject[] Take(int count) => [.. Enumerable.Range(0, count).Select(_ => FPool.GetObject(_template, true)!)];

    [Test]
    public void FillsItselfAndGrowsToWhatIsInUse()
    {
        var taken = Take(7);
        var pool = FPool.GetPool(_template);

        // Seven objects are out and three idle, so the pool has made ten, and ten are idle once
        // the seven return.
        Assert.That((pool.Object.Name, pool.IdleCount), Is.EqualTo(("Effect Pool", 3)));
        Assert.That(taken, Is.All.Matches<SceneObject>(obj => obj.ActiveInHierarchy && obj.Parent is null));
        FPool.ReleaseTrackedObjects();
        Assert.That(pool.IdleCount, Is.EqualTo(10));
        Assert.That(taken, Is.All.Matches<SceneObject>(obj => !obj.ActiveInHierarchy));
    }

    [Test]
    public void GivenBackTwiceAnObjectIsHandedOutOnce()
    {
        var taken = Take(1)[0];
        FPool.ReleaseObject(taken);
        // The second release must have no effect. Otherwise the same object would be idle twice
        // and could appear twice among the six taken next.
        FPool.ReleaseObject(taken);

        Assert.That(Take(6).Distinct().Count(), Is.EqualTo(6));
    }

    [Test]
    public void DestroyedObjectsAreSkipped()
    {
        var taken = Take(3);
        // One object dies while it is in use and another, below, after it went back. The pool must
        // pass over both.
        taken[1].Destroy();
        FPool.ReleaseTrackedObjects();
        taken[0].Destroy();
        Assert.That(Take(8), Is.All.Matches<SceneObject>(obj => obj.IsAlive()));
    }

    [Test]
    public void KeepsNoMoreThanItMay()
    {
        var taken = Take(7);
        var pool = FPool.GetPool(_template);
        pool.DestroyExcess = true;

        foreach (var obj in taken) FPool.ReleaseObject(obj);

        // Five of the seven returned objects are kept and the other two destroyed.
        Assert.That((pool.IdleCount, taken.Count(obj => obj.IsAlive())), Is.EqualTo((5, 2)));
        (pool.AutoFill, pool.AutoCreate) = (false, false);
        // Takes the five idle objects. With filling and creating switched off, the next request
        // gets null.
        Take(5);
        Assert.That(FPool.GetObject(_template, true), Is.Null);
    }

    [Test]
    public void TemplatesOfOneNameHavePoolsOfTheirOwn()
    {
        // Same name but another template: the tag proves that the object does not come from the
        // first template's pool.
        var other = Templates.Build(() => new SceneObject("Effect") { Tag = "other" });
        Take(1);

        Assert.That(FPool.GetObject(other, true)!.Tag, Is.EqualTo("other"));
    }

    [Test]
    public void TheSceneCanSayHowAPoolWorks()
    {
        var place = new SceneObject("Effect Pool");
        // The object is inactive while the pool is configured, so template and size are set before
        // it becomes active.
        place.SetActive(false);
        var pool = place.Add<FPool>();
        (pool.PooledTemplate, pool.PoolSize) = (_template, 2);
        place.SetActive(true);

        // The factory may alter the object, and what it returns is what the caller gets. A size of
        // 2 leaves one idle.
        FPool.SetFactory(_template, taken =>
        {
            taken.Name = "made";
            return taken;
        });

        Assert.That((Take(1)[0].Name, pool.IdleCount), Is.EqualTo(("made", 1)));
    }

    [Test]
    public void APoolTakesItsObjectsWithIt()
    {
        var tracked = Take(1)[0];
        // Untracked, so it outlives the pool. Once the pool is gone, releasing it destroys it, as
        // there is nowhere to return it.
        var free = FPool.GetObject(_template, false)!;

        FPool.GetPool(_template).Object.Destroy();

        Assert.That((tracked.IsAlive(), free.IsAlive()), Is.EqualTo((false, true)));
        FPool.ReleaseObject(free);
        Assert.That(free.IsAlive(), Is.False);
        Assert.That(Take(1)[0].IsAlive(), "there is a new one");
    }

    [Test]
    public void MistakesAreLogged()
    {
        var stranger = new SceneObject("stranger");

        FPool.GetObject(null, true);
        FPool.ReleaseObject(null);
        // An object that no pool made is logged and also destroyed.
        FPool.ReleaseObject(stranger);

        Assert.That(stranger.IsAlive(), Is.False);
        Assert.That(_host.TakeTexts(), Is.EqualTo((string[])[
            "The template was null while trying to get an object from the pool!",
            "Trying to release a null object to the pool.",
            "Cannot release stranger. It is not pooled. Did you create the object without pooling?"]));
    }
}
