/*
 * Checks the singleton base classes, each through a small private subclass. SetUp opens a fresh
 * TestHost for each test and TearDown disposes of it, so log lines and scene objects belong to one
 * test. Instances are made by adding components to scene objects or by asking the class for one,
 * and the tests then read Instance to see which component holds the place after a refusal, a
 * removal or a template.
 */
using Engine.Running;
using Engine.Scenes;

namespace QELLib.Tests.Singletons;

public class SingletonTests
{
    private sealed class Manager : SceneSingleton<Manager>;

    private sealed class Keeper : PersistentSingleton<Keeper>;

    private sealed class Adjuster : ComponentSingleton<Adjuster>
    {
        public int Awakened;
        protected override void OnAwake() => Awakened++;
    }

    private sealed class Chatty : LogableSingleton<Chatty>
    {
        /// <summary>
        /// LogError is inherited, so a call to Chatty.LogError alone doesn't run this static
        /// constructor. The base has to see to that, or the name would be missing from the line.
        /// </summary>
        static Chatty() => _logName = "Chatty";
    }

    private TestHost _host = null!;

    [SetUp] public void Open() => _host = new TestHost();

    [TearDown]
    public void Close()
    {
        _host.Dispose();
    }

    [Test]
    public void ASecondManagerIsRefusedAndDoesNotUnseatTheFirst()
    {
        Assert.That(Manager.Instance, Is.Null);
        var first = new SceneObject("first").Add<Manager>();
        var second = new SceneObject("second").Add<Manager>();

        Assert.That(_host.TakeTexts().Single(), Does.Contain("SceneSingleton already has an instance! typeof: " + typeof(Manager).FullName));
        first.Object.SetActive(false); // out of reach of a search
        // Taking away the refused one must not clear the place of the first. As the first is
        // inactive, Instance has to come from a kept reference here.
        second.Object.Destroy();
        Assert.That(Manager.Instance, Is.SameAs(first));
        first.Destroy();
        Assert.That(Manager.Instance, Is.Null);
    }

    [Test]
    public void APersistentOneStaysAndLaterOnesRemoveOnlyThemselves()
    {
        var first = new SceneObject("first").Add<Keeper>();
        var second = new SceneObject("second").Add<Keeper>();

        // The later Keeper removes its component and leaves its scene object alive, as other
        // components may sit there.
        Assert.That((Keeper.Instance, second.IsAlive(), second.Object.IsAlive()), Is.EqualTo((first, false, true)));
        first.Object.Destroy();
        Assert.That(Keeper.Instance, Is.Null);
    }

    [TestCase(false)]
    [TestCase(true)]
    public void AskingForOneMakesIt(bool withObject)
    {
        Assert.That(Adjuster.HasInstance, Is.False);
        var made = Adjuster.Instance;
        var later = new SceneObject("later");
        // The object sleeps while the component is added, so that DestroySceneObject is set before
        // the component wakes and decides what to remove.
        later.SetActive(false);
        later.Add<Adjuster>().DestroySceneObject = withObject;
        later.SetActive(true);

        Assert.That((Adjuster.Instance, Adjuster.GetInstance(), made.Object.Name, made.Awakened), Is.EqualTo((made, made, "Adjuster", 1)));
        // With false the object outlives its surplus component, with true both are gone.
        Assert.That((later.IsAlive(), later.Get<Adjuster>().IsAlive()), Is.EqualTo((!withObject, false)));
    }

    [Test]
    public void ATemplateCanSayHowItIsMade()
    {
        Templates.Register("Tuned", () =>
        {
            // The name given here must not survive: the instance is expected to carry the name of
            // the template.
            var tuned = new SceneObject("any");
            tuned.Add<Adjuster>().DontDestroy = false;
            return tuned;
        });

        var made = Adjuster.GetInstanceFromResourceTemplate("Tuned")!;

        Assert.That((made.Object.Name, made.DontDestroy, Adjuster.Instance), Is.EqualTo(("Tuned", false, made)));
        made.Object.Destroy();
        Assert.That(Adjuster.GetInstanceFromResourceTemplate("")!.DontDestroy, Is.True, "without a template it is made plain");
    }

    [Test]
    public void StaticCodeLogsUnderTheNameOfItsType()
    {
        Chatty.LogError("x", 1);

        Assert.That(_host.TakeTexts(), Is.EqualTo((string[])["ERROR Chatty x 1"]));
    }
}
