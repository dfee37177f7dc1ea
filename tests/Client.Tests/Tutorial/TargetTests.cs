/*
 * Checks which component the tutorial's entity database returns for a key that several components
 * share, as they change their key, are assigned again or are destroyed.
 */
using Client.Tutorial;
using Client.Tutorial.Targets;
using Engine.Running;
using Engine.Scenes;

namespace Client.Tests.Tutorial;

public sealed class TargetTests
{
    [Test]
    public void AKeyBelongsToTheFirstViewThatStillStandsForIt()
    {
        using var host = new TestHost();
        var (first, second, third) = (Card(), Card(), Card());
        Assert.That(Find("Build_card"), Is.SameAs(first));

        // Two more cards carry the old key, yet it is free after this: they have to be assigned
        // again to take it.
        first.AssignObjToEntity("Fuel_card");
        Assert.That(Find("Build_card"), Is.Null);

        second.AssignObjToEntity();
        second.Object.Destroy();
        host.Frame();
        third.AssignObjToEntity();
        Assert.That(Find("Build_card"), Is.Not.Null.And.Not.SameAs(second));

        static TutorialEntityComponent Card() => new SceneObject("card").Add(new TutorialEntityComponent { Key = "Build_card" });
        static ITutorial? Find(string key) => TutorialTrigger.EntityDatabase.GetDbEntity(key)?.Instance;
    }
}
