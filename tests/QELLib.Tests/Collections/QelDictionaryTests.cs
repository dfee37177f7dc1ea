/*
 * Covers a map that keeps its keys and values in separate lists: what happens when the two get out
 * of step, and whether nested maps come through JSON unchanged.
 */
using Engine.Running;

namespace QELLib.Tests.Collections;

public class QelDictionaryTests
{
    [Test]
    public void RepairsOrReportsKeysWithoutValue()
    {
        using var host = new TestHost();
        var map = new QelDictionary<string>();
        map.Add("a", "first");
        map.Add("a", "second");
        // Bypasses Add, so that "b" is a key without a value. Get then logs and returns null, and
        // the later Add still succeeds.
        map.Keys.Add("b");

        Assert.That(map.Get("b"), Is.Null);
        map.Add("b", "late");

        // Adding "a" twice replaced its value, hence two entries and not three.
        Assert.That((map.Count, map.Get("a"), map.Get("b")), Is.EqualTo((2, "second", "late")));
        Assert.That(host.TakeTexts(),
            Is.EqualTo((string[])["QelDictionary -> _Value is null from Get()", "QelDictionary -> _Keys & _Values was not synced - Fixed Now"]));
        map.Remove("nobody");
        map.Remove("a");
        Assert.That(map.Keys, Is.EqualTo((string[])["b"]));
    }

    [Test]
    public void MapsOfMapsSurviveJson()
    {
        const string json = """{"Bus":{"Left":[1,2],"Right":[]},"Truck":{}}""";

        var map = JSON.From<QelDictionary<QelDictionary<int[]>>>(json)!;

        Assert.That(map.Get("Bus")!.Get("Left"), Is.EqualTo((int[])[1, 2]));
        Assert.That(JSON.To(map), Is.EqualTo(json));
    }
}
