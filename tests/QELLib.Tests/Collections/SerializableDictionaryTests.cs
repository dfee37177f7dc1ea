namespace QELLib.Tests.Collections;

public class SerializableDictionaryTests
{
    [Test]
    public void LoadsOnlyKeysThatAreThereOnce()
    {
        var map = new SerializableDictionary<string, int> { pairs = [new("a", 1), new("b", 2), new("a", 3), new("", 4), new(null!, 5)] };

        map.OnAfterDeserialize();

        Assert.That(map, Is.EqualTo(new Dictionary<string, int> { ["b"] = 2 }));
        Assert.That(map.pairs.Select(pair => pair.IsValid), Is.EqualTo((bool[])[false, true, false, false, false]));
    }

    [Test]
    public void StoringKeepsThePairsOfRemovedEntries()
    {
        var map = new SerializableDictionary<string, int> { pairs = [new("a", 1), new("b", 2)] };
        map.OnAfterDeserialize();
        map["a"] = 5;
        map["c"] = 6;
        map.Remove("b");

        map.OnBeforeSerialize();

        Assert.That(map.pairs.Select(pair => (pair.Key, pair.Value)), Is.EqualTo(((string, int)[])[("a", 5), ("b", 2), ("c", 6)]));
    }
}
