/*
 * Checks a dictionary that is stored as a list of pairs. AfterCopy fills the map from the pairs
 * and BeforeCopy writes the map back to them, so the tests call these by hand where no template
 * does it.
 */
using Engine.Running;
using Engine.Scenes;

namespace QELLib.Tests.Collections;

public class SerializableDictionaryTests
{
    private sealed class Holder : Component
    {
        public SerializableDictionary<string, string> Words = [];
    }

    [Test]
    public void TemplatesCanHoldOne()
    {
        using var host = new TestHost();
        var template = Templates.Build(() =>
        {
            var root = new SceneObject("label");
            root.Add<Holder>().Words["count"] = "5";
            return root;
        });

        // Changing this copy must not reach the template: the next copy still reads "5".
        var copy = template.Copy().Get<Holder>()!;
        copy.Words["count"] = "6";

        Assert.That(template.Copy().Get<Holder>()!.Words, Is.EqualTo(new Dictionary<string, string> { ["count"] = "5" }));
    }

    [Test]
    public void LoadsOnlyKeysThatAreThereOnce()
    {
        var map = new SerializableDictionary<string, int> { pairs = [new("a", 1), new("b", 2), new("a", 3), new("", 4), new(null!, 5)] };

        map.AfterCopy();

        // Both pairs with the key "a" are left out, rather than the first or last one winning;
        // empty and null keys are invalid too.
        Assert.That(map, Is.EqualTo(new Dictionary<string, int> { ["b"] = 2 }));
        Assert.That(map.pairs.Select(pair => pair.IsValid), Is.EqualTo((bool[])[false, true, false, false, false]));
    }

    [Test]
    public void StoringKeepsThePairsOfRemovedEntries()
    {
        var map = new SerializableDictionary<string, int> { pairs = [new("a", 1), new("b", 2)] };
        map.AfterCopy();
        map["a"] = 5;
        map["c"] = 6;
        map.Remove("b");

        map.BeforeCopy();

        // "a" is updated in its place, "c" is appended, and "b" keeps its old pair although the
        // map has lost it.
        Assert.That(map.pairs.Select(pair => (pair.Key, pair.Value)), Is.EqualTo(((string, int)[])[("a", 5), ("b", 2), ("c", 6)]));
    }
}
